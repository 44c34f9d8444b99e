import { Input, required } from '../../../forms';
import { BaseScreen } from '../../../navigation/BaseScreen';
import { StepperItemView } from '../../../ui/rows/StepperItemView';
import { AddOutboundStore } from './AddOutboundStore';
import { goodsRow, priceRow, shownRow, slipEnd } from './rows';
import { SlipPage } from './SlipPage';

const countRules = [{ pattern: /^([1-9]\d*|0[1-9]+)$/, message: '请输入正确的物品数量' }, ...required('请输入物品数量')];

/** Goods that are handed out. */
export class AddOutboundScreen extends BaseScreen {
  store = new AddOutboundStore();
  now = new Date();

  renderRows = () => {
    const { batches, stockNumber, orgId, setPrice, setCount } = this.store;
    return (
      <>
        {goodsRow(this.store, '出库物品名称', '请选择出库物品名称', { orgId })}
        {shownRow('itemSortId', '出库物品分类', '默认显示物品所在分类')}
        <Input id="unit" label="出库物品单位" placeholder="默认显示物品单位" maxLength={10} />
        {priceRow(batches, { label: '出库物品单价', message: '请选择物品单价', onChange: setPrice })}
        {shownRow('stockNumber', '物品库存数量', '根据所选单价显示')}
        <StepperItemView
          id="count"
          label="出库物品数量"
          required
          showError
          min={1}
          max={stockNumber}
          disabled={stockNumber <= 0}
          initialValue={1}
          rules={countRules}
          onChange={setCount}
        />
        {shownRow('totalPrice', '出库物品总价', '请输入', true)}
        {slipEnd(this.store, {
          now: this.now,
          dateLabel: '物品出库日期',
          dateMessage: '请选择日期',
          personLabel: '领用人员',
          personMessage: '请选择领用人员',
        })}
      </>
    );
  };

  render() {
    return <SlipPage store={this.store} renderRows={this.renderRows} />;
  }
}
