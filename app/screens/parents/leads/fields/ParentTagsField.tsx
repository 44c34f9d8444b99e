import { navigate } from '../../../../navigation/NavigationService';
import type { TagSelectionMap } from '../../../../ui/filter/TagChoice';
import type { CustomField } from './CustomField';
import { PickedTags } from './PickedTags';

export function ParentTagsField({ value = {}, onChange }: CustomField<TagSelectionMap>) {
  const edit = () => navigate('CommonTagsScreen', { selectedTags: value, callBack: onChange });
  return <PickedTags title="家长标签" tags={Object.values(value).flat()} onEdit={edit} />;
}

ParentTagsField.custom = true;
