import { action, observable } from 'mobx';
import { screenInFront } from '../../../navigation/NavigationService';
import { attempt } from '../../../ui/attempt';
import { showSuccess } from '../../../ui/loading';
import { PanelApi, type PanelInstance } from './api';

/** The charts of one report, in the order that the user gives them. */
export class ReportSortStore {
  /** As they were loaded: dragging does not change it. */
  @observable.ref accessor listData: PanelInstance[] = [];
  currentOrders: Omit<PanelInstance, 'name'>[] = [];

  constructor(private readonly controlId: string) {}

  controlDataFetch = () =>
    attempt('数据加载中...', async () => {
      const { panelInstDtos } = await PanelApi.getExampleList(this.controlId);
      this.setListData(panelInstDtos);
    });

  @action private setListData(instances: PanelInstance[]) {
    this.listData = instances;
  }

  currentOrder = (rows: PanelInstance[]) => {
    this.currentOrders = rows.map(({ instId, order }) => ({ instId, order }));
  };

  submitControlData = async () => {
    const { goBack } = screenInFront();
    const placeOf = (wanted: string) => this.currentOrders.findIndex(({ instId }) => instId === wanted);
    const panelInstOrderForms = this.listData.map(({ instId, order }) => ({
      instId,
      order: this.currentOrders.length ? placeOf(instId) : order,
    }));
    let reply: unknown;
    const isSent = await attempt('保存中...', async () => {
      reply = await PanelApi.setExampleList({ controlPanelId: this.controlId, panelInstOrderForms });
    });
    // The platform answers with a text only if it did not save the order.
    if (!isSent || Object.keys(reply ?? {}).length) return;
    void showSuccess('修改成功', 1);
    goBack();
  };
}
