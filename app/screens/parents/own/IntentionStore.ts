import { FormObject } from '../../../forms/FormObject';
import type { FormPageStore } from '../../../forms/FormPage';
import { labelOf, type Option } from '../../../forms/options';
import { sendAndClose } from '../../../navigation/sendAndClose';
import { AddressBookApi } from '../../../services/contacts/AddressBookApi';
import { emitAppEvent } from '../../../services/notices/appEvents';
import { ParentApi } from '../../../services/parents/ParentApi';
import type { ConsultationIntention } from '../../../services/parents/ParentRecord';
import { repeatChanges } from '../../../services/utils/repeatChanges';
import { RecordStore } from '../../../ui/loading/RecordStore';
import { onlyChosen } from '../../../ui/paging';

/** The form with what a parent looks for. */
export class IntentionStore implements FormPageStore {
  readonly form = new FormObject();
  readonly subjectsData = new RecordStore('数据获取中...', () => AddressBookApi.getParentConst('subject'));

  constructor(
    private readonly id: string,
    /** The intention when the editor was opened. */
    private readonly before: ConsultationIntention = {},
  ) {}

  /** Saving replaces the whole intention, so the current one is read first: a colleague may have changed it since. */
  private replace = async () => {
    const { stuSchool, intentionGrade, intentionSubjects, coachingPurposes } = this.form.getChangedValues();
    const { consultationIntention: now } = (await ParentApi.parentDetail(this.id)).family;
    const merge = (key: 'intentionSubjects' | 'coachingPurposes', chosen?: Option[]) =>
      chosen ? repeatChanges(this.before[key] ?? [], chosen.map(labelOf), now?.[key] ?? []) : now?.[key];
    const intention = {
      stuSchool: stuSchool ?? now?.stuSchool,
      intentionGrade: intentionGrade?.[0] ?? now?.intentionGrade,
      intentionSubjects: merge('intentionSubjects', intentionSubjects),
      coachingPurposes: merge('coachingPurposes', coachingPurposes),
    };
    await ParentApi.updateConsultIntention(this.id, onlyChosen(intention));
  };

  submit = async () => {
    if (!(await this.form.validateFields())) return;
    await sendAndClose({ working: '修改中...', send: this.replace, done: '修改成功', tell: () => emitAppEvent('RefreshParent') });
  };
}
