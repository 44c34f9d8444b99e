import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { OnPageView } from '../ui/tabs/OnPageView';
import { theme } from '../ui/theme';
import type { ParentTab } from './ParentTab';
import { ParentTagsStore } from './ParentTagsStore';
import { TagsCard } from './TagsCard';

export function ParentTagsTabView({ id, disableEdit }: ParentTab) {
  const [store] = useState(() => new ParentTagsStore(id));
  return (
    <ScrollView contentContainerStyle={styles.page}>
      <OnPageView run={store.fetchTags} />
      <TagsCard store={store} whose="家长" disableEdit={disableEdit} />
    </ScrollView>
  );
}

const styles = StyleSheet.create({ page: { padding: theme.h_spacing_lg } });
