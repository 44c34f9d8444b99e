import { StudentPickStore } from '../../../crm/students/StudentPickStore';
import { screenInFront } from '../../../navigation/NavigationService';
import { handBack } from '../../../navigation/sendAndClose';
import { pageOf } from '../../../services/http/pageReply';
import type { StudentRecord } from '../../../services/students/StudentRecord';
import { MyVisitApi } from '../../../services/visits/MyVisitApi';

export interface StudentPickerParams {
  parentId: string;
  /** Gets nothing when nobody was chosen. */
  callBack: (student?: StudentRecord) => void;
}

/** The children of one parent. */
export class StudentPickerStore extends StudentPickStore {
  protected readonly toast = '加载中...';
  private readonly screen = screenInFront();
  /** They all come in one reply. */
  protected readonly pageSize = Number.MAX_SAFE_INTEGER;

  constructor(private readonly opened: StudentPickerParams) {
    super();
  }

  protected readonly fetch = async ({ name }: { name: string }) =>
    pageOf({ data: (await MyVisitApi.getStuOfParent(this.opened.parentId, name)).data });

  protected request(): { name: string } {
    return { name: this.searchString };
  }

  /** If the list did not load, there was nobody to choose from: the form keeps what it has. */
  confirm = () => handBack(this.screen, () => this.isTotalKnown && this.opened.callBack(this.selected));
}
