import { TagsStore } from '../../../crm/TagsStore';
import { ParentApi, type TagKey } from '../../../services/parents/ParentApi';
import type { StudentTag } from '../../../services/students/StudentRecord';

export class ParentTagsStore extends TagsStore {
  protected getTags = () => ParentApi.getParentTags(this.id);
  protected saveTags = (removed: TagKey[], added: StudentTag[]) => ParentApi.editParentTags(this.id, removed, added);
  protected saveRemarkTags = (removed: string[], added: string[], tags: string[]) =>
    ParentApi.editRemarkTags(this.id, removed, added, tags);
}
