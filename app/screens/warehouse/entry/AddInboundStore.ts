import type { FormValues } from '../../../forms/FormObject';
import { fenToYuan } from '../../../services/utils/money';
import { Drb } from '../api';
import { RecordListOperateType } from '../records';
import { MOST, PRICE, priceInFen, WHOLE } from './amounts';
import { bookingOnce, slipFacts } from './bookingOnce';
import { SlipStore } from './SlipStore';

const PATIENCE = 500;

export class AddInboundStore extends SlipStore {
  protected readonly booking = bookingOnce(RecordListOperateType.INBOUND, Drb.addInbound, Drb.inboundDetail, slipFacts);
  protected readonly detailRoute = 'InboundDetailScreen';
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
    const isTooLong = text.split('.').length > 1 && text.split('.')[1].length > 2;
    if (parseFloat(text) > MOST || isTooLong) this.form.enter('unitPrice', fenToYuan(priceInFen(text)));
  };

  protected correct() {
    this.correctPrice();
    const count = this.form.getFieldValue('count');
    if (count > MOST) this.form.enter('count', MOST);
  }

  protected faultOf({ count }: FormValues) {
    return Number(count) ? undefined : '入库数量不能为0';
  }

  protected entryOf(values: FormValues) {
    return this.slipOf(values, priceInFen(values.unitPrice));
  }
}
