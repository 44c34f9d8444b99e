import type { FormValues } from '../../../forms/FormObject';
import { ToldAlready } from '../../../services/http/refusal';
import { notice } from '../../../services/notices/notice';
import { regSpaceWrap } from '../../../ui/texts/regSpaceWrap';
import { Drb } from '../api';
import { type CheckEntry, type PickedGoods, RecordListOperateType } from '../records';
import { EntryStore } from './EntryStore';
import { PriceBatches } from './PriceBatches';

export class AddInventoryStore extends EntryStore<CheckEntry> {
  protected readonly operate = RecordListOperateType.CHECK;
  readonly batches = new PriceBatches();

  /** A colleague may have booked something since the price was chosen. Then the user sees the new count before it is sent. */
  protected readonly book = async (entry: CheckEntry) => {
    const { isRead } = await this.batches.loadQuietly();
    if (!isRead) throw new ToldAlready();
    const count = this.batches.countAt(entry.unitPrice);
    if (count === entry.paperCount) return Drb.addInventory(entry);
    this.setPrice([entry.unitPrice]);
    notice.text(`账面数量已变为${count}，请核对后再提交`);
    throw new ToldAlready();
  };

  protected chooseGoods(goods: PickedGoods) {
    super.chooseGoods(goods);
    this.form.setFieldsValue({ unitPrice: undefined, paperCount: '', realCount: '', surplusCount: '', surplusPrice: '' });
    void this.batches.loadFor(goods.id);
  }

  /** A wheel hands out a list. */
  setPrice = ([price]: number[]) => {
    if (price === undefined) return;
    this.form.setFieldsValue({ paperCount: String(this.batches.countAt(price)) });
    const real: string = this.form.getFieldValue('realCount') ?? '';
    if (/^\d/.test(real)) this.showSurplus(real, price);
  };

  setRealCount = (real: string) => {
    const price: number | undefined = this.form.getFieldValue('unitPrice')?.[0];
    if (price !== undefined) this.showSurplus(real, price);
  };

  private showSurplus(real: string, price: number) {
    const isKnown = /^\d/.test(real);
    const surplus = parseFloat(real) - this.batches.countAt(price);
    this.form.setFieldsValue({
      surplusCount: isKnown ? String(surplus) : '0',
      surplusPrice: isKnown ? ((surplus * price) / 100).toFixed(2) : '0',
    });
  }

  protected onRefused() {
    notice.text('填写格式不对请重新输入！');
  }

  protected entryOf({ unitPrice: [unitPrice], paperCount, realCount, note }: FormValues): CheckEntry {
    const { id: itemId, sortId: itemSortId, unit } = this.goods!;
    const surplusCount = Number(realCount) - Number(paperCount);
    return {
      itemId,
      itemSortId,
      unit,
      unitPrice,
      paperCount: Number(paperCount),
      realCount: Number(realCount),
      surplusCount,
      surplusPrice: surplusCount * unitPrice,
      note: regSpaceWrap(note),
    };
  }
}
