import { LibraryListStore } from '../../../crm/LibraryListStore';
import { ContactSelectorOwnerType } from '../../../services/contacts/personKinds';
import { emitAppEvent } from '../../../services/notices/appEvents';
import { notice } from '../../../services/notices/notice';
import type { StaffUser } from '../../../services/parents/InfoLibApi';
import { StudentLibraryApi, type StudentLibraryQuery } from '../../../services/students/StudentLibraryApi';
import type { StudentRecord, StuSignedType } from '../../../services/students/StudentRecord';
import { ModalAlert } from '../../../ui/dialogs/ModalAlert';
import { idsByGroup, type TagFilter } from '../../../ui/filter/TagChoice';
import { onlyChosen } from '../../../ui/paging';

export interface StuLibFilter extends Partial<TagFilter> {
  signedStatus?: StuSignedType;
  /** Ids of grades. */
  grades?: string[];
}

/** One tab of the student library: the students for whom somebody is responsible, or those without anybody. */
export class StuLibListStore extends LibraryListStore<StudentRecord, StuLibFilter> {
  protected readonly fetch = StudentLibraryApi.getStuListByOffset;
  protected readonly reviewRoute = 'SelectedStuScreen';

  constructor(readonly isAllocated: boolean) {
    super();
  }

  protected request(): StudentLibraryQuery {
    const { noTags, signedStatus, grades, tags } = this.params;
    return {
      isAllocated: this.isAllocated,
      ...onlyChosen({ name: this.searchString, noTags, signedStatus, grades, tags: idsByGroup(tags) }),
    };
  }

  addOwner = () => this.chooseOwner('添加负责人', this.allot);

  changeOwner = () => this.chooseOwner('更换负责人', this.change);

  cancelOwner = () => {
    if (!this.hasTicked()) return;
    ModalAlert({
      title: '提示',
      content: '取消负责人，此负责人将无此学员信息！确定要取消么？',
      onPress: () => void this.cancel(this.tickedIds),
    });
  };

  private hasTicked() {
    if (!this.selection.rows.length) notice.text('请先选择学员');
    return this.selection.rows.length > 0;
  }

  private chooseOwner(title: string, give: (ids: string[], owner: StaffUser) => Promise<void>) {
    if (this.hasTicked()) this.pickOwner(ContactSelectorOwnerType.Student, title, give);
  }

  private allot = async (ids: string[], { userId }: StaffUser) => {
    if (!(await this.changeTicked(() => StudentLibraryApi.allotOwner(ids, userId)))) return;
    emitAppEvent('StuLibAllotScreenRefresh');
    this.takeAway(ids);
  };

  private change = async (ids: string[], { userId, name }: StaffUser) => {
    if (!(await this.changeTicked(() => StudentLibraryApi.changeOwner(ids, userId)))) return;
    emitAppEvent('StuLibUnAllotScreenRefresh');
    this.handOver(ids, { studentOwner: { name }, createdAt: new Date().toISOString() });
  };

  private async cancel(ids: string[]) {
    if (!(await this.changeTicked(() => StudentLibraryApi.cancelOwner(ids)))) return;
    emitAppEvent('StuLibUnAllotScreenRefresh');
    this.takeAway(ids);
  }
}
