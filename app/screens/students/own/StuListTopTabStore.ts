import { OwnStudentsTabsStore } from '../../../crm/students/OwnStudentsStore';
import { StuSignedType } from '../../../services/students/StudentRecord';
import { MyStuListStore } from './MyStuListStore';

/** The students whom the user looks after or teaches; it opens on those who have signed. */
export class StuListTopTabStore extends OwnStudentsTabsStore<MyStuListStore> {
  constructor() {
    super(
      [StuSignedType.unContract, StuSignedType.contract, StuSignedType.graduate].map((type) => new MyStuListStore(type)),
      1,
    );
  }
}
