import { action, observable } from 'mobx';
import type { FormObject, FormValues } from '../../../forms/FormObject';
import { screenInFront } from '../../../navigation/NavigationService';
import { emitAppEvent } from '../../../services/appEvents';
import { AddressBookApi, type Constants, type Option } from '../../../services/contacts/AddressBookApi';
import { notice } from '../../../services/notice';
import { ParentApi } from '../../../services/parents/ParentApi';
import type { ParentRecord } from '../../../services/parents/ParentRecord';
import { repeatChanges } from '../../../services/utils/repeatChanges';
import { attempt } from '../../../ui/attempt';
import { showSuccess } from '../../../ui/loading';

const toOptions = (values: Constants['edu']): Option[] => values.map(({ value }) => ({ label: value, value }));

type BackupPhones = NonNullable<ParentRecord['backPhones']>;

/** What the staff know of a parent, to be changed. */
export class InformationStore {
  form: FormObject | null = null;
  /** Missing until it is loaded. */
  @observable.ref accessor family: ParentRecord | undefined;
  @observable.ref accessor eduList: Option[] = [];
  @observable.ref accessor degreeList: Option[] = [];

  constructor(private readonly id: string) {}

  onFormRef = (form: FormObject | null) => {
    this.form = form;
  };

  load = () =>
    attempt('数据加载中', async () => {
      const [edu, degree, { family }] = await Promise.all([
        AddressBookApi.getConst('edu'),
        AddressBookApi.getConst('degree'),
        ParentApi.parentDetail(this.id),
      ]);
      this.show(toOptions(edu), toOptions(degree), family);
    });

  @action private show(edu: Option[], degree: Option[], family: ParentRecord) {
    this.eduList = edu;
    this.degreeList = degree;
    this.family = family;
  }

  /** The numbers as they are now, with what the user has changed. They are numbered by their places. */
  private mergePhones(phones: BackupPhones, now: ParentRecord) {
    const merged = repeatChanges(this.family!.backPhones ?? [], phones, now.backPhones ?? [], ({ phone }) => phone);
    return merged.map(({ phone }, index) => ({ name: `备用电话${index + 1}`, phone }));
  }

  /** The record is replaced as a whole: what a colleague has corrected since it was read has to be in it. */
  private async replace({ edu, degree, mark, backPhones, ...texts }: FormValues) {
    const { family } = await ParentApi.parentDetail(this.id);
    const { name, backPhone, address, workName, position, note } = { ...family, ...texts };
    await ParentApi.modifyParentDetail(this.id, {
      name,
      backPhone,
      backPhones: backPhones ? this.mergePhones(backPhones, family) : family.backPhones,
      address,
      workName,
      position,
      edu: edu?.[0] ?? family.edu,
      degree: degree?.[0] ?? family.degree,
      note: mark ?? note,
    });
  }

  save = async () => {
    const screen = screenInFront();
    const values = await this.form!.validateFields();
    // The row that says so may lie out of sight, far above the button.
    if (!values) return notice.text(this.form!.firstError!);
    if (!values.backPhones) return notice.text('请输入正确的手机号');
    if (!(await attempt('提交中...', () => this.replace(this.form!.getChangedValues())))) return;
    await showSuccess('修改成功');
    emitAppEvent('RefreshParent');
    screen.goBack();
  };
}
