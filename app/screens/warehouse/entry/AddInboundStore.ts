import type { FormValues } from '../../../forms/FormObject';
import { fenToYuan } from '../../../services/utils/money';
import { Drb } from '../api';
import { RecordListOperateType } from '../records';
import { MOST, PRICE, priceInFen, WHOLE } from './amounts';
import { SlipStore } from './SlipStore';

const PATIENCE = 500;

export class AddInboundStore extends SlipStore {
  protected readonly operate = RecordListOperateType.INBOUND;
  protected readonly book = Drb.addInbound;
  private correction?: ReturnType<typeof setTimeout>;

  /** The sum follows at once, but the typed text is only corrected when the user has stopped typing. */
  setPrice = (text: string) => {
    this.showTotal(text, this.form.getFieldValue('count'));
    clearTimeout(this.correction);
    this.correction = setTimeout(this.correctPrice, PATIENCE);
  };

  setCount = (count: number | string) => this.showTotal(this.form.getFieldValue('unitPrice'), count);

  private showTotal(price = '', count: number | string) {
    const isKnown = PRICE.test(price) && WHOLE.test(String(count));
    this.form.setFieldsValue({ totalPrice: isKnown ? fenToYuan(priceInFen(price) * Math.min(Number(count), MOST)) : '0' });
  }

  private correctPrice = () => {
    const text: string = this.form.getFieldValue('unitPrice') ?? '';
    const typed = parseFloat(text);
    const isTooLong = text.split('.').length > 1 && text.split('.')[1].length > 2;
    // What is no price is left to the row's rules, and after the form was left there is none.
    if (!(typed >= 0) || (typed <= MOST && !isTooLong)) return undefined;
    const price = fenToYuan(priceInFen(text));
    this.form.enter('unitPrice', price);
    return `入库物品单价已改为${price}`;
  };

  protected correct() {
    const corrected = this.correctPrice();
    if (!(this.form.getFieldValue('count') > MOST)) return corrected;
    this.form.enter('count', MOST);
    return `入库物品数量已改为${MOST}`;
  }

  protected faultOf({ count }: FormValues) {
    return Number(count) ? undefined : '入库数量不能为0';
  }

  protected entryOf(values: FormValues) {
    return this.slipOf(values, priceInFen(values.unitPrice));
  }
}
