import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { theme } from '../theme';
import { SvgView } from '../views/SvgView';
import { TagChip } from './TagChip';
import type { PickedTagGroup } from './TagChoice';
import { tagColors } from './tagColors';
import { flexStyle } from './TagsView';

/** The number of tags that a folded group shows. */
const FOLDED = 3;

interface GroupTagsViewProps {
  groupTagsTitle: string;
  tagsData: PickedTagGroup[];
  /** Whether each group is unfolded. */
  foldStatus: boolean[];
  tagItemPressed: (groupIndex: number, tagIndex: number) => void;
  headerFoldButtonClicked: (groupIndex: number) => void;
  /** Grey bands above and below. */
  topDividing?: boolean;
  bottomDividing?: boolean;
}

/** Tag groups to pick from. */
export function GroupTagsView({ groupTagsTitle, tagsData, topDividing, bottomDividing, ...group }: GroupTagsViewProps) {
  return (
    <View>
      {topDividing && <View style={styles.band} />}
      <Text style={styles.title}>{groupTagsTitle}</Text>
      {tagsData.map((data, index) => (
        <Group key={data.id} {...group} data={data} index={index} />
      ))}
      {bottomDividing && <View style={styles.band} />}
    </View>
  );
}

interface GroupProps extends Pick<GroupTagsViewProps, 'foldStatus' | 'tagItemPressed' | 'headerFoldButtonClicked'> {
  data: PickedTagGroup;
  index: number;
}

function Group({ data: { name, style, tags }, index, foldStatus, tagItemPressed, headerFoldButtonClicked }: GroupProps) {
  const { color, backgroundColor } = tagColors(style);
  const isOpen = foldStatus[index];
  return (
    <View style={styles.group}>
      <View style={styles.head}>
        <View style={[styles.dot, { backgroundColor: color }]} />
        <Text numberOfLines={1} style={styles.name}>
          {name}
        </Text>
        {tags.length > FOLDED && (
          <TouchableOpacity
            accessibilityRole="button"
            accessibilityLabel={`${isOpen ? '收起' : '展开'}${name}`}
            hitSlop={12}
            onPress={() => headerFoldButtonClicked(index)}
          >
            <SvgView checked={isOpen} name={['shangjiantou', 'xialajiantou1']} color={['#9b9b9b', '#9b9b9b']} />
          </TouchableOpacity>
        )}
      </View>
      <View style={styles.tags}>
        {(isOpen ? tags : tags.slice(0, FOLDED)).map((tag, tagIndex) => (
          <View key={tag.id} style={[styles.third, flexStyle(tagIndex)]}>
            <TagChip
              title={tag.name}
              checked={tag.checked}
              style={styles.chip}
              fontSize={13}
              textColor="#9B9B9B"
              backgroundColor="rgb(244,244,244)"
              checkedTextColor={color}
              checkedBackgroundColor={backgroundColor}
              onPress={() => tagItemPressed(index, tagIndex)}
            />
          </View>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  band: { height: 10, backgroundColor: '#f2f2f2' },
  title: {
    paddingTop: theme.h_spacing_lg,
    paddingHorizontal: theme.h_spacing_lg,
    fontSize: theme.font_size_subhead,
    fontWeight: 'bold',
    color: theme.color_text_paragraph,
  },
  group: {
    marginHorizontal: theme.h_spacing_lg,
    paddingTop: theme.v_spacing_lg,
    paddingBottom: theme.v_spacing_sm,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: theme.border_color_base,
  },
  head: { flexDirection: 'row', alignItems: 'center', marginBottom: theme.v_spacing_lg },
  dot: { width: 6, height: 6, borderRadius: 3, marginRight: 8 },
  name: { flex: 1, fontSize: 14, color: theme.color_text_paragraph },
  tags: { flexDirection: 'row', flexWrap: 'wrap' },
  third: { width: '33.33%', marginBottom: theme.v_spacing_md },
  chip: { width: '75%' },
});
