import { action, computed, observable } from 'mobx';
import { MyStudentApi } from '../../../services/students/MyStudentApi';
import type { DutyTeam } from '../../../services/students/StudentRecord';
import { attempt } from '../../../ui/attempt';

/** Everybody who has a duty towards a student. Whoever has two counts twice. */
export class HelpStuGroupDetailStore {
  /** Missing until it is loaded. */
  @observable.ref accessor dutyMember: DutyTeam | undefined;

  constructor(private readonly studentId: string) {}

  @computed get totalPerson() {
    const { familyOwner, studentOwner, groupOwner, teachers } = this.dutyMember ?? {};
    return [familyOwner, studentOwner, groupOwner, teachers].reduce((total, role) => total + (role?.users?.length ?? 0), 0);
  }

  load = () => attempt('加载中...', async () => this.setDutyMember(await MyStudentApi.getDutyMember(this.studentId)));

  @action private setDutyMember(dutyMember: DutyTeam) {
    this.dutyMember = dutyMember;
  }
}
