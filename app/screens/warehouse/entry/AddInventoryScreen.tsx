import { observer } from 'mobx-react';
import { FormPage, Input, required } from '../../../forms';
import { BaseScreen } from '../../../navigation/BaseScreen';
import { AddInventoryStore } from './AddInventoryStore';
import { WHOLE } from './amounts';
import { goodsRow, noteRow, priceRow, shownRow } from './rows';

const realRules = [{ pattern: WHOLE, message: '请输入正确的实有数量' }, ...required('请输入实有数量')];

/** A stock check: the counted pieces against those in the books. */
@observer
export class AddInventoryScreen extends BaseScreen {
  store = new AddInventoryStore();

  render() {
    const { store } = this;
    return (
      <FormPage store={store}>
        {goodsRow(store, '物品名称', '请选择入库物品名称')}
        {shownRow('itemSortId', '物品所属分类', '选择物品后自动显示')}
        {shownRow('unit', '物品单位', '选择物品后自动显示')}
        {priceRow(store.batches, { label: '盘点物品单价', message: '盘点物品单价为必选项', onChange: store.setPrice })}
        {shownRow('paperCount', '账面数量', '选择单价后自动显示')}
        <Input
          id="realCount"
          label="实有数量"
          placeholder="请输入"
          required
          keyboardType="numeric"
          maxLength={10}
          rules={realRules}
          onChange={store.setRealCount}
        />
        {shownRow('surplusCount', '盈亏数量', '输入实有数量后自动计算')}
        {shownRow('surplusPrice', '盈亏金额', '输入实有数量后自动计算')}
        {noteRow(6)}
      </FormPage>
    );
  }
}
