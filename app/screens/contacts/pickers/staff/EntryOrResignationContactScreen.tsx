import { ContactSelectScreen } from './ContactSelectScreen';
import { EntryOrResignationContactStore, type EntryOrResignationContactParams } from './EntryOrResignationContactStore';

export class EntryOrResignationContactScreen extends ContactSelectScreen<EntryOrResignationContactParams> {
  createStore() {
    return new EntryOrResignationContactStore(this.params);
  }
}
