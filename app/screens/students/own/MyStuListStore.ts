import { action, observable } from 'mobx';
import { OwnStudentsStore } from '../../../crm/students/OwnStudentsStore';
import { navigate } from '../../../navigation/NavigationService';
import { extra } from '../../../services/http/refusal';
import { OrderPermissionApi } from '../../../services/students/gradesAndRights';
import { MyStudentApi, type MyStudentFilter } from '../../../services/students/MyStudentApi';
import { type StudentRecord, type StudentTag, StuSignedType } from '../../../services/students/StudentRecord';

/** The user's own students of one signed state. People who may create orders can begin one from here. */
export class MyStuListStore extends OwnStudentsStore {
  /** The user may create orders. */
  @observable accessor isPromissions = false;
  /** Nobody could tell. */
  private isRightUnknown = false;

  get isUnsigned() {
    return this.stuSignedType === StuSignedType.unContract;
  }

  protected readonly fetch = async (filter: MyStudentFilter, page: number, size: number) => {
    const [students, mayOrder] = await Promise.all([
      MyStudentApi.getStuList(filter, page, size),
      page === 1 ? this.askForRight() : this.isPromissions,
    ]);
    this.setPromissions(mayOrder);
    return students;
  };

  private async askForRight() {
    const answer = await extra(OrderPermissionApi.myOrderPermissionsAuth(), undefined);
    this.isRightUnknown = answer === undefined;
    return answer ?? this.isPromissions;
  }

  /** For users who return to the list: one lost answer must not keep them from creating orders. */
  loadMissingRight = () => (this.isRightUnknown ? this.renewQuietly() : undefined);

  openDetail = ({ id: stuId }: StudentRecord) => {
    const { stuSignedType, isUnsigned } = this;
    const refreshTags = (tags: StudentTag[]) => this.refreshTags(stuId, tags);
    navigate('StuDetailScreen', { stuId, stuSignedType, isUnsigned, refreshTags });
  };

  openOrders = ({ name, id }: StudentRecord) => navigate('StuOrderListScreen', { name, id, isNotSigned: this.isUnsigned });

  @action private setPromissions(mayOrder: boolean) {
    this.isPromissions = !!mayOrder;
  }

  /** The tags were edited in the detail. */
  private refreshTags(studentId: string, tags: StudentTag[]) {
    this.setPageData(this.pageData.map((student) => (student.id === studentId ? { ...student, tags } : student)));
  }
}
