import { action, observable } from 'mobx';
import { newestOnly } from '../../../services/newestOnly';
import { ParentApi } from '../../../services/parents/ParentApi';
import { OrderPermissionApi } from '../../../services/students/gradesAndRights';
import type { StudentRecord } from '../../../services/students/StudentRecord';
import { attempt } from '../../../ui/attempt';

/** A parent's children, and whether the user may create orders for them. */
export class ParentStudentsStore {
  /** Missing until it is loaded. */
  @observable.ref accessor data: StudentRecord[] | undefined;
  @observable accessor isPromissions = false;
  private readonly begin = newestOnly();

  constructor(private readonly id: string) {}

  fetchStudentList = () => {
    const isNewest = this.begin();
    return attempt('获取学员列表...', async () => {
      const [students, mayOrder] = await Promise.all([ParentApi.parentStudent(this.id), OrderPermissionApi.myOrderPermissionsAuth()]);
      if (isNewest()) this.setData(students, mayOrder);
    });
  };

  @action private setData(students: StudentRecord[], mayOrder: boolean) {
    this.data = students;
    this.isPromissions = mayOrder;
  }
}
