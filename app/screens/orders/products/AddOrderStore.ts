import { action, computed, observable } from 'mobx';
import { navigate } from '../../../navigation/NavigationService';
import { notice } from '../../../services/notices/notice';
import { LazyRequest } from '../../../ui/loading/attempt';
import type { Product, ProductSection } from '../api/Commodity';
import { CommodityApi } from '../api/CommodityApi';
import { getPrice } from '../api/pricing';
import { finishTyping } from '../shared/HoursStepper';
import type { IndexPath } from './catalogueRows';
import {
  emptyEntry,
  hoursOfPackage,
  lineOf,
  nothing,
  objectionTo,
  type OrderInfo,
  recount,
  renewed,
  type SelectedLine,
  type SelectionEntry,
  tooMany,
} from './selection';

export interface AddOrderParams {
  /** The student. */
  id: string;
  name: string;
  /** The grade's id. */
  grade: string;
  parentName?: string;
  parentContact?: string;
}

/** Which products are ordered for a student, and what they cost together. */
export class AddOrderStore {
  @observable.ref accessor orderList: ProductSection[] | undefined = undefined;
  /** One entry for each section. */
  @observable.shallow accessor selectionMap: SelectionEntry[] = [];
  @observable accessor curIndex = 0;
  @observable accessor orderListModalVisible = false;
  private mapOperateIndex = 1;

  constructor(readonly params: AddOrderParams) {}

  @computed get totalPrice() {
    return this.selectionMap.reduce((sum, { price }) => sum + price, 0);
  }

  @computed get totalOrderCount() {
    return this.selectionMap.reduce((sum, { children }) => sum + children.length, 0);
  }

  @computed get selectedOrders() {
    return this.selectionMap.filter(({ children }) => children.length).sort((one, other) => other.updateIndex - one.updateIndex);
  }

  fetchData = () =>
    LazyRequest(async () => this.setOrderList(await CommodityApi.getPeriodList(this.params.id, this.params.grade)), '加载中.....');

  @action private setOrderList(sections: ProductSection[]) {
    this.orderList = sections;
    this.selectionMap = sections.map((section) => {
      const chosen = this.selectionMap.find(({ id }) => id === section.id);
      return chosen ? renewed(chosen, section) : emptyEntry(section);
    });
  }

  /** Drops everything that was chosen. */
  @action.bound initSelectionMap() {
    this.selectionMap = (this.orderList ?? []).map(emptyEntry);
  }

  @action.bound setCurIndex(index: number) {
    this.curIndex = index;
  }

  @action.bound setOrderListModalVisible(visible: boolean) {
    if (visible) finishTyping();
    this.orderListModalVisible = visible && this.totalOrderCount > 0;
  }

  /** The line of a product, while it is chosen. */
  lineAt = ({ section }: IndexPath, id: string) => this.selectionMap[section].children.find((line) => line.id === id);

  /** Hours of a product that is bought by the hour; without any it is not bought. */
  @action.bound modPeriod(id: string, hours: number, { row, section: at }: IndexPath) {
    const section = this.orderList![at];
    const others = this.selectionMap[at].children.filter((line) => line.id !== id);
    if (!hours) return this.setLines(at, others);
    this.setLines(at, [lineOf(section.children![row], hours, section), ...others], true);
    if (this.selectionMap[at].periodHours > section.periodMax) notice.text(tooMany(section));
  }

  @action.bound addPeriod(product: Product, { section: at }: IndexPath) {
    const line = lineOf(product, product.totalPeriod, this.orderList![at]);
    this.setLines(at, [line, ...this.selectionMap[at].children], true);
  }

  @action.bound delPeriod(id: string, at: number) {
    this.setLines(
      at,
      this.selectionMap[at].children.filter((line) => line.id !== id),
    );
  }

  /** A package is bought whole. */
  @action.bound pkgOrderChanged(at: number) {
    const section = this.orderList![at];
    const isChosen = this.selectionMap[at].children.length > 0;
    this.setLines(at, isChosen ? [] : (section.children ?? []).map((product) => lineOf(product, product.totalPeriod, section)), true);
  }

  @action.bound delOrder(id: string) {
    const at = this.selectionMap.findIndex((entry) => entry.id === id);
    this.selectionMap[at] = { ...this.selectionMap[at], ...nothing };
    this.orderMapedChanged();
  }

  /** Goes on with what was chosen, unless it breaks a rule of its products. */
  settle = () => {
    finishTyping();
    const orderInfo = this.paramsToNext();
    if (!orderInfo.length) return;
    const objection = objectionTo(orderInfo, this.orderList!);
    if (objection) return notice.text(objection);
    const { id, grade, name, parentName, parentContact } = this.params;
    navigate('ConfirmOrderScreen', { id, grade, name, parentName, parentContact, orderInfo });
  };

  /** The chosen products in the order of the catalogue. */
  paramsToNext = (): OrderInfo[] =>
    this.selectionMap.flatMap((entry, at) =>
      entry.children.length
        ? [{ ...entry, children: entry.children.map((line) => ({ ...line })), prices: this.orderList![at].prices }]
        : [],
    );

  /** The price of an hour of a package. */
  getPkgUnitPrice = (at: number) => {
    const section = this.orderList?.[at];
    return section ? getPrice(hoursOfPackage(section), section.prices) : 0;
  };

  private setLines(at: number, children: SelectedLine[], isStamped = false) {
    const entry = this.selectionMap[at];
    const updateIndex = isStamped ? ++this.mapOperateIndex : entry.updateIndex;
    this.selectionMap[at] = recount({ ...entry, children, updateIndex }, this.orderList![at].prices);
    this.orderMapedChanged();
  }

  /** The panel has nothing to show. */
  private orderMapedChanged() {
    if (!this.totalOrderCount) this.orderListModalVisible = false;
  }
}
