import { observer } from 'mobx-react';
import { ScrollView, StyleSheet, Text, TextInput, TouchableOpacity, View } from 'react-native';
import { BaseScreen } from '../../../../navigation/BaseScreen';
import { HeaderButton } from '../../../../navigation/HeaderButton';
import { handBack } from '../../../../navigation/sendAndClose';
import { Button } from '../../../../ui/filter/Button';
import { Icon } from '../../../../ui/icons';
import { theme } from '../../../../ui/theme';
import { AskToLeave } from '../../../../ui/views/AskToLeave';
import { AddedTag } from './AddedTag';
import { type AddTagsParams, AddTagsStore } from './AddTagsStore';

/** Edits remark tags. The caller gets them when they are saved. */
@observer
export class AddTagsScreen extends BaseScreen<AddTagsParams> {
  store = new AddTagsStore(this.params.addedTags);

  save = () => handBack(this.screen, () => this.store.onFinish(this.params.callBack));

  render() {
    const { inputBuffer, setInputBuffer, confirmButtonEnable, commit, tagsData, delTag, askToClear } = this.store;
    return (
      <>
        <HeaderButton title="保存" onPress={this.save} />
        <AskToLeave when={this.store.hasChanges} />
        <ScrollView style={styles.page} keyboardShouldPersistTaps="handled" automaticallyAdjustKeyboardInsets>
          <View style={styles.typing}>
            <View style={styles.line}>
              <TextInput
                style={styles.input}
                value={inputBuffer}
                onChangeText={setInputBuffer}
                onBlur={commit}
                placeholder="输入备注标签"
                placeholderTextColor={theme.color_text_placeholder}
                autoCorrect={false}
                autoCapitalize="none"
              />
              <Button size="medium" title="确认" textStyle={styles.confirm} disabled={!confirmButtonEnable} onPress={commit} />
            </View>
            <Text style={styles.hint}>单个标签最多6个字</Text>
            <Text style={styles.hint}>中间空格隔开可一次添加多个标签哦~</Text>
          </View>
          {tagsData.length > 0 && (
            <View style={styles.added}>
              <View style={styles.line}>
                <Text style={styles.title}>已添加标签</Text>
                <TouchableOpacity accessibilityRole="button" hitSlop={10} style={styles.clear} onPress={askToClear}>
                  <Icon name="shanchu1" size={15} color="#9B9B9B" />
                  <Text style={styles.hint}>清空标签</Text>
                </TouchableOpacity>
              </View>
              <View style={styles.tags}>
                {tagsData.map((name, index) => (
                  <AddedTag key={index} name={name} onDelete={() => delTag(index)} />
                ))}
              </View>
            </View>
          )}
        </ScrollView>
      </>
    );
  }
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: theme.fill_base },
  typing: { padding: theme.h_spacing_lg, gap: 4 },
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  input: { width: '65.5%', height: 44, padding: 0, fontSize: 16, fontWeight: 'bold', color: theme.color_text_base },
  confirm: { fontSize: 15 },
  hint: { fontSize: 13, color: '#9B9B9B' },
  added: { padding: theme.h_spacing_lg, gap: 15, borderTopWidth: 10, borderTopColor: '#f2f2f2' },
  title: { fontSize: 15, fontWeight: 'bold', color: theme.color_text_base },
  clear: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  tags: { flexDirection: 'row', flexWrap: 'wrap', gap: 10 },
});
