import { computed } from 'mobx';
import { MyStudentApi } from '../../../services/students/MyStudentApi';
import { RecordStore } from '../../../ui/loading/RecordStore';

/** Everybody who has a duty towards a student. Somebody with two duties counts twice. */
export class HelpStuGroupDetailStore {
  readonly dutyMember = new RecordStore('加载中...', () => MyStudentApi.getDutyMember(this.studentId));

  constructor(private readonly studentId: string) {}

  @computed get totalPerson() {
    const { familyOwner, studentOwner, groupOwner, teachers } = this.dutyMember.data ?? {};
    return [familyOwner, studentOwner, groupOwner, teachers].reduce((total, role) => total + (role?.users?.length ?? 0), 0);
  }
}
