import { Button } from '@ant-design/react-native';
import { observer } from 'mobx-react';
import { StyleSheet, Text, View } from 'react-native';
import { BaseScreen } from '../../../navigation/BaseScreen';
import { PersonRow, PERSONS_PER_SCREEN } from '../../../ui/people/PersonRow';
import { theme } from '../../../ui/theme';
import { FlatList } from '../../../ui/views/FlatList';
import { KeyboardSpace } from '../../../ui/views/KeyboardSpace';
import { SearchBarView } from '../../../ui/views/SearchBarView';
import { MOST_SENDERS, type SelectSendPersonParams, SelectSendPersonStore, type SendPerson } from './SelectSendPersonStore';

/** Chooses the people whose messages are searched for. */
@observer
export class SelectSendPersonScreen extends BaseScreen<SelectSendPersonParams> {
  store = new SelectSendPersonStore(this.params);

  renderMember = ({ item: { id, name, avatar, remark, isChecked } }: { item: SendPerson }) => (
    <PersonRow avatar={avatar} name={name} brief={remark} checked={isChecked} onPress={() => this.store.onPressItem(id)} />
  );

  render() {
    const { shown, checked, onChange, onCancel, onConfirm } = this.store;
    return (
      <View style={styles.page}>
        <SearchBarView placeholder="搜索" inputLengthLimit={1000} keepsPunctuation onChange={onChange} onCancel={onCancel} />
        <FlatList data={shown} renderItem={this.renderMember} initialNumToRender={PERSONS_PER_SCREEN} />
        <View style={styles.bar}>
          <Text style={styles.count}>已选择：{checked.length}人</Text>
          <Button type="primary" size="small" style={styles.confirm} onPress={onConfirm}>
            {`确定(${checked.length}/${MOST_SENDERS})`}
          </Button>
        </View>
        <KeyboardSpace />
      </View>
    );
  }
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: theme.fill_base },
  bar: {
    height: 50 + FooterHeight,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: theme.h_spacing_lg,
    paddingBottom: FooterHeight,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: theme.border_color_base,
  },
  confirm: { height: 34, paddingHorizontal: 16 },
  count: { fontSize: theme.font_size_base, color: theme.color_text_paragraph },
});
