import { action, observable } from 'mobx';
import { navigate } from '../../navigation/NavigationService';
import type { SortEntry } from '../../services/crm/leadConstants';
import type { InfoListFilter, InfoPubRecord, StaffUser } from '../../services/InfoLibApi';
import { notice } from '../../services/notice';
import { ContactSelectorOwnerType } from '../../services/personKinds';
import type { TagSelectionMap } from '../../ui/filter/TagChoice';
import { showLoading } from '../../ui/loading';
import { ListStore, Selection } from '../../ui/paging';

export interface InfoLibFilter extends Pick<InfoListFilter, 'signedStatus' | 'noTags'> {
  signs?: TagSelectionMap;
  /** All groups are in `noTags`. */
  noAll?: boolean;
}

const filled = <Value extends object>(value?: Value) => (value && Object.keys(value).length ? value : undefined);

/** One tab of the information library. What is ticked stays ticked, whatever is searched for next. */
export abstract class InfoPubListStore extends ListStore<InfoPubRecord, InfoLibFilter> {
  protected readonly byOffset = true;
  protected readonly pageSize = 50;
  protected readonly showToast = () => showLoading('加载中...');
  readonly selection = new Selection<InfoPubRecord>();
  abstract readonly sorts: SortEntry[];
  /** What the button under the list does with the ticked parents. */
  abstract readonly verb: string;

  @observable accessor sortIndex = 3;

  /** What the rows say besides the parent: since when they stand in this list. */
  abstract since(parent: InfoPubRecord): { label: string; time?: string };

  /** Whoever is typed into the search field can be looked for in several ways. */
  protected abstract search(text: string): InfoListFilter['search'];

  protected abstract give(ids: string[], owner: StaffUser): Promise<void>;

  protected request(): InfoListFilter {
    const { signs = {}, noTags, signedStatus } = this.params;
    return {
      orders: this.sorts[this.sortIndex].orders,
      signs: filled(Object.fromEntries(Object.entries(signs).map(([group, tags]) => [group, tags.map(({ id }) => id)]))),
      noTags: filled(noTags),
      signedStatus,
      search: this.searchString ? this.search(this.searchString) : undefined,
    };
  }

  @action.bound setSortIndex(index: number) {
    if (index === this.sortIndex) return;
    this.sortIndex = index;
    void this.reload();
  }

  toggleAll = () => this.selection.toggleAll(this.pageData);

  review = () => {
    const { rows, remove } = this.selection;
    if (rows.length) navigate('InfoLibSelectedParentScreen', { data: rows, callback: remove });
  };

  chooseOwner = () => {
    const { selection } = this;
    if (!selection.rows.length) return notice.text(`请先选择要${this.verb}的家长信息`);
    navigate('ContactSelectorScreen', {
      ownerType: ContactSelectorOwnerType.Family,
      limitNum: 1,
      navigationTitle: '选择人员',
      title: '是否确定选择',
      callback: (chosen?: StaffUser[]) => {
        if (chosen?.length)
          void this.give(
            selection.rows.map(({ id }) => id),
            chosen[0],
          );
      },
    });
  };
}
