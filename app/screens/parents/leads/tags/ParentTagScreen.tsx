import { Button } from '@ant-design/react-native';
import { observer } from 'mobx-react';
import { ScrollView, StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { BaseScreen } from '../../../../navigation/BaseScreen';
import { handBack } from '../../../../navigation/sendAndClose';
import { Offer } from '../../../../ui/filter/Offer';
import { TagChip } from '../../../../ui/filter/TagChip';
import type { PickedTagGroup, SelectedTag } from '../../../../ui/filter/TagChoice';
import { tagColors } from '../../../../ui/filter/tagColors';
import { Icon } from '../../../../ui/icons';
import { theme } from '../../../../ui/theme';
import { CommonTagPickerStore } from './CommonTagPickerStore';

interface ParentTagParams {
  selectedTags?: Pick<SelectedTag, 'id' | 'parentTagId'>[];
  callBack: (picked: SelectedTag[]) => void;
}

const FOLDED = 3;
const GREY = 'rgb(155,155,155)';

/** A parent's tags, handed back as one list. */
@observer
export class ParentTagScreen extends BaseScreen<ParentTagParams> {
  store: CommonTagPickerStore = new CommonTagPickerStore({
    selectedTags: this.params.selectedTags,
    callBack: () => this.params.callBack(this.store.choice.picked),
  });

  finish = () => handBack(this.screen, this.store.confirm);

  renderGroup = ({ id, name, style, tags }: PickedTagGroup, index: number) => {
    const { foldStatus, updateFoldStatus, updateSelectStatus } = this.store.choice;
    const { color, backgroundColor } = tagColors(style);
    const isOpen = foldStatus[index];
    return (
      <View key={id} style={styles.group}>
        <TouchableOpacity accessibilityRole="button" hitSlop={12} style={styles.head} onPress={() => updateFoldStatus(index)}>
          <Text style={styles.name}>{name}</Text>
          <Icon name={isOpen ? 'shangjiantou' : 'xialajiantou1'} size={20} color={GREY} />
        </TouchableOpacity>
        <View style={styles.tags}>
          {(isOpen ? tags : tags.slice(0, FOLDED)).map((tag, tagIndex) => (
            <TagChip
              key={tag.id}
              title={tag.name}
              checked={tag.checked}
              style={styles.tag}
              textColor={GREY}
              backgroundColor="rgb(242,242,242)"
              checkedTextColor={color}
              checkedBackgroundColor={backgroundColor}
              onPress={() => updateSelectStatus(index, tagIndex)}
            />
          ))}
        </View>
      </View>
    );
  };

  render() {
    return (
      <ScrollView style={styles.page}>
        <Offer load={this.store.initData} />
        {this.store.choice.tagsData.map(this.renderGroup)}
        <Button type="primary" style={styles.finish} onPress={this.finish}>
          完成
        </Button>
      </ScrollView>
    );
  }
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: theme.fill_base },
  group: {
    paddingHorizontal: theme.h_spacing_lg,
    paddingVertical: theme.v_spacing_lg,
    gap: 12,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: theme.border_color_base,
  },
  head: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center' },
  name: { flexShrink: 1, fontSize: 15, color: theme.color_text_base },
  tags: { flexDirection: 'row', flexWrap: 'wrap', gap: 10 },
  tag: { width: '21.8%' },
  finish: { marginTop: 40, marginBottom: 40, marginHorizontal: theme.h_spacing_lg },
});
