import { action, computed, observable } from 'mobx';
import { screenInFront } from '../../../../navigation/NavigationService';
import { handBack } from '../../../../navigation/sendAndClose';
import type { ContactSelectorOwnerType } from '../../../../services/contacts/personKinds';
import { notice } from '../../../../services/notices/notice';
import { InfoLibApi, type StaffGroup, type StaffUser } from '../../../../services/parents/InfoLibApi';
import type { spell } from '../../../../services/utils/pinyin';
import { ModalAlert } from '../../../../ui/dialogs/ModalAlert';
import { LazyRequest } from '../../../../ui/loading/attempt';
import type { SearchBarView } from '../../../../ui/views/SearchBarView';

export interface StaffListParams {
  /** The most people that can be chosen. With 1, choosing another one drops the first. */
  limitNum?: number;
  /** The question that has to be confirmed before the choice is handed over. */
  title?: string;
  description?: string;
  /** Lists only those who may own such records. */
  ownerType?: ContactSelectorOwnerType;
}

export interface GivenPerson {
  userId: string;
  name?: string;
  avatar?: string;
}

/** People in several departments are listed in the first one. */
export interface ListedStaff extends StaffUser {
  dep: string;
}

export interface FoundStaff extends ListedStaff {
  lowerPinyin: string;
  firstLetter: string;
}

export type StaffRow = { section: number; group: StaffGroup } | { user: StaffUser } | { found: FoundStaff };

/** Staff by department, to be searched and chosen from. Each picker adds its own rules, and what it hands back. */
export abstract class StaffListStore<Params extends StaffListParams = StaffListParams> {
  @observable.ref accessor data: StaffGroup[] = [];
  /** Whoever is chosen at the start and not listed here stays chosen: they may work at another campus. */
  protected readonly keepsUnlisted: boolean = false;
  @observable.ref private accessor elsewhere: ListedStaff[] = [];
  /** The department that is open. */
  @observable accessor activeSection: number | undefined;
  @observable accessor searchBarFocus = false;
  /** Undefined until something is searched for. */
  @observable accessor searchString: string | undefined;
  /** Whether an emptied search field lists everybody again. */
  protected readonly emptyFindsAll: boolean = false;
  protected readonly selected = observable.set<string>();
  /** Those who are chosen at the start stay until they are taken out by hand, even if there are more of them than the limit allows. */
  private before = new Set<string>();
  private searchBar: SearchBarView | null = null;
  private screen = screenInFront();
  private spell!: typeof spell;
  @observable accessor isLoaded = false;

  constructor(readonly params: Params) {}

  /** Those who are chosen at the start. */
  protected abstract given(): GivenPerson[];

  /** Hands the choice back. It can be empty. */
  protected abstract answer(chosen: ListedStaff[]): void;

  /** Whose staff are listed. Not used when an owner is looked for. */
  protected everybody = InfoLibApi.userList;

  protected fetchStaff(): Promise<StaffGroup[]> {
    const { ownerType } = this.params;
    return ownerType ? InfoLibApi.ownerList(ownerType) : this.everybody();
  }

  initData = () => {
    this.screen = screenInFront();
    return LazyRequest(async () => {
      const [groups, { spell }] = await Promise.all([this.fetchStaff(), import('../../../../services/utils/pinyin')]);
      this.spell = spell;
      this.begin(groups);
    }, '获取联系人');
  };

  @action private begin(groups: StaffGroup[]) {
    const { limitNum = Infinity } = this.params;
    this.data = groups;
    this.isLoaded = true;
    const listed = new Set(this.staff.map(({ userId }) => userId));
    const persons = this.given();
    if (this.keepsUnlisted)
      this.elsewhere = persons
        .filter(({ userId }) => !listed.has(userId))
        .map((person) => ({ name: '', avatar: '', status: 1, ...person, dep: '' }));
    const ids = persons.map(({ userId }) => userId);
    if (limitNum === 1) return void this.selected.replace(ids.slice(-1));
    const given = new Set(ids);
    this.before = new Set(this.everyone.map(({ userId }) => userId).filter((userId) => given.has(userId)));
    this.selected.replace(this.before);
  }

  /** Whether nobody has joined those who were chosen at the start. */
  private isAsBefore = (userIds: string[]) => userIds.every((userId) => this.before.has(userId));

  /** Everybody once, also those who work in several departments. */
  @computed get staff() {
    const staff = new Map<string, ListedStaff>();
    for (const { dep, users } of this.data)
      for (const user of users ?? []) if (!staff.has(user.userId)) staff.set(user.userId, { ...user, dep });
    return [...staff.values()];
  }

  private get everyone() {
    return [...this.staff, ...this.elsewhere];
  }

  /** In the order of the list, whatever the order of the taps. */
  @computed get selectedArr() {
    return this.everyone.filter(({ userId }) => this.selected.has(userId));
  }

  /** How many of the chosen people count towards the limit. */
  get count() {
    return this.selectedArr.length;
  }

  isSelected = (userId: string) => this.selected.has(userId);

  @action.bound changeSelected(userId: string) {
    const { limitNum = Infinity } = this.params;
    if (limitNum === 1) this.selected.replace(this.afterTap(userId));
    else if (this.selected.delete(userId)) return;
    else if (this.count < limitNum || this.isAsBefore([...this.selected, userId])) this.selected.add(userId);
    else this.refuseMore();
  }

  /** The new choice after a tap, where only one person can be chosen. */
  protected afterTap(userId: string) {
    return [userId];
  }

  private refuseMore() {
    notice.text(`联系人最多可以选择${this.params.limitNum}人`);
  }

  @action.bound onPannelChange(section: number) {
    this.activeSection = section === this.activeSection ? undefined : section;
  }

  onSearchBarRef = (searchBar: SearchBarView | null) => {
    this.searchBar = searchBar;
  };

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

  /** Shows the departments again, and clears the search field. */
  protected endSearch() {
    this.searchBar?.store.onCancel();
    this.onCancel();
  }

  /** Converting thousands of names to pinyin takes a moment, so it waits for the first search. */
  @computed({ keepAlive: true }) private get searchDataList() {
    return this.staff.map((user): FoundStaff => ({ ...user, ...this.spell(user.name) }));
  }

  @computed get searchResultList() {
    const text = this.searchString?.toLowerCase();
    if (text === undefined || (!text && !this.emptyFindsAll)) return [];
    return this.searchDataList.filter(({ name, lowerPinyin, firstLetter }) =>
      [name.toLowerCase(), lowerPinyin, firstLetter].some((spelling) => spelling.includes(text)),
    );
  }

  @computed get rows(): StaffRow[] {
    if (this.searchBarFocus) return this.searchResultList.map((found) => ({ found }));
    return this.data.flatMap((group, section) => [
      { section, group },
      ...(section === this.activeSection ? (group.users ?? []).map((user) => ({ user })) : []),
    ]);
  }

  onConfirm = () => {
    const { limitNum = Infinity, title, description } = this.params;
    const chosen = this.selectedArr;
    if (chosen.length > limitNum && !this.isAsBefore([...this.selected])) return this.refuseMore();
    const confirm = () => this.finish(() => this.answer(chosen));
    if (chosen.length) ModalAlert({ title, content: description, onPress: confirm });
    else confirm();
  };

  /** If the list did not load, the old choice stays as it was. */
  protected finish(tell: () => void) {
    handBack(this.screen, () => this.isLoaded && tell());
  }
}
