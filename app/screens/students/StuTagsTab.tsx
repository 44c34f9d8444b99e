import { ScrollView } from 'react-native';
import { TagsCard } from '../../crm/TagsCard';
import { TagOwner } from '../../services/personKinds';
import type { StuTagsStore } from './StuTagsStore';
import { stuTabStyles } from './stuTabStyles';

export const StuTagsTab = ({ store }: { tabLabel: string; store: StuTagsStore }) => (
  <ScrollView contentContainerStyle={stuTabStyles.page}>
    <TagsCard store={store} whose="学员" tagType={TagOwner.student} />
  </ScrollView>
);
