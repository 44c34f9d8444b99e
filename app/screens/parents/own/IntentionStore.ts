import { action, observable } from 'mobx';
import type { FormObject, FormValues } from '../../../forms/FormObject';
import { labelOf, type Option as Choice } from '../../../forms/options';
import { screenInFront } from '../../../navigation/NavigationService';
import { emitAppEvent } from '../../../services/appEvents';
import { AddressBookApi, type Option } from '../../../services/contacts/AddressBookApi';
import { ParentApi } from '../../../services/parents/ParentApi';
import type { ConsultationIntention } from '../../../services/parents/ParentRecord';
import { repeatChanges } from '../../../services/utils/repeatChanges';
import { attempt } from '../../../ui/attempt';
import { showSuccess } from '../../../ui/loading';

/** What a parent looks for, to be changed. */
export class IntentionStore {
  form: FormObject | null = null;
  @observable.ref accessor subjectsData: Option[] = [];

  constructor(
    private readonly id: string,
    /** The intention when the editor was opened. */
    private readonly before: ConsultationIntention = {},
  ) {}

  onFormRef = (form: FormObject | null) => {
    this.form = form;
  };

  @action.bound setSubjectsData(subjects: Option[]) {
    this.subjectsData = subjects;
  }

  load = () => attempt('数据获取中...', async () => this.setSubjectsData(await AddressBookApi.getParentConst('subject')));

  /** The intention is replaced as a whole: what a colleague has changed since it was read has to be in it. */
  private async replace({ stuSchool, intentionGrade, intentionSubjects, coachingPurposes }: FormValues) {
    const { consultationIntention: now } = (await ParentApi.parentDetail(this.id)).family;
    const merge = (key: 'intentionSubjects' | 'coachingPurposes', chosen?: Choice[]) =>
      chosen ? repeatChanges(this.before[key] ?? [], chosen.map(labelOf), now?.[key] ?? []) : now?.[key];
    await ParentApi.updateConsultIntention(this.id, {
      stuSchool: stuSchool ?? now?.stuSchool,
      intentionGrade: intentionGrade?.[0] ?? now?.intentionGrade,
      intentionSubjects: merge('intentionSubjects', intentionSubjects),
      coachingPurposes: merge('coachingPurposes', coachingPurposes),
    });
  }

  save = async () => {
    const screen = screenInFront();
    if (!(await this.form!.validateFields())) return;
    if (!(await attempt('修改中...', () => this.replace(this.form!.getChangedValues())))) return;
    await showSuccess('修改成功');
    emitAppEvent('RefreshParent');
    screen.goBack();
  };
}
