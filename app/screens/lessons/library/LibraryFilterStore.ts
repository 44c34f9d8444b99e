import dayjs from 'dayjs';
import { action, computed, observable } from 'mobx';
import type { FormObject, FormValues } from '../../../forms/FormObject';
import type { Option } from '../../../forms/options';
import { StorageHelper } from '../../../services/session/StorageHelper';
import { type Tenant, TenantEnv } from '../../../services/session/TenantEnv';
import { GradeApi } from '../../../services/students/gradesAndRights';
import { ModalAlert } from '../../../ui/dialogs/ModalAlert';
import { onlyChosen } from '../../../ui/paging';
import type { LibraryChoice } from './choice';

export interface LibraryFilterParams {
  filter: LibraryChoice;
  callBack: (filter: LibraryChoice) => void;
}

const first = (value: any): string | undefined => [value].flat()[0];

/** The form of a library's filter. What was chosen stays, also when the lists to choose from did not load. */
export class LibraryFilterStore {
  @observable.ref accessor initial: LibraryChoice;
  /** Counts how often the form was emptied. */
  @observable accessor round = 0;
  @observable.ref private accessor loadedGrades: string[] = [];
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

  @computed get grades() {
    const { grade } = this.initial;
    return grade && !this.loadedGrades.includes(grade) ? [grade, ...this.loadedGrades] : this.loadedGrades;
  }

  get year() {
    const { applyYear } = this.initial;
    return applyYear ? dayjs().year(applyYear).toDate() : undefined;
  }

  loadGrades = async () => {
    const grades = await GradeApi.getGradeList().catch(() => undefined);
    if (grades) this.setLists({ loadedGrades: grades.map(({ label }) => label) });
    return !!grades;
  };

  loadOrgs = async () => {
    const [tenants, tenantId] = await Promise.all([StorageHelper.get<Tenant[]>('tenants'), TenantEnv.getTenantId()]);
    const orgs = tenants?.find(({ id }) => id === tenantId)?.orgs ?? [];
    this.setLists({ orgs: orgs.map(({ id, name }) => ({ label: name, value: id })) });
  };

  @action private setLists(lists: object) {
    Object.assign(this, lists);
  }

  reset = () => ModalAlert({ title: this.question, onPress: this.clear });

  @action.bound private clear() {
    this.initial = {};
    this.round += 1;
  }

  confirm = () => {
    const { orgId, approvalStatus, applyDegree, applyYear, gradeId }: FormValues = this.form!.getFieldsValue();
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
