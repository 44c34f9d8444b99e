import { action, observable } from 'mobx';
import { valueOf } from '../../../forms/options';
import { navigate } from '../../../navigation/NavigationService';
import { ListStore, ListTabsStore } from '../../../ui/paging';
import { LibraryApi, type LibraryItem, type LibraryListParams, PersonalLibraryApi, type PersonalLibraryParams } from './api';
import type { LibraryChoice } from './choice';

/** The two tabs of a library. */
const TABS = ['文本讲义', '视频讲义'];

abstract class MaterialListStore extends ListStore<LibraryItem, LibraryChoice> {
  protected readonly idOf = ({ flowFormInstId }: LibraryItem) => flowFormInstId;

  readonly name: string;

  /** 0 for texts, 1 for videos: the place of its tab. */
  constructor(protected readonly dataType: number) {
    super();
    this.name = TABS[dataType];
  }
}

/** The order behind each tag above the list. Without one the newest come first. */
export const LibrarySortMap = [undefined, 'browse_num', 'downloads_num'] as const;

/** The library that all colleagues teach with. */
export class LibraryListStore extends MaterialListStore {
  @observable accessor checkedIndex = 0;
  protected readonly fetch = LibraryApi.LibraryGetList;

  protected request(): LibraryListParams {
    const { orgs = [], applyDegree, applyYear, grade } = this.params;
    return {
      dataType: this.dataType,
      orderByColumn: LibrarySortMap[this.checkedIndex],
      ...(orgs.length && { orgId: orgs.map((org) => String(valueOf(org))) }),
      applyDegree,
      applyYear,
      gradeId: grade,
    };
  }

  @action.bound tagPress(index: number) {
    this.checkedIndex = index;
    void this.reload();
  }
}

const ALL = 'all';

/** What the user has uploaded. */
export class PersonalLibraryListStore extends MaterialListStore {
  protected readonly fetch = PersonalLibraryApi.getUserList;

  constructor(
    dataType: number,
    /** Lessons are linked to approved items only. */
    private readonly isHandout: boolean,
  ) {
    super(dataType);
  }

  protected request(): PersonalLibraryParams {
    const { approvalStatus, applyDegree, applyYear, grade } = this.params;
    return {
      dataType: this.dataType,
      approvalStatus: this.isHandout ? 'approved' : approvalStatus === ALL ? undefined : approvalStatus,
      applyDegree: applyDegree === undefined ? undefined : Number(applyDegree),
      applyYear,
      gradeId: grade,
    };
  }
}

export class LibraryStore extends ListTabsStore<LibraryListStore> {
  constructor() {
    super(TABS.map((_, index) => new LibraryListStore(index)));
  }

  openFilter = () => navigate('LibraryFilterScreen', { filter: this.shown.params, callBack: this.shown.setFilter });
}

export class PersonalLibraryStore extends ListTabsStore<PersonalLibraryListStore> {
  constructor(private readonly isHandout: boolean) {
    super(TABS.map((_, index) => new PersonalLibraryListStore(index, isHandout)));
  }

  openFilter = () => {
    const { params: filter, setFilter: callBack } = this.shown;
    navigate('PersonalLibraryFilterScreen', { filter, callBack, isHandout: this.isHandout });
  };
}
