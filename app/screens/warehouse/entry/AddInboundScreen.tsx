import { Input, required } from '../../../forms';
import { BaseScreen } from '../../../navigation/BaseScreen';
import { StepperItemView } from '../../../ui/rows/StepperItemView';
import { AddInboundStore } from './AddInboundStore';
import { MOST, plainPrice, PRICE, WHOLE } from './amounts';
import { goodsRow, shownRow, slipEnd } from './rows';
import { SlipPage } from './SlipPage';

const priceRules = [{ pattern: PRICE, message: '请输入正确的物品单价' }, ...required('请输入物品单价')];
const countRules = [{ pattern: WHOLE, message: '请输入正确的物品数量' }, ...required('请输入物品数量')];

/** Goods that arrive. */
export class AddInboundScreen extends BaseScreen {
  store = new AddInboundStore();
  now = new Date();

  renderRows = () => (
    <>
      {goodsRow(this.store, '入库物品名称', '请选择入库物品名称')}
      {shownRow('itemSortId', '入库物品分类', '选择物品后自动显示')}
      {shownRow('unit', '入库物品单位', '选择物品后自动显示')}
      <Input
        id="unitPrice"
        label="入库物品单价"
        placeholder="请输入单价"
        required
        keyboardType="numeric"
        plain={plainPrice}
        rules={priceRules}
        onChange={this.store.setPrice}
      />
      <StepperItemView
        id="count"
        label="入库物品数量"
        required
        showError
        max={MOST}
        initialValue={0}
        rules={countRules}
        onChange={this.store.setCount}
      />
      {shownRow('totalPrice', '入库物品总价', '自动计算', true)}
      {slipEnd(this.store, {
        now: this.now,
        dateLabel: '物品入库日期',
        dateMessage: '请选择物品入库日期',
        personLabel: '入库员',
        personMessage: '请选择入库员',
      })}
    </>
  );

  render() {
    return <SlipPage store={this.store} renderRows={this.renderRows} />;
  }
}
