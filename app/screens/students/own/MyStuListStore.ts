import { action, observable } from 'mobx';
import type { MyStuFilterParam } from './MyStuFilterParam';
import { navigate } from '../../../navigation/NavigationService';
import { OrderPermissionApi } from '../../../services/students/gradesAndRights';
import { MyStudentApi, type MyStudentFilter } from '../../../services/students/MyStudentApi';
import { StuSignedType, type StudentRecord, type StudentTag } from '../../../services/students/StudentRecord';
import { endOfDay, startOfDay } from '../../../services/utils/days';
import { idsByGroup } from '../../../ui/filter/TagChoice';
import { showLoading } from '../../../ui/loading';
import { ListStore, onlyChosen } from '../../../ui/paging';

/** The user's own students of one signed state. */
export class MyStuListStore extends ListStore<StudentRecord, MyStuFilterParam> {
  protected readonly showToast = () => showLoading('数据加载中...');
  /** The user may create orders. */
  @observable accessor isPromissions = false;

  constructor(readonly stuSignedType: StuSignedType) {
    super();
  }

  get isUnsigned() {
    return this.stuSignedType === StuSignedType.unContract;
  }

  protected readonly fetch = async (filter: MyStudentFilter, page: number, size: number) => {
    const [students, mayOrder] = await Promise.all([
      MyStudentApi.getStuList(filter, page, size),
      page === 1 ? OrderPermissionApi.myOrderPermissionsAuth() : this.isPromissions,
    ]);
    this.setPromissions(mayOrder);
    return students;
  };

  protected request(): MyStudentFilter {
    const { tags, noTags, grades, duties, startDate, endDate } = this.params;
    return {
      signedStatus: this.stuSignedType,
      ...onlyChosen({ name: this.searchString, noTags, grades, duties, tags: idsByGroup(tags) }),
      startDate: startOfDay(startDate),
      endDate: endOfDay(endDate),
    };
  }

  openDetail = ({ id: stuId, parentName }: StudentRecord) => {
    const { stuSignedType, isUnsigned } = this;
    const refreshTags = (tags: StudentTag[]) => this.refreshTags(stuId, tags);
    navigate('StuDetailScreen', { stuId, parentName, stuSignedType, isUnsigned, refreshTags });
  };

  openOrders = ({ name, id }: StudentRecord) => navigate('StuOrderListScreen', { name, id, isNotSigned: this.isUnsigned });

  addOrder = ({ name, gender, grade, id, parentName, parentContact }: StudentRecord) =>
    navigate('CompleteInfoScreen', { name, gender, grade, id, parentName, parentContact });

  @action private setPromissions(mayOrder: boolean) {
    this.isPromissions = !!mayOrder;
  }

  /** The tags were edited in the detail. */
  private refreshTags(studentId: string, tags: StudentTag[]) {
    this.setPageData(this.pageData.map((student) => (student.id === studentId ? { ...student, tags } : student)));
  }
}
