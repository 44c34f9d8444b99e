import { observer } from 'mobx-react';
import { StyleSheet, View } from 'react-native';
import { BaseScreen } from '../../../navigation/BaseScreen';
import { TagChip } from '../../../ui/filter/TagChip';
import { LibraryKind } from '../handouts/api';
import type { HandoutTarget } from '../handouts/lectureFiles';
import { type LibraryListStore, LibraryStore } from './LibraryListStore';
import { LibraryTabs } from './LibraryTabs';

const sorts = ['最新', '浏览', '下载量'];

const SortTags = observer(({ store }: { store: LibraryListStore }) => (
  <View style={styles.tags}>
    {sorts.map((title, index) => (
      <TagChip
        key={title}
        title={title}
        checked={store.checkedIndex === index}
        fixedWidth={72}
        textColor={BLUE}
        backgroundColor="#ffffff"
        checkedTextColor="#ffffff"
        checkedBackgroundColor={BLUE}
        style={styles.tag}
        onPress={() => store.tagPress(index)}
      />
    ))}
  </View>
));

const renderTags = (store: LibraryListStore) => <SortTags store={store} />;

/** The teaching library of the institution. Opened for a lesson, it links a handout to it. */
export class LibraryScreen extends BaseScreen<HandoutTarget> {
  store = new LibraryStore();

  render() {
    return (
      <LibraryTabs
        store={this.store}
        kind={LibraryKind.library}
        target={this.params}
        colon=":  "
        titleIcon="studentAvatar"
        renderHead={renderTags}
      />
    );
  }
}

const BLUE = '#45B6F8';

const styles = StyleSheet.create({
  tags: { flexDirection: 'row', justifyContent: 'center', gap: 16, paddingVertical: 12 },
  tag: { borderWidth: 1, borderColor: BLUE },
});
