import { action, observable } from 'mobx';
import { valueOf } from '../../../forms/options';
import { ListStore } from '../../../ui/paging';
import { LibraryApi, type LibraryItem, type LibraryListParams, PersonalLibraryApi, type PersonalLibraryParams } from './api';
import type { LibraryChoice } from './choice';

abstract class MaterialListStore extends ListStore<LibraryItem, LibraryChoice> {
  protected readonly idOf = ({ flowFormInstId }: LibraryItem) => flowFormInstId;

  /** 0 for texts, 1 for videos: the place of its tab. */
  constructor(protected readonly dataType: number) {
    super();
  }
}

/** By what the tags above the list sort it. The newest come first by themselves. */
export const LibrarySortMap = [undefined, 'browse_num', 'downloads_num'] as const;

/** What all colleagues teach with. */
export class LibraryListStore extends MaterialListStore {
  @observable accessor checkedIndex = 0;
  protected readonly fetch = LibraryApi.LibraryGetList;

  protected request(): LibraryListParams {
    const { orgs = [], applyDegree, applyYear, grade } = this.params;
    return {
      dataType: this.dataType,
      orderByColumn: LibrarySortMap[this.checkedIndex],
      ...(orgs.length && { orgId: orgs.map((org) => String(valueOf(org))) }),
      ...{ applyDegree, applyYear, gradeId: grade },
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
      ...{ applyYear, gradeId: grade },
    };
  }
}
