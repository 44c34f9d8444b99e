import { TagsStore } from '../../../crm/TagsStore';
import { unlessRefused } from '../../../services/http/refusal';
import type { TagKey } from '../../../services/parents/ParentApi';
import { MyStudentApi } from '../../../services/students/MyStudentApi';
import type { Tags } from '../../../services/students/StudentRecord';
import type { StudentTag } from '../../../services/students/StudentRecord';

const HIDDEN: Tags = { tags: [], remarkTags: [] };

export class StuTagsStore extends TagsStore {
  constructor(
    id: string,
    private readonly onSaved?: (tags: StudentTag[]) => void,
  ) {
    super(id);
  }

  /** The user has no right to see the tags. */
  get isHidden() {
    return this.data === HIDDEN;
  }

  protected getTags = () => unlessRefused(MyStudentApi.getStudentTags(this.id, 'refused'), HIDDEN);
  protected saveTags = async (removed: TagKey[], added: StudentTag[]) => {
    await MyStudentApi.editStuTags(this.id, removed, added);
    this.onSaved?.(this.stuTags);
  };
  protected saveRemarkTags = (removed: string[], added: string[], tags: string[]) =>
    MyStudentApi.editStuRemarkTags(this.id, removed, added, tags);
}
