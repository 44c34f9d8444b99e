import { AddressBookApi } from '../services/contacts/AddressBookApi';
import { RecordStore } from '../ui/loading/RecordStore';

/** The institution's subjects, which are known by their names. */
export class SubjectsStore extends RecordStore<{ id: string; name: string }[]> {
  constructor(toast: string) {
    super(toast, async () => (await AddressBookApi.getParentConst('subject')).map(({ label }) => ({ id: label, name: label })));
  }

  get tags() {
    return this.data ?? [];
  }
}
