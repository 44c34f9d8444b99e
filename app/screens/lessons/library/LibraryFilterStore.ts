import dayjs from 'dayjs';
import { action, observable } from 'mobx';
import type { FormObject, FormValues } from '../../../forms/FormObject';
import type { Option } from '../../../forms/options';
import { StorageHelper } from '../../../services/session/StorageHelper';
import { type Tenant, TenantEnv } from '../../../services/session/TenantEnv';
import { GradeApi } from '../../../services/students/gradesAndRights';
import { ModalAlert } from '../../../ui/dialogs/ModalAlert';
import { RecordStore } from '../../../ui/loading/RecordStore';
import { onlyChosen } from '../../../ui/paging';
import type { LibraryChoice } from './choice';

export interface LibraryFilterParams {
  filter: LibraryChoice;
  callBack: (filter: LibraryChoice) => void;
}

const first = (value: any): string | undefined => [value].flat()[0];

/** The form of a library's filter. */
export class LibraryFilterStore {
  @observable.ref accessor initial: LibraryChoice;
  /** Counts how often the form was emptied. */
  @observable accessor round = 0;
  readonly grades = new RecordStore('加载中...', async () => (await GradeApi.getGradeList()).map(({ label }) => label));
  @observable.ref accessor orgs: Option[] = [];
  private form: FormObject | null = null;

  constructor(
    { filter }: LibraryFilterParams,
    private readonly callBack: LibraryFilterParams['callBack'],
    private readonly question: string,
  ) {
    this.initial = filter;
  }

  setForm = (form: FormObject | null) => {
    this.form = form;
  };

  get year() {
    const { applyYear } = this.initial;
    return applyYear ? dayjs().year(applyYear).toDate() : undefined;
  }

  loadOrgs = async () => {
    const [tenants, tenantId] = await Promise.all([StorageHelper.get<Tenant[]>('tenants'), TenantEnv.getTenantId()]);
    const orgs = tenants?.find(({ id }) => id === tenantId)?.orgs ?? [];
    this.setOrgs(orgs.map(({ id, name }) => ({ label: name, value: id })));
  };

  @action private setOrgs(orgs: Option[]) {
    this.orgs = orgs;
  }

  reset = () => ModalAlert({ title: this.question, onPress: this.clear });

  @action.bound private clear() {
    this.initial = {};
    this.round += 1;
  }

  /** Before the form is there, nothing changes. */
  confirm = () => {
    if (!this.form) return true;
    const { orgId, approvalStatus, applyDegree, applyYear, gradeId }: FormValues = this.form.getFieldsValue();
    this.callBack(
      onlyChosen({
        orgs: orgId,
        approvalStatus: first(approvalStatus),
        applyDegree: first(applyDegree),
        applyYear: applyYear ? dayjs(applyYear).year() : undefined,
        grade: first(gradeId),
      }),
    );
    return true;
  };
}
