import { RecordFormChooser } from '../../../forms/RecordFormChooser';
import { emitAppEvent } from '../../../services/notices/appEvents';
import { ParentApi } from '../../../services/parents/ParentApi';
import type { ParentVisitRecord } from '../../../services/visits/VisitRecord';
import { RecordStore } from '../../../ui/loading/RecordStore';

/** One visit or appointment, and the choice of a form for its consultation plan. */
export class ParentVisitStore extends RecordStore<ParentVisitRecord> {
  readonly planForms: RecordFormChooser;

  constructor(id: string) {
    super('数据加载中...', () =>
      ParentApi.getParentVisAptDetails({ id }).catch((error) => {
        // A colleague may have deleted it: then the lists below must not offer it any more.
        emitAppEvent('ParentVisitNoti');
        throw error;
      }),
    );
    this.planForms = new RecordFormChooser({ routeId: 'MyCustomerConsultationPlan', recordId: id });
  }
}
