import { sendAndClose } from '../../../navigation/sendAndClose';
import { ToldAlready } from '../../../services/http/refusal';
import { showSuccess } from '../../../ui/loading/loading';
import { RecordStore } from '../../../ui/loading/RecordStore';
import { PanelApi, type PanelInstance } from './api';

/** The charts of one report, in the order that the user gives them. Dragging does not change those that were loaded. */
export class ReportSortStore extends RecordStore<PanelInstance[]> {
  currentOrders: Omit<PanelInstance, 'name'>[] = [];

  constructor(private readonly controlId: string) {
    super('数据加载中...', async () => (await PanelApi.getExampleList(controlId)).panelInstDtos ?? []);
  }

  get listData() {
    return this.data;
  }

  controlDataFetch = this.load;

  currentOrder = (rows: PanelInstance[]) => {
    this.currentOrders = rows.map(({ instId, order }) => ({ instId, order }));
  };

  submitControlData = async () => {
    const rows = this.listData!;
    const placeOf = (wanted: string) => this.currentOrders.findIndex(({ instId }) => instId === wanted);
    // The platform leaves out an order of 0.
    const panelInstOrderForms = rows.map(({ instId, order = 0 }) => ({
      instId,
      order: this.currentOrders.length ? placeOf(instId) : order,
    }));
    await sendAndClose({
      working: '保存中...',
      send: async () => {
        const reply: unknown = await PanelApi.setExampleList({ controlPanelId: this.controlId, panelInstOrderForms });
        // The platform answers with a text only if it did not save the order.
        if (Object.keys(reply ?? {}).length) throw new ToldAlready();
      },
      tell: (isDone) => isDone && void showSuccess('修改成功', 1),
    });
  };
}
