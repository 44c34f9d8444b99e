import type { StudentRecord } from '../../../services/students/StudentRecord';
import { MyVisitApi } from '../../../services/visits/MyVisitApi';
import { SearchPickerStore } from './SearchPickerStore';

export interface StudentPickerParams {
  parentId: string;
  /** Gets nothing when nobody was chosen. */
  callBack: (student?: StudentRecord) => void;
}

export class StudentPickerStore extends SearchPickerStore<StudentRecord> {
  constructor(private readonly params: StudentPickerParams) {
    super();
  }

  protected find = async (text: string) => {
    this.choose();
    return (await MyVisitApi.getStuOfParent(this.params.parentId, text)).data;
  };

  confirm = () => this.handBack(() => this.params.callBack(this.selected));
}
