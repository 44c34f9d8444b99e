import { LibraryListStore } from '../../../crm/LibraryListStore';
import { ContactSelectorOwnerType } from '../../../services/contacts/personKinds';
import { notice } from '../../../services/notices/notice';
import type { InfoListFilter, InfoPubRecord, StaffUser } from '../../../services/parents/InfoLibApi';
import { idsByGroup, type TagSelectionMap } from '../../../ui/filter/TagChoice';
import { onlyChosen } from '../../../ui/paging';

export interface InfoLibFilter extends Pick<InfoListFilter, 'signedStatus' | 'noTags'> {
  signs?: TagSelectionMap;
  /** All groups are in `noTags`. */
  noAll?: boolean;
}

/** One tab of the information library. */
export abstract class InfoPubListStore extends LibraryListStore<InfoPubRecord, InfoLibFilter> {
  protected readonly reviewRoute = 'InfoLibSelectedParentScreen';
  /** What the button under the list does with the ticked parents. */
  abstract readonly verb: string;

  constructor() {
    super();
    this.sortIndex = 3;
  }

  /** The date in each row, with its label: since when the parent stands in this list. */
  abstract since(parent: InfoPubRecord): { label: string; time?: string };

  /** Turns the typed text into the request's search: for a name, a phone number and so on. */
  protected abstract search(text: string): InfoListFilter['search'];

  protected abstract give(ids: string[], owner: StaffUser): Promise<void>;

  protected request(): InfoListFilter {
    const { signs, noTags, signedStatus } = this.params;
    return {
      orders: this.orders,
      ...onlyChosen({ signs: idsByGroup(signs), noTags, signedStatus }),
      search: this.searchString ? this.search(this.searchString) : undefined,
    };
  }

  chooseOwner = () => {
    if (!this.selection.rows.length) return notice.text(`请先选择要${this.verb}的家长信息`);
    this.pickOwner(ContactSelectorOwnerType.Family, '选择人员', (ids, owner) => this.give(ids, owner));
  };
}
