import { observer } from 'mobx-react';
import type { ReactNode } from 'react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { navigate } from '../navigation/NavigationService';
import type { TagOwner } from '../services/contacts/personKinds';
import type { StudentTag } from '../services/students/StudentRecord';
import { TagChip } from '../ui/filter/TagChip';
import { tagColors } from '../ui/filter/tagColors';
import { Icon } from '../ui/icons';
import { theme } from '../ui/theme';
import { Loaded } from '../ui/views/Loaded';
import { RecordCard } from './CardPage';
import type { TagsStore } from './TagsStore';

interface TagsProps {
  title: string;
  /** The text shown when there are no tags. */
  nothing: string;
  children: ReactNode[];
  onAdd?: () => void;
}

const Tags = ({ title, nothing, children, onAdd }: TagsProps) => (
  <View style={styles.kind}>
    <Text style={styles.title}>{title}</Text>
    <View style={styles.tags}>
      {children.length ? children : <Text style={styles.nothing}>{nothing}</Text>}
      {onAdd && (
        <TouchableOpacity accessibilityRole="button" accessibilityLabel={`编辑${title}`} hitSlop={10} onPress={onAdd}>
          <Icon name="jia" size={20} color="#BFBFBF" />
        </TouchableOpacity>
      )}
    </View>
  </View>
);

interface TagsCardProps {
  store: TagsStore;
  /** The word before "标签" in the title: whose tags these are. */
  whose: string;
  /** Whether the picker offers the tag groups of parents (the default) or of students. */
  tagType?: TagOwner;
  disableEdit?: boolean;
  /** Loads the tags whenever the user turns to the page, instead of only when they are missing. */
  loadsOnTurn?: boolean;
}

/** The tags from the institution's groups, and the free ones below them. */
export const TagsCard = observer(({ store, whose, tagType, disableEdit, loadsOnTurn }: TagsCardProps) => {
  const { data, stuTags, remarkTags, load } = store;
  const onAddPress = () => {
    store.startPicking();
    navigate('CommonTagsScreen', {
      selectedTags: stuTags,
      tagType,
      callBack: (picked: Record<string, StudentTag[]>) => void store.editStuTags(Object.values(picked).flat()),
    });
  };
  const onAddRemarkPress = () => {
    store.startPicking();
    navigate('AddTagsScreen', {
      addedTags: remarkTags,
      callBack: (picked: { name: string }[]) => void store.editRemarkTags(picked.map(({ name }) => name)),
    });
  };
  const edit = (open: () => void) => (disableEdit ? undefined : open);
  return (
    <RecordCard>
      <Loaded data={data} load={load} loadsOnTurn={loadsOnTurn} inCard>
        {() => (
          <>
            <Tags title={`${whose}标签`} nothing={disableEdit ? '暂无标签' : '请添加标签'} onAdd={edit(onAddPress)}>
              {stuTags.map((tag) => {
                const { color, backgroundColor } = tagColors(tag.style);
                return (
                  <TagChip
                    key={tag.id}
                    title={tag.name}
                    fontSize={10}
                    textColor={color}
                    backgroundColor={backgroundColor}
                    style={styles.tag}
                  />
                );
              })}
            </Tags>
            <View style={styles.divider} />
            <Tags title={`${whose}备注标签`} nothing={disableEdit ? '暂无备注标签' : '请添加备注标签'} onAdd={edit(onAddRemarkPress)}>
              {remarkTags.map((tag, index) => (
                <TagChip
                  key={index}
                  title={tag}
                  fontSize={10}
                  textColor="#17AAFF"
                  backgroundColor="#fff"
                  style={[styles.tag, styles.remark]}
                />
              ))}
            </Tags>
          </>
        )}
      </Loaded>
    </RecordCard>
  );
});

const styles = StyleSheet.create({
  kind: { gap: 12, padding: theme.h_spacing_lg },
  title: { fontSize: 15, color: theme.color_text_base },
  tags: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 10 },
  tag: { height: 20, maxWidth: '100%' },
  remark: { borderWidth: 1, borderColor: '#17AAFF' },
  nothing: { fontSize: 13, color: theme.color_text_placeholder },
  divider: { height: 1, backgroundColor: theme.border_color_thin },
});
