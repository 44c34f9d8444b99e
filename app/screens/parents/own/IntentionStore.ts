import { action, observable } from 'mobx';
import type { FormObject } from '../../../forms/FormObject';
import { labelOf, type Option as Choice } from '../../../forms/options';
import { screenInFront } from '../../../navigation/NavigationService';
import { AddressBookApi, type Option } from '../../../services/contacts/AddressBookApi';
import { emitAppEvent } from '../../../services/appEvents';
import { ParentApi } from '../../../services/parents/ParentApi';
import { attempt, showSuccess } from '../../../ui/attempt';

const texts = (chosen: Choice[] = []) => chosen.map(labelOf);

/** What a parent looks for, to be changed. */
export class IntentionStore {
  form: FormObject | null = null;
  @observable.ref accessor subjectsData: Option[] = [];

  constructor(private readonly id: string) {}

  onFormRef = (form: FormObject | null) => {
    this.form = form;
  };

  @action.bound setSubjectsData(subjects: Option[]) {
    this.subjectsData = subjects;
  }

  load = () => attempt('数据获取中...', async () => this.setSubjectsData(await AddressBookApi.getParentConst('subject')));

  save = async () => {
    const screen = screenInFront();
    const values = await this.form!.validateFields();
    if (!values) return;
    const intention = {
      stuSchool: values.stuSchool,
      intentionGrade: values.intentionGrade?.[0],
      intentionSubjects: texts(values.intentionSubjects),
      coachingPurposes: texts(values.coachingPurposes),
    };
    if (!(await attempt('修改中...', () => ParentApi.updateConsultIntention(this.id, intention)))) return;
    await showSuccess('修改成功');
    emitAppEvent('RefreshParent');
    screen.goBack();
  };
}
