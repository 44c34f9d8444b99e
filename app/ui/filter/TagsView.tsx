import { useLayoutEffect, useReducer, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { isSameId } from '../../services/utils/isSameId';
import { theme } from '../theme';
import { TagChip } from './TagChip';

type TagId = string | number;

export interface TagItem {
  id: TagId;
  name?: string;
  value?: string;
  /** `TagsView` writes this field, so each screen has to give it copies of its options. */
  checked?: boolean;
}

interface TagsViewProps<Tag extends TagItem> {
  tagTitle?: string;
  tagData: Tag[];
  initialValue?: TagId | TagId[] | null;
  multiple?: boolean;
  onChangeValue?: (chosen: Tag[], tapped: Tag['id']) => void;
  /** 'two' shows two wide tags in a row instead of three. */
  tagType?: string;
  /** Shows the name of the last chosen tag beside the title. */
  isExhibition?: boolean;
  last?: boolean;
}

const ALIGNMENT = ['flex-end', 'flex-start', 'center'] as const;

/** How a tag is aligned in its third of the row. */
export const flexStyle = (index: number) => ({ alignItems: ALIGNMENT[(index + 1) % 3] });

/** A group of options of a filter screen. */
export function TagsView<Tag extends TagItem>({
  tagTitle,
  tagData,
  initialValue,
  multiple,
  onChangeValue,
  tagType,
  isExhibition,
  last,
}: TagsViewProps<Tag>) {
  const [, redraw] = useReducer((count: number) => count + 1, 0);
  const [newest, setNewest] = useState<TagId>();
  const chosenIds = JSON.stringify([initialValue ?? []].flat());

  useLayoutEffect(() => {
    const ids: TagId[] = JSON.parse(chosenIds);
    for (const tag of tagData) tag.checked = ids.some((id) => isSameId(id, tag.id));
    redraw();
    // When the screen refuses a choice it passes a new array with the old values, and the marks are set again.
  }, [tagData, chosenIds, initialValue]);

  const tap = (tapped: Tag) => {
    setNewest(tapped.checked ? undefined : tapped.id);
    for (const tag of tagData) tag.checked = tag.id === tapped.id ? !tag.checked : multiple && tag.checked;
    redraw();
    onChangeValue?.(
      tagData.filter(({ checked }) => checked),
      tapped.id,
    );
  };

  const two = tagType === 'two';
  const shown = tagData.find(({ id, checked }) => checked && id === newest);
  return (
    <View style={[styles.group, last && styles.last]}>
      {(!!tagTitle || isExhibition) && (
        <View style={styles.head}>
          <Text style={styles.title}>{tagTitle}</Text>
          {isExhibition && <Text style={styles.shown}>{shown && (shown.name ?? shown.id)}</Text>}
        </View>
      )}
      <View style={[styles.tags, two && styles.spread]}>
        {tagData.map((tag, index) => (
          <View key={tag.id} style={two ? styles.half : [styles.third, flexStyle(index)]}>
            <TagChip
              title={tag.name ?? tag.value}
              data={tag}
              index={index}
              checked={!!tag.checked}
              style={!two && styles.chip}
              fontSize={13}
              backgroundColor="#f2f2f2"
              textColor="#9b9b9b"
              checkedBackgroundColor="#DBF2FF"
              checkedTextColor="#17aaFF"
              onPress={tap}
            />
          </View>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  group: {
    padding: theme.h_spacing_lg,
    paddingBottom: theme.v_spacing_sm,
    backgroundColor: theme.fill_base,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: theme.border_color_base,
  },
  last: { borderBottomWidth: 0 },
  head: { flexDirection: 'row', justifyContent: 'space-between', marginBottom: theme.v_spacing_lg },
  title: { fontSize: theme.font_size_subhead, color: theme.color_text_paragraph },
  shown: { fontSize: 13, color: '#FF8A00' },
  tags: { flexDirection: 'row', flexWrap: 'wrap' },
  spread: { justifyContent: 'space-between' },
  third: { width: '33.33%', marginBottom: theme.v_spacing_md },
  // A long name makes it wider, as far as its neighbours leave room.
  chip: { minWidth: '75%', maxWidth: '94%' },
  half: { width: '41.5%', marginBottom: theme.v_spacing_md },
});
