import { action, computed, observable } from 'mobx';
import { screenInFront } from '../../../../navigation/NavigationService';
import { handBack } from '../../../../navigation/sendAndClose';
import { LazyRequest } from '../../../../ui/loading/attempt';
import { MemberApi, type StaffMember } from './api';

export interface SelectMemberParams {
  multiple?: boolean;
  /** Chosen the last time. */
  value?: StaffMember[];
  callback: (people: StaffMember[], names?: string) => void;
}

export class SelectMemberStore {
  private readonly screen = screenInFront();
  @observable accessor searchString = '';
  /** Missing until it is loaded. */
  @observable.ref accessor staff: StaffMember[] | undefined;
  @observable.ref accessor personValue: StaffMember[];

  constructor(private readonly params: SelectMemberParams) {
    this.personValue = params.value ?? [];
  }

  initData = () => LazyRequest(async () => this.show(await MemberApi.getMemberList()), '数据加载中...');

  /** Lists everybody once, also people in several groups. Whoever was chosen at another campus stands at the end, and can be dropped there. */
  @action private show(groups: { users?: StaffMember[] }[]) {
    const users = new Map(groups.flatMap(({ users = [] }) => users).map((user) => [user.userId, user]));
    for (const chosen of this.params.value ?? []) if (!users.has(chosen.userId)) users.set(chosen.userId, chosen);
    this.staff = [...users.values()];
  }

  @computed get shown() {
    const text = this.searchString;
    return (this.staff ?? []).filter(({ name, phone }) => name.includes(text) || phone?.includes(text));
  }

  @computed private get chosenIds() {
    return new Set(this.personValue.map(({ userId }) => userId));
  }

  isChosen = ({ userId }: StaffMember) => this.chosenIds.has(userId);

  /** Counts only the people on the screen. */
  @computed get count() {
    return this.shown.filter(this.isChosen).length;
  }

  get isAllChosen() {
    return this.shown.length > 0 && this.count === this.shown.length;
  }

  /** A changed text ends the search until it is submitted. */
  @action.bound onChange() {
    this.searchString = '';
  }

  @action.bound onSubmit(text: string) {
    this.searchString = text.trim();
  }

  /** People whom the search hides stay as they are. */
  @action private choose(isChosen: (member: StaffMember) => boolean) {
    this.personValue = (this.staff ?? []).filter(isChosen);
  }

  toggle = (member: StaffMember) => {
    const others = this.params.multiple ? this.isChosen : () => false;
    const next = !this.isChosen(member);
    this.choose((other) => (other === member ? next : others(other)));
  };

  toggleAll = () => {
    const next = !this.isAllChosen;
    const shown = new Set(this.shown);
    this.choose((member) => (shown.has(member) ? next : this.isChosen(member)));
  };

  confirm = () => {
    const { multiple, callback } = this.params;
    const names = this.personValue.map(({ name }) => name);
    handBack(this.screen, () => callback(this.personValue, multiple ? names.join(',') : names[0]));
  };
}
