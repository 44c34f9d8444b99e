import { Toast } from '@ant-design/react-native';
import { action, computed, observable } from 'mobx';
import { navigate, screenInFront } from '../../../navigation/NavigationService';
import { InfoLibApi, type StaffGroup, type StaffUser } from '../../../services/InfoLibApi';
import type { ContactSelectorOwnerType } from '../../../services/personKinds';
import { spell } from '../../../services/utils/pinyin';
import { LazyRequest } from '../../../ui/loading';
import { ModalAlert } from '../../../ui/ModalAlert';

export interface ContactSelectorParams {
  /** The most people that can be chosen. With 1, choosing another one drops the first. */
  limitNum: number;
  /** What is asked before the choice counts. */
  title: string;
  description?: string;
  navigationTitle?: string;
  /** Lists only those who may own such records. */
  ownerType?: ContactSelectorOwnerType;
  /** Chosen at the start. */
  users?: { userId: string }[];
  /** For a form row, which keeps user ids: one, or a list of them where several can be chosen. */
  isFormGoPage?: boolean;
  value?: string | string[];
  /** Gets nothing when nobody is chosen. */
  callback: (result?: StaffUser[] | string[] | string, names?: string) => void;
}

export type StaffRow = { section: number; group: StaffGroup } | { user: StaffUser };

export class ContactSelectorStore {
  @observable.ref accessor data: StaffGroup[] = [];
  /** The department that is open. */
  @observable accessor activeSection: number | undefined;
  @observable accessor searchBarFocus = false;
  @observable accessor searchString = '';
  private readonly selected = observable.set<string>();

  constructor(private readonly params: ContactSelectorParams) {}

  initData = () =>
    LazyRequest(async () => {
      const { ownerType, users = [], isFormGoPage, value = [] } = this.params;
      this.setData(await (ownerType ? InfoLibApi.ownerList(ownerType) : InfoLibApi.userList()));
      const given = users.map(({ userId }) => userId).concat(isFormGoPage ? value : []);
      for (const userId of given) if (!this.isSelected(userId)) this.changeSelected(userId);
    }, '获取联系人');

  @action private setData(groups: StaffGroup[]) {
    this.data = groups;
  }

  /** Everybody once, also those who work in several departments. */
  @computed private get staff() {
    const users = this.data.flatMap((group) => group.users ?? []);
    return [...new Map(users.map((user) => [user.userId, user])).values()];
  }

  /** In the order of the list, whatever the order of the taps. */
  @computed get selectedArr() {
    return this.staff.filter(({ userId }) => this.selected.has(userId));
  }

  isSelected = (userId: string) => this.selected.has(userId);

  @action.bound changeSelected(userId: string) {
    const { limitNum } = this.params;
    if (limitNum === 1) this.selected.replace([userId]);
    else if (this.selected.delete(userId)) return;
    else if (this.selectedArr.length < limitNum) this.selected.add(userId);
    else Toast.info(`联系人最多可以选择${limitNum}人`, undefined, undefined, false);
  }

  @action.bound removeSelected(userIds: string[]) {
    for (const userId of userIds) this.selected.delete(userId);
  }

  @action.bound onPannelChange(section: number) {
    this.activeSection = section === this.activeSection ? undefined : section;
  }

  @action.bound onFocus() {
    this.searchBarFocus = true;
  }

  @action.bound setSearchString(text: string) {
    this.searchString = text;
  }

  @action.bound onCancel() {
    this.searchString = '';
    this.searchBarFocus = false;
  }

  /** Thousands of names take a moment, which only a search is worth. */
  @computed({ keepAlive: true }) private get spellings() {
    return this.staff.map((user) => ({ user, texts: [user.name.toLowerCase(), ...Object.values(spell(user.name))] }));
  }

  @computed private get searchResultList() {
    const text = this.searchString.toLowerCase();
    return text ? this.spellings.filter(({ texts }) => texts.some((spelling) => spelling.includes(text))) : [];
  }

  @computed get rows(): StaffRow[] {
    if (this.searchBarFocus) return this.searchResultList;
    return this.data.flatMap((group, section) => [
      { section, group },
      ...(section === this.activeSection ? (group.users ?? []).map((user) => ({ user })) : []),
    ]);
  }

  review = () => {
    if (this.selectedArr.length) navigate('ContactSelectedScreen', { data: this.selectedArr, callback: this.removeSelected });
  };

  onConfirm = () => {
    const { title, description } = this.params;
    const screen = screenInFront();
    if (this.selectedArr.length) ModalAlert({ title, content: description, onPress: () => this.finish(screen.goBack) });
    else this.finish(screen.goBack);
  };

  private finish(goBack: () => void) {
    const { isFormGoPage, limitNum, callback } = this.params;
    const chosen = this.selectedArr;
    goBack();
    if (!chosen.length) return callback();
    const ids = chosen.map(({ userId }) => userId);
    const formValue = limitNum === 1 ? ids[0] : ids;
    callback(isFormGoPage ? formValue : chosen, chosen.map(({ name }) => name).join('、'));
  }
}
