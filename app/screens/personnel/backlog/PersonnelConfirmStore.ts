import dayjs from 'dayjs';
import { computed } from 'mobx';
import { FormObject } from '../../../forms/FormObject';
import type { FormPageStore } from '../../../forms/FormPage';
import type { EntryValue } from '../../../forms/suites/Entry';
import type { ResignationValue } from '../../../forms/suites/Resignation';
import { ComponentName } from '../../../forms/template/ComponentName';
import { sendAndClose } from '../../../navigation/sendAndClose';
import { PersonnelApi } from '../../../services/personnel/PersonnelApi';
import { PersonnelStatus } from '../../../services/personnel/PersonnelStatus';
import { JSONParse } from '../../../services/utils';
import { RecordStore } from '../../../ui/loading/RecordStore';
import type { BacklogParams } from './PersonnelBacklogListScreen';

type Applicant = { applicant: EntryValue['applicant'] | EntryValue['applicant'][number] };
type FilledForm = Partial<Omit<EntryValue & ResignationValue, 'applicant'> & Applicant>;

export type Shown = FilledForm & { name?: string };

/** The day that somebody has begun or left. */
export class PersonnelConfirmStore implements FormPageStore {
  readonly form = new FormObject();
  private readonly record = new RecordStore('数据获取中...', async (): Promise<Shown> => {
    const { body } = await PersonnelApi.getBacklogDetail(this.params.id);
    const components: { componentName: string; value: FilledForm }[] = JSONParse(body, []);
    const suite = this.isEntry ? ComponentName.ENTRY : ComponentName.RESIGNATION;
    const value = components.find(({ componentName }) => componentName === suite)?.value;
    return value ? { ...value, name: [value.applicant].flat()[0]?.name } : {};
  });
  getDetail = this.record.load;

  constructor(private readonly params: BacklogParams) {}

  get isEntry() {
    return this.params.type === PersonnelStatus.induction;
  }

  /** "入" or "离", before "职". */
  get word() {
    return this.isEntry ? '入' : '离';
  }

  /** What the platform knows of the entry or departure. Missing until it has loaded. */
  get initialData() {
    return this.record.data;
  }

  /** The expected day, or today when that is still to come. */
  @computed get initialDate() {
    const { entryDate, scheduledResignationDate } = this.initialData ?? {};
    const expected = this.isEntry ? entryDate : scheduledResignationDate;
    if (!expected) return undefined;
    return dayjs(expected).isAfter(dayjs()) ? dayjs().toISOString() : expected;
  }

  submit = async () => {
    const values = await this.form.validateFields();
    if (!values) return;
    const body = { id: this.params.id, date: dayjs(values.date).toISOString() };
    await sendAndClose({
      working: '提交中...',
      send: () =>
        this.isEntry ? PersonnelApi.confirmInduction(body) : PersonnelApi.confirmDeparture({ ...body, resignation: values.resignation }),
      done: `${this.word}职成功`,
    });
  };
}
