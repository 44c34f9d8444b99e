import { ParentApi, type TagKey } from '../services/crm/ParentApi';
import type { StudentTag } from '../services/crm/StudentRecord';
import { TagsStore } from './TagsStore';

export class ParentTagsStore extends TagsStore {
  protected load = () => ParentApi.getParentTags(this.id);
  protected saveTags = (removed: TagKey[], added: StudentTag[]) => ParentApi.editParentTags(this.id, removed, added);
  protected saveRemarkTags = (removed: string[], added: string[], tags: string[]) =>
    ParentApi.editRemarkTags(this.id, removed, added, tags);
}
