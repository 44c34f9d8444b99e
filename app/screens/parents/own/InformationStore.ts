import { FormObject } from '../../../forms/FormObject';
import type { FormPageStore } from '../../../forms/FormPage';
import { sendAndClose } from '../../../navigation/sendAndClose';
import { AddressBookApi, type Constants, type Option } from '../../../services/contacts/AddressBookApi';
import { emitAppEvent } from '../../../services/notices/appEvents';
import { notice } from '../../../services/notices/notice';
import { ParentApi } from '../../../services/parents/ParentApi';
import type { ParentRecord } from '../../../services/parents/ParentRecord';
import { repeatChanges } from '../../../services/utils/repeatChanges';
import { RecordStore } from '../../../ui/loading/RecordStore';

export interface EditedParent {
  eduList: Option[];
  degreeList: Option[];
  family: ParentRecord;
}

const toOptions = (values: Constants['edu']): Option[] => values.map(({ value }) => ({ label: value, value }));

async function loadParent(id: string): Promise<EditedParent> {
  const [edu, degree, { family }] = await Promise.all([
    AddressBookApi.getConst('edu'),
    AddressBookApi.getConst('degree'),
    ParentApi.parentDetail(id),
  ]);
  return { eduList: toOptions(edu), degreeList: toOptions(degree), family };
}

/** The form with what the staff know of a parent. */
export class InformationStore extends RecordStore<EditedParent> implements FormPageStore {
  readonly form = new FormObject();

  constructor(private readonly id: string) {
    super('数据加载中', () => loadParent(id));
  }

  /** The numbers as they are now, with what the user has changed. They are numbered by their places. */
  private mergePhones(phones: NonNullable<ParentRecord['backPhones']>, now: ParentRecord) {
    const merged = repeatChanges(this.data!.family.backPhones ?? [], phones, now.backPhones ?? [], ({ phone }) => phone);
    return merged.map(({ phone }, index) => ({ name: `备用电话${index + 1}`, phone }));
  }

  /** Saving replaces the whole record, so the current one is read first: a colleague may have changed it since. */
  private replace = async () => {
    const { edu, degree, mark, backPhones, ...texts } = this.form.getChangedValues();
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
  };

  submit = async () => {
    const values = await this.form.validateFields();
    if (!values) return;
    if (!values.backPhones) return notice.text('请输入正确的手机号');
    await sendAndClose({ working: '提交中...', send: this.replace, done: '修改成功', tell: () => emitAppEvent('RefreshParent') });
  };
}
