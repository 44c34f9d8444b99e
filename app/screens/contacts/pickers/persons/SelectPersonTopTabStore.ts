import { action, observable } from 'mobx';
import type { PickedPerson } from '../../../../crm/contacts/SelectPersonListStore';
import { screenInFront } from '../../../../navigation/NavigationService';
import { handBack } from '../../../../navigation/sendAndClose';
import { PersonResourceType } from '../../../../services/contacts/personKinds';
import { notice } from '../../../../services/notices/notice';

export interface SelectPersonTopTabParams {
  selectedContacts: PickedPerson[];
  callBack: (persons: PickedPerson[]) => void;
}

export class SelectPersonTopTabStore {
  readonly personSelectType = [
    { name: '成员', type: PersonResourceType.employee },
    { name: '家长', type: PersonResourceType.parent },
    { name: '学生', type: PersonResourceType.student },
  ];
  @observable.ref private accessor person: PickedPerson[] | undefined;
  private screen = screenInFront();

  constructor(readonly params: SelectPersonTopTabParams) {}

  onOpen = () => {
    this.screen = screenInFront();
  };

  /** Each list reports the people chosen before when it loads. They must not replace somebody picked in another list. */
  @action.bound setSelectPerson(persons: PickedPerson[]) {
    if (!this.person || persons !== this.params.selectedContacts) this.person = persons;
  }

  confirm = () => {
    const { person } = this;
    if (!person) return notice.text('请选择当前类型里的人');
    handBack(this.screen, () => this.params.callBack(person));
  };
}
