import { action, computed, observable } from 'mobx';
import { screenInFront } from '../../../navigation/NavigationService';
import { handBack } from '../../../navigation/sendAndClose';
import { ModalAlert } from '../../../ui/dialogs/ModalAlert';
import { RecordStore } from '../../../ui/loading/RecordStore';
import type { SearchBarView } from '../../../ui/views/SearchBarView';
import { Drb } from '../api';
import type { GoodsCatalogue, GoodsItem, GoodsSort, PickedGoods } from '../records';

export interface GoodsPickerParams {
  /** Whose catalogue is listed, if not that of the current organisation. */
  orgId?: string;
  callback: (id: string, name: string, goods: PickedGoods) => void;
}

export type GoodsRow = { section: number; sort: GoodsSort; isOpen: boolean } | { item: GoodsItem; isFound: boolean };

const isFound = (catalogue: GoodsCatalogue): catalogue is GoodsItem[] => !!(catalogue[0] as GoodsItem | undefined)?.itemSortId;

/** One item out of the catalogue, by its sort or by its name. */
export class GoodsPickerStore extends RecordStore<GoodsCatalogue> {
  /** Counts the searches, because each begins with an empty list. */
  @observable accessor searches = 0;
  @observable.ref accessor selected: PickedGoods | undefined;
  /** Which sorts are open. */
  @observable.ref accessor activeSections: number[] = [];
  private readonly screen = screenInFront();
  private searchBar: SearchBarView | null = null;
  /** What the catalogue was searched for. */
  private searchString = '';

  constructor(private readonly params: GoodsPickerParams) {
    super('加载中', () => Drb.goodsList(this.searchString, params.orgId));
  }

  /** A sort without items does not appear. */
  @computed get rows(): GoodsRow[] {
    const catalogue = this.data ?? [];
    if (isFound(catalogue)) return catalogue.map((item) => ({ item, isFound: true }));
    return catalogue.flatMap((sort, section): GoodsRow[] => {
      const items = sort.sortItemDtoList ?? [];
      const isOpen = this.activeSections.includes(section);
      if (!items.length) return [];
      return [{ section, sort, isOpen }, ...(isOpen ? items.map((item) => ({ item, isFound: false })) : [])];
    });
  }

  onSearchBarRef = (searchBar: SearchBarView | null) => {
    this.searchBar = searchBar;
  };

  @action.bound onSubmit(text: string) {
    this.searchString = text.trim();
    this.searches += 1;
    this.data = undefined;
    this.activeSections = [];
  }

  @action.bound toggleSection(section: number) {
    const others = this.activeSections.filter((open) => open !== section);
    this.activeSections = others.length < this.activeSections.length ? others : [...others, section];
  }

  @action.bound onPressItem({ id, name, itemSortId: sortId, sortName, unit }: GoodsItem) {
    this.selected = { id, name, sortId, sortName, unit };
    if (isFound(this.data!)) this.searchBar?.clearText();
  }

  onConfirm = () => {
    const { selected, screen } = this;
    if (!selected) return handBack(screen);
    ModalAlert({
      title: '是否确认选择',
      onPress: () => handBack(screen, () => this.params.callback(selected.id, selected.name, selected)),
    });
  };
}
