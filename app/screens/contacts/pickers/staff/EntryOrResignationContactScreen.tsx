import { ContactSelectScreen } from './ContactSelectScreen';
import { type EntryOrResignationContactParams, EntryOrResignationContactStore } from './EntryOrResignationContactStore';

export class EntryOrResignationContactScreen extends ContactSelectScreen<EntryOrResignationContactParams> {
  createStore() {
    return new EntryOrResignationContactStore(this.params);
  }
}
