import type { MyStuFilterParam, MyStuFilterParams } from '../../../crm/students/MyStuFilterParam';
import { myDuty } from '../../../services/students/gradesAndRights';
import { StuSignedType } from '../../../services/students/StudentRecord';
import { StudentFilterStore } from '../StudentFilterStore';

/** Students without a contract have no class group and no teachers, so only the first duties are offered. */
const DUTIES_BEFORE_SIGNING = 2;

export class MyStuFilterStore extends StudentFilterStore<MyStuFilterParam> {
  /** The options of "我的职责". */
  readonly myDutySelect;

  constructor({ type, callBack, ...filter }: MyStuFilterParams) {
    super(filter, callBack, { duties: [], grades: [] });
    const offered = type === StuSignedType.unContract ? myDuty.slice(0, DUTIES_BEFORE_SIGNING) : myDuty;
    this.myDutySelect = offered.map((duty) => ({ ...duty }));
  }
}
