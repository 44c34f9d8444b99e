import { action, computed } from 'mobx';
import { RecordFormChooser } from '../../../forms/RecordFormChooser';
import { navigate } from '../../../navigation/NavigationService';
import { ContactSelectorOwnerType } from '../../../services/contacts/personKinds';
import { emitAppEvent } from '../../../services/notices/appEvents';
import { CustomerRecordRoute } from '../../../services/parents/customerRecords';
import type { StaffUser } from '../../../services/parents/InfoLibApi';
import { ParentApi } from '../../../services/parents/ParentApi';
import type { ParentDetail } from '../../../services/parents/ParentRecord';
import { repeatChanges } from '../../../services/utils/repeatChanges';
import { ModalAlert } from '../../../ui/dialogs/ModalAlert';
import { attempt } from '../../../ui/loading/attempt';
import { ParentCardStore } from '../tabs/ParentCardStore';

export interface ParentDetailParams {
  id: string;
  /** Opened from the parents who have not signed. */
  isUnsigned?: boolean;
}

type Chosen = StaffUser[] | undefined;

const { MyCustomerTrackRecord, MyCustomerConsultationRecord } = CustomerRecordRoute;

/** One parent, and what the user does with them. */
export class ParentDetailStore extends ParentCardStore {
  private isOutdated = false;
  private readonly forms: RecordFormChooser;

  constructor(id: string) {
    super(id);
    this.forms = new RecordFormChooser({ recordId: id }, [MyCustomerTrackRecord, MyCustomerConsultationRecord]);
  }

  @computed get isOwner() {
    const owner = this.parentDetail?.owner;
    return !!owner && owner.id === userInfo?.userId;
  }

  /**
   * Makes the detail load again when the user comes back to it. It does not load at once, because a parent who was given away may no longer
   * be accessible.
   */
  markOutdated = () => {
    this.isOutdated = true;
  };

  loadOutdated = async () => {
    if (this.isOutdated) await this.load();
  };

  @action protected override setData(detail?: ParentDetail) {
    super.setData(detail);
    this.isOutdated = false;
  }

  transferAction = () =>
    navigate('ContactSelectorScreen', {
      ownerType: ContactSelectorOwnerType.Family,
      limitNum: 1,
      title: '确认转让此家长信息?',
      description: '转让后您将无法跟进此信息',
      callback: (users: Chosen) => {
        if (users?.length) navigate('ParentDetailTransferReasonScreen', { ids: [this.id], userId: users[0].userId });
      },
    });

  giveUpAction = () =>
    ModalAlert({
      title: '确认放弃此家长信息？',
      content: '放弃后您将无法跟进此信息。',
      onPress: () => navigate('ParentDetailGiveUpReasonScreen', { ids: [this.id] }),
    });

  addSharerAction = () => {
    const before = this.parentDetail!.sharer ?? [];
    navigate('ContactSelectorScreen', {
      users: before.map(({ id, name }) => ({ userId: id, name })),
      limitNum: 2,
      title: '确认共享此家长信息',
      description: '共享后您将与已选同事共同跟进此信息',
      callback: (users: Chosen = []) =>
        void this.requestChangeShare(
          before.map(({ id }) => id),
          users.map(({ userId }) => userId),
        ),
    });
  };

  addApntAction = () => {
    if (!this.parentDetail) return;
    const { id, name, phone } = this.parentDetail.family;
    navigate('AddVisitApntScreen', {
      parentParams: { id, name, phone },
      routeId: 'MyCustomerConsultationPlan',
      mainFuncId: 'MyCustomer',
      parentDisabled: true,
    });
  };

  addTrackRecord = () => void this.forms.addRecordHandle({ routeId: MyCustomerTrackRecord });
  addConsultationRecord = () => void this.forms.addRecordHandle({ routeId: MyCustomerConsultationRecord });

  /** Changes who shares the parent. The list is read again first, because a sharer may have left since the picker was opened. */
  private async requestChangeShare(before: string[], after: string[]) {
    await attempt('', async () => {
      const { sharer } = await ParentApi.parentDetail(this.id);
      const now = (sharer ?? []).map(({ id }) => id);
      await ParentApi.changeParentShare([this.id], repeatChanges(before, after, now));
    });
    // The parent's card in the list names the sharers, too. After a refusal the parent may be somebody else's.
    emitAppEvent('RefreshParent');
    await this.load();
  }
}
