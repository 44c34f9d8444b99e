import { navigate } from '../../../../navigation/NavigationService';
import type { RemarkTag } from '../tags/AddTagsStore';
import type { CustomField } from './CustomField';
import { PickedTags } from './PickedTags';

export function ParentRemarkTagsField({ value = [], onChange }: CustomField<RemarkTag[]>) {
  const edit = () => navigate('AddTagsScreen', { addedTags: value.map(({ name }) => name), callBack: onChange });
  const tags = value.map(({ name, color }) => ({ name, color: '#D3F3FE', backgroundColor: color }));
  return <PickedTags title="家长备注标签" tags={tags} onEdit={edit} />;
}

ParentRemarkTagsField.custom = true;
