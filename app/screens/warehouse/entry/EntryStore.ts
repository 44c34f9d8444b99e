import { FormObject, type FormValues } from '../../../forms/FormObject';
import type { FormPageStore } from '../../../forms/FormPage';
import { openAbove, screenInFront } from '../../../navigation/NavigationService';
import { sendAndClose } from '../../../navigation/sendAndClose';
import { isRefused } from '../../../services/http/refusal';
import { notice } from '../../../services/notices/notice';
import { TenantEnv } from '../../../services/session/TenantEnv';
import { operateNames, type PickedGoods, type RecordListOperateType } from '../records';

/** A slip or a check that somebody fills in. */
export abstract class EntryStore<Entry = any> implements FormPageStore {
  readonly form = new FormObject();
  protected goods: PickedGoods | undefined;

  protected abstract readonly operate: RecordListOperateType;
  protected abstract readonly book: (entry: Entry) => Promise<unknown>;

  protected abstract entryOf(values: FormValues): Entry;

  /** Called by the item's row, which itself stores the id and shows the name. */
  onGoodsPicked = (_id: string, _name: string, [goods]: unknown[]) => this.chooseGoods(goods as PickedGoods);

  protected chooseGoods(goods: PickedGoods) {
    this.goods = goods;
    this.form.setFieldsValue({ itemSortId: goods.sortName, unit: goods.unit });
  }

  /** Makes the corrections at once that otherwise follow a moment after typing, and returns what was corrected. */
  protected correct(): string | undefined {
    return undefined;
  }

  /** A fault that the rules of single fields cannot find. */
  protected faultOf(_values: FormValues): string | undefined {
    return undefined;
  }

  /** Called when the form cannot be sent yet, to tell the user more than the rows that are wrong. */
  protected onRefused() {}

  /** Brings what others may have changed to its state of today. */
  protected refresh(): Promise<unknown> {
    return Promise.resolve();
  }

  submit = async () => {
    const corrected = this.correct();
    if (corrected) return notice.text(`${corrected}，请核对后再提交`);
    const values = await this.form.validateFields();
    if (!values) return this.onRefused();
    const fault = this.faultOf(values);
    if (fault) return notice.fail(fault);
    const { id: itemId } = this.goods!;
    const screen = screenInFront();
    // Each campus has a warehouse of its own.
    const orgId = await TenantEnv.getOrgID();
    await sendAndClose({
      screen,
      working: '提交中...',
      once: {
        subject: `${operateNames[this.operate]} ${itemId} ${orgId}`,
        look: () => openAbove('ChangeRecordScreen', { itemId }),
      },
      send: async () => {
        try {
          await this.book(this.entryOf(values));
        } catch (error) {
          // After a refusal the user tries again with today's stock.
          if (isRefused(error)) await this.refresh();
          throw error;
        }
      },
    });
  };
}
