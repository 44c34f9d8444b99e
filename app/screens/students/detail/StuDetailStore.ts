import { action, computed, observable } from 'mobx';
import { navigate } from '../../../navigation/NavigationService';
import { AppStore, CalledParty } from '../../../services/AppStore';
import { newestOnly } from '../../../services/newestOnly';
import { ParentApi } from '../../../services/parents/ParentApi';
import { OrderPermissionApi } from '../../../services/students/gradesAndRights';
import { MyStudentApi } from '../../../services/students/MyStudentApi';
import type {
  DutyTeam,
  FamilyContact,
  OtherContact,
  StudentContacts,
  StudentRecord,
  StudentTag,
  StuSignedType,
} from '../../../services/students/StudentRecord';
import { attempt } from '../../../ui/attempt';
import { ModalAlert } from '../../../ui/ModalAlert';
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
  parentName?: string;
  /** Stands in the header in place of "学员详情". */
  title?: string;
  /** Tells the list that the student was opened from when the tags change. */
  refreshTags?: (tags: StudentTag[]) => void;
}

/** Loads one part of the detail again. Replies that come after a newer one are ignored. */
function refresher<Reply>(fetch: () => Promise<Reply>, store: (reply: Reply) => void) {
  const begin = newestOnly();
  return async () => {
    const isNewest = begin();
    const reply = await fetch();
    if (isNewest()) store(reply);
  };
}

/** One student, and what the user does for them. */
export class StuDetailStore {
  @observable.ref accessor basicInfo: Partial<StudentRecord> = {};
  @observable.ref accessor contactInfo: StudentContacts | undefined;
  @observable.ref accessor dutyMember: DutyTeam = {};
  /** The user may create orders. */
  @observable accessor isPromissions = false;
  private areRightsKnown = false;
  readonly tags: StuTagsStore;

  constructor(private readonly params: Partial<StuDetailParams>) {
    this.tags = new StuTagsStore(this.stuId, params.refreshTags);
  }

  get stuId() {
    return this.params.stuId!;
  }

  fetchData = () =>
    attempt('加载中', async () => {
      const { stuId } = this;
      const [basicInfo, contactInfo, tags, mayOrder, dutyMember] = await Promise.all([
        MyStudentApi.getStuBasicInfo(stuId),
        MyStudentApi.getStuContacts(stuId),
        MyStudentApi.getStudentTags(stuId),
        OrderPermissionApi.myOrderPermissionsAuth(),
        MyStudentApi.getDutyMember(stuId),
      ]);
      this.setBasicInfo(basicInfo);
      this.setContactInfo(contactInfo);
      this.tags.setTagInfo(tags);
      this.setDuties(mayOrder, dutyMember);
    });

  refreshStuInfo = refresher(
    () => MyStudentApi.getStuBasicInfo(this.stuId),
    (basicInfo) => this.setBasicInfo(basicInfo),
  );

  refreshContact = refresher(
    () => MyStudentApi.getStuContacts(this.stuId),
    (contactInfo) => this.setContactInfo(contactInfo),
  );

  refreshPromissions = () =>
    attempt('', async () => {
      const [mayOrder, dutyMember] = await Promise.all([
        OrderPermissionApi.myOrderPermissionsAuth(),
        MyStudentApi.getDutyMember(this.stuId),
      ]);
      this.setDuties(mayOrder, dutyMember);
    });

  /** Whether the names of the student and the parent are known. Orders and scores need them. */
  @computed get isKnown() {
    return !!this.basicInfo.name && !!this.contactInfo;
  }

  /**
   * Loads what the opened tab shows from this store. The other tabs load by themselves, but need the student's name and the user's rights.
   */
  refreshTab = (index: number) => {
    const refresh = { 0: this.refreshStuInfo, 1: this.refreshPromissions, 2: this.refreshContact, 4: this.tags.refreshTags }[index];
    if (refresh) void refresh();
    else if (!this.isKnown || !this.areRightsKnown) void this.fetchData();
  };

  addContact = () => navigate('StuAddFamilyMemberScreen', { stuId: this.stuId, callBack: this.refreshContact });

  editContact = (contactInfo: OtherContact) =>
    navigate('StuEditFamilyMemberScreen', { stuId: this.stuId, contactInfo, callBack: this.refreshContact });

  delContact = ({ id }: OtherContact) =>
    ModalAlert({
      title: '提示',
      content: '确定删除该联系人吗？',
      mustAnswer: true,
      onPress: async () => {
        if (await attempt('', () => MyStudentApi.delStuContact(this.stuId, id))) await this.refreshContact();
      },
    });

  handlePeriodCards = (action: PeriodCardAction) => {
    const { stuId, basicInfo, contactInfo } = this;
    const { name, gender, grade } = basicInfo;
    if (action === PeriodCardAction.more) return navigate('MyStuPeriodListScreen', { id: stuId, name, isStuLib: this.params.isStuLib });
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
      cb: (id, call) => call.phoneNumber && ParentApi.addStuCallFormRecord(id, call, name),
      cbId: stuId,
    });
  };

  @action private setBasicInfo(basicInfo: StudentRecord) {
    this.basicInfo = basicInfo;
  }

  @action private setContactInfo(contactInfo: StudentContacts) {
    this.contactInfo = contactInfo;
  }

  @action private setDuties(mayOrder: boolean, dutyMember: DutyTeam) {
    this.isPromissions = !!mayOrder;
    this.areRightsKnown = true;
    this.dutyMember = dutyMember;
  }
}
