import type { StuSignedType } from '../../services/students/StudentRecord';
import type { TagFilter } from '../../ui/filter/TagChoice';

/** What a list of the user's own students is filtered by. */
export interface MyStuFilterParam extends Partial<TagFilter> {
  /** Ids of `myDuty`. */
  duties?: number[];
  /** Ids of grades. */
  grades?: string[];
  /** When they signed, or finished. */
  startDate?: Date;
  endDate?: Date;
}

/** What `MyStuFilterScreen` is opened with. */
export interface MyStuFilterParams extends MyStuFilterParam {
  type: StuSignedType;
  callBack: (filter: MyStuFilterParam) => void;
}
