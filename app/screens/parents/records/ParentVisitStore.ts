import { action, observable } from 'mobx';
import { RecordFormChooser } from '../../../forms/RecordFormChooser';
import { newestOnly } from '../../../services/newestOnly';
import { ParentApi } from '../../../services/parents/ParentApi';
import type { ParentVisitRecord } from '../../../services/visits/VisitRecord';
import { attempt } from '../../../ui/attempt';

/** One visit or appointment, and the choice of a form for its consultation plan. */
export class ParentVisitStore {
  @observable.ref accessor data: Partial<ParentVisitRecord> = {};
  readonly planForms: RecordFormChooser;
  private readonly begin = newestOnly();

  constructor(private readonly id: string) {
    this.planForms = new RecordFormChooser({ name: '添加预约到访', routeId: 'MyCustomerConsultationPlan', recordId: id });
  }

  load = () => {
    const isNewest = this.begin();
    return attempt('数据加载中...', async () => {
      const data = await ParentApi.getParentVisAptDetails({ id: this.id });
      if (isNewest()) this.setData(data);
    });
  };

  @action private setData(data: ParentVisitRecord) {
    this.data = data;
  }
}
