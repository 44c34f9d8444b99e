import { TagsStore } from '../../../crm/TagsStore';
import type { TagKey } from '../../../services/parents/ParentApi';
import { MyStudentApi } from '../../../services/students/MyStudentApi';
import type { StudentTag } from '../../../services/students/StudentRecord';

export class StuTagsStore extends TagsStore {
  constructor(
    id: string,
    private readonly onSaved?: (tags: StudentTag[]) => void,
  ) {
    super(id);
  }

  protected getTags = () => MyStudentApi.getStudentTags(this.id);
  protected saveTags = async (removed: TagKey[], added: StudentTag[]) => {
    await MyStudentApi.editStuTags(this.id, removed, added);
    this.onSaved?.(this.stuTags);
  };
  protected saveRemarkTags = (removed: string[], added: string[], tags: string[]) =>
    MyStudentApi.editStuRemarkTags(this.id, removed, added, tags);
}
