import { computed } from 'mobx';
import { navigate } from '../../../navigation/NavigationService';
import { AppStore, CalledParty } from '../../../services/AppStore';
import { unlessRefused } from '../../../services/http/refusal';
import { ParentApi } from '../../../services/parents/ParentApi';
import { OrderPermissionApi } from '../../../services/students/gradesAndRights';
import { MyStudentApi } from '../../../services/students/MyStudentApi';
import type { FamilyContact, OtherContact, StudentTag, StuSignedType } from '../../../services/students/StudentRecord';
import { ModalAlert } from '../../../ui/dialogs/ModalAlert';
import { attempt, LazyRequest } from '../../../ui/loading/attempt';
import { RecordStore } from '../../../ui/loading/RecordStore';
import { PeriodCardAction } from './StuPeriodCardTab';
import { StuTagsStore } from './StuTagsStore';

export interface StuDetailParams {
  stuId: string;
  /** The tab to begin with. */
  initialPage?: number;
  isUnsigned?: boolean;
  /** Opened from the student library, where the basics are only read. */
  isStuLib?: boolean;
  stuSignedType?: StuSignedType;
  /** Stands in the header in place of "学员详情". */
  title?: string;
  /** Tells the list that the student was opened from when the tags change. */
  refreshTags?: (tags: StudentTag[]) => void;
}

/** One student, and what the user does for them. Somebody who may not see the contacts, the team or the tags sees everything else. */
export class StuDetailStore {
  readonly basics = new RecordStore(null, () => MyStudentApi.getStuBasicInfo(this.stuId));
  readonly contacts = new RecordStore(null, () => unlessRefused(MyStudentApi.getStuContacts(this.stuId, 'refused'), null));
  /** Whether the user may create orders, and who has a duty towards the student. */
  readonly rights = new RecordStore('', () =>
    Promise.all([OrderPermissionApi.myOrderPermissionsAuth(), unlessRefused(MyStudentApi.getDutyMember(this.stuId, 'refused'), null)]),
  );
  readonly tags: StuTagsStore;

  constructor(private readonly params: StuDetailParams) {
    this.tags = new StuTagsStore(this.stuId, params.refreshTags);
  }

  get stuId() {
    return this.params.stuId;
  }

  private get parts(): RecordStore<any>[] {
    return [this.basics, this.contacts, this.rights, this.tags];
  }

  /** The tabs need each other's parts, so none is shown before all of them are there. */
  @computed get isKnown() {
    return this.parts.every(({ data }) => data !== undefined);
  }

  /** Loads what is still missing. */
  fetchData = async () => {
    const missing = this.parts.filter(({ data }) => data === undefined);
    let outcomes: { isGone: boolean }[] = [];
    await LazyRequest(async () => (outcomes = await Promise.all(missing.map((part) => part.loadQuietly()))), '加载中');
    return { isGone: outcomes.some(({ isGone }) => isGone) };
  };

  get basicInfo() {
    return this.basics.data!;
  }

  get contactInfo() {
    return this.contacts.data;
  }

  get isPromissions() {
    return !!this.rights.data?.[0];
  }

  get dutyMember() {
    return this.rights.data?.[1];
  }

  /** Loads again what the opened tab shows from this store. The other tabs load by themselves. */
  refreshTab = (index: number) => {
    const { basics, rights, contacts, tags } = this;
    const refresh = { 0: basics.loadQuietly, 1: rights.load, 2: contacts.loadQuietly, 4: tags.loadQuietly }[index];
    void refresh?.();
  };

  addContact = () => navigate('StuAddFamilyMemberScreen', { stuId: this.stuId, callBack: this.contacts.loadQuietly });

  editContact = (contactInfo: OtherContact) =>
    navigate('StuEditFamilyMemberScreen', { stuId: this.stuId, contactInfo, callBack: this.contacts.loadQuietly });

  delContact = ({ id }: OtherContact) =>
    ModalAlert({
      title: '提示',
      content: '确定删除该联系人吗？',
      mustAnswer: true,
      onPress: async () => {
        await attempt('', () => MyStudentApi.delStuContact(this.stuId, id));
        // After a refusal, too: a colleague may have been quicker.
        await this.contacts.loadQuietly();
      },
    });

  handlePeriodCards = (action: PeriodCardAction) => {
    const { stuId, basicInfo, contactInfo } = this;
    const { name, gender, grade } = basicInfo;
    if (action === PeriodCardAction.more) return navigate('MyStuPeriodListScreen', { id: stuId, name });
    const [parent] = contactInfo?.contacts ?? [];
    navigate('CompleteInfoScreen', { name, gender, grade, id: stuId, parentName: parent?.name ?? '', parentContact: parent?.phone ?? '' });
  };

  /**
   * Offers to call a contact. A call with the phone's own dialler is recorded under the name of the person it was made to, even if another
   * one is tapped meanwhile.
   */
  callContact = ({ name, phone }: Pick<FamilyContact, 'name' | 'phone'>) => {
    const { stuId } = this;
    AppStore.setStuCallee(name);
    AppStore.offerCall(CalledParty.student, {
      phone,
      id: phone,
      name,
      callingOptions: () => ({ key: phone, name, studentId: stuId }),
      cb: (id, call, headers) => call.phoneNumber && ParentApi.addStuCallFormRecord(id, call, name, undefined, headers),
      cbId: stuId,
    });
  };
}
