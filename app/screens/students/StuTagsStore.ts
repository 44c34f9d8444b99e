import { TagsStore } from '../../crm/TagsStore';
import { MyStudentApi } from '../../services/crm/MyStudentApi';
import type { TagKey } from '../../services/crm/ParentApi';
import type { StudentTag } from '../../services/crm/StudentRecord';

export class StuTagsStore extends TagsStore {
  protected load = () => MyStudentApi.getStudentTags(this.id);
  protected saveTags = (removed: TagKey[], added: StudentTag[]) => MyStudentApi.editStuTags(this.id, removed, added);
  protected saveRemarkTags = (removed: string[], added: string[], tags: string[]) =>
    MyStudentApi.editStuRemarkTags(this.id, removed, added, tags);
}
