import { navigate } from '../../navigation/NavigationService';
import { MyStudentApi, type MyStudentFilter } from '../../services/students/MyStudentApi';
import type { StudentRecord, StuSignedType } from '../../services/students/StudentRecord';
import { endOfDay, startOfDay } from '../../services/utils/days';
import { idsByGroup } from '../../ui/filter/TagChoice';
import { ListStore, ListTabsStore, onlyChosen } from '../../ui/paging';
import type { MyStuFilterParam, MyStuFilterParams } from './MyStuFilterParam';

/** The user's own students of one signed state. */
export class OwnStudentsStore extends ListStore<StudentRecord, MyStuFilterParam> {
  protected readonly toast = '数据加载中...';

  constructor(readonly stuSignedType: StuSignedType) {
    super();
  }

  protected readonly fetch = (filter: MyStudentFilter, page: number, size: number) => MyStudentApi.getStuList(filter, page, size);

  protected request(): MyStudentFilter {
    const { tags, noTags, grades, duties, startDate, endDate } = this.params;
    return {
      signedStatus: this.stuSignedType,
      ...onlyChosen({ name: this.searchString, noTags, grades, duties, tags: idsByGroup(tags) }),
      startDate: startOfDay(startDate),
      endDate: endOfDay(endDate),
    };
  }

  /** Begins a new order. */
  addOrder = ({ name, gender, grade, id, parentName, parentContact }: StudentRecord) =>
    navigate('CompleteInfoScreen', { name, gender, grade, id, parentName, parentContact });
}

/** A tab for each signed state, with a search and a filter of its own. */
export class OwnStudentsTabsStore<List extends OwnStudentsStore> extends ListTabsStore<List> {
  openFilter = () => {
    const { stuSignedType, params, setFilter } = this.shown;
    navigate('MyStuFilterScreen', { ...params, type: stuSignedType, callBack: setFilter } satisfies MyStuFilterParams);
  };
}
