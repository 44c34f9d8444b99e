import { RecordFormChooser } from '../../../forms/RecordFormChooser';
import { navigate } from '../../../navigation/NavigationService';
import { FormDetailNavigateType } from '../../../services/approvals/AuditDetailInterFace';
import { emitAppEvent } from '../../../services/notices/appEvents';
import { type MaintainRecord, maintainTypes } from '../../../services/students/MaintainRecord';
import { MyStudentApi } from '../../../services/students/MyStudentApi';
import { RecordStore } from '../../../ui/loading/RecordStore';

/** One maintenance record, and the form that is attached to it or can be. */
export class MaintainRecordDetailStore extends RecordStore<MaintainRecord> {
  private readonly routeId?: string;
  private readonly forms: RecordFormChooser;

  constructor(private readonly record: Pick<MaintainRecord, 'id' | 'name'>) {
    super('', () => MyStudentApi.getMaintainRecordDetail(record.id));
    this.routeId = maintainTypes.find(({ name }) => name === record.name)?.routeId;
    this.forms = new RecordFormChooser(
      { parentId: 'MyStudent', callBack: () => emitAppEvent('MaintainRecordShouldRefresh') },
      this.routeId ? [this.routeId] : [],
    );
  }

  get mayAddForm() {
    return !!this.routeId && !!this.data?.canOperation;
  }

  addForm = () => void this.forms.addRecordHandle({ routeId: this.routeId, recordId: this.record.id });

  readForm = () =>
    navigate('AuditDetailScreen', {
      formId: this.data?.formInstId,
      type: FormDetailNavigateType.RECORD_READONLY,
      pageTitle: '维护记录',
    });
}
