import { action, observable } from 'mobx';
import { AddressBookApi, type Option } from '../services/contacts/AddressBookApi';
import { attempt } from '../ui/attempt';

/** The institution's subjects, which are known by their names. */
export class SubjectsStore {
  @observable.ref accessor tags: { id: string; name: string }[] = [];

  load = (text: string) => attempt(text, async () => this.setSubjects(await AddressBookApi.getParentConst('subject')));

  @action private setSubjects(options: Option[]) {
    this.tags = options.map(({ label }) => ({ id: label, name: label }));
  }
}
