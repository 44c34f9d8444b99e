import { action, computed, observable } from 'mobx';
import { screenInFront } from '../../../navigation/NavigationService';
import { newestOnly } from '../../../services/newestOnly';
import { attempt } from '../../../ui/attempt';
import { ModalAlert } from '../../../ui/ModalAlert';
import type { SearchBarView } from '../../../ui/views';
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
export class GoodsPickerStore {
  @observable accessor searchString = '';
  @observable.ref accessor selected: PickedGoods | undefined;
  /** Which sorts are open. */
  @observable.ref accessor activeSections: number[] = [];
  /** Undefined until it is known. */
  @observable.ref accessor goodsList: GoodsCatalogue | undefined;
  @observable accessor hasFailed = false;
  private readonly begin = newestOnly();
  private searchBar: SearchBarView | null = null;
  private asked = '';
  private isAsking = false;

  constructor(private readonly params: Partial<GoodsPickerParams>) {}

  initData = async (name: string) => {
    this.asked = name;
    const isNewest = this.begin();
    this.setGoodsList(undefined, false);
    const isLoaded = await attempt('加载中', async () => {
      const catalogue = await Drb.goodsList(name, this.params.orgId);
      if (isNewest()) this.setGoodsList(catalogue, false);
    });
    if (!isLoaded && isNewest()) this.setGoodsList(undefined, true);
  };

  @action private setGoodsList(catalogue: GoodsCatalogue | undefined, hasFailed: boolean) {
    this.goodsList = catalogue;
    this.activeSections = [];
    this.hasFailed = hasFailed;
  }

  /** A sort without items does not appear. */
  @computed get rows(): GoodsRow[] {
    const catalogue = this.goodsList ?? [];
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

  @action.bound setSearchString(text: string) {
    this.searchString = text;
  }

  reload = () => this.initData(this.asked);

  onSubmit = (text: string) => this.initData(text.trim());

  /** The list stays as it is. */
  onCancel = () => this.setSearchString('');

  @action.bound toggleSection(section: number) {
    const others = this.activeSections.filter((open) => open !== section);
    this.activeSections = others.length < this.activeSections.length ? others : [...others, section];
  }

  @action.bound onPressItem({ id, name, itemSortId: sortId, sortName, unit }: GoodsItem) {
    this.selected = { id, name, sortId, sortName, unit };
    if (!isFound(this.goodsList!)) return;
    this.searchBar?.clearText();
    this.searchString = '';
  }

  onConfirm = () => {
    const screen = screenInFront();
    const { selected } = this;
    if (!selected) return screen.goBack();
    if (this.isAsking) return;
    this.isAsking = true;
    ModalAlert({
      title: '是否确认选择',
      onPress: () => {
        screen.goBack();
        this.params.callback?.(selected.id, selected.name, selected);
      },
      cancelOnPress: () => (this.isAsking = false),
    });
  };
}
