import { observer } from 'mobx-react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { BaseScreen } from '../../../../navigation/BaseScreen';
import { Header } from '../../../../navigation/ScreenFrame';
import { CHECK_ITEM_HEIGHT, CheckItem } from '../../../../ui/rows/CheckItem';
import { theme } from '../../../../ui/theme';
import { AppHeaderButtons, Item } from '../../../../ui/views/AppHeaderButtons';
import { ConfirmBtnView } from '../../../../ui/views/ConfirmBtnView';
import { EmptyView } from '../../../../ui/views/EmptyView';
import { FlatList } from '../../../../ui/views/FlatList';
import { KeyboardSpace } from '../../../../ui/views/KeyboardSpace';
import { Loaded } from '../../../../ui/views/Loaded';
import { SearchBarView } from '../../../../ui/views/SearchBarView';
import { SvgView } from '../../../../ui/views/SvgView';
import type { StaffMember } from './api';
import { type SelectMemberParams, SelectMemberStore } from './SelectMemberStore';

const ROWS_PER_SCREEN = Math.ceil(windowHeight / CHECK_ITEM_HEIGHT);

const MemberRow = observer(({ member, multiple, store }: { member: StaffMember; multiple?: boolean; store: SelectMemberStore }) => (
  <CheckItem data={member} multiple={multiple} isChecked={store.isChosen(member)} onPress={() => store.toggle(member)} />
));

/** Chooses colleagues, who are found by their names or numbers. */
@observer
export class SelectMemberScreen extends BaseScreen<SelectMemberParams> {
  store = new SelectMemberStore(this.params);

  confirmButton = () => (
    <AppHeaderButtons>
      <Item title="确定" onPress={this.store.confirm} />
    </AppHeaderButtons>
  );

  render() {
    const { multiple } = this.params;
    const { staff, initData, shown, count, isAllChosen, onChange, onSubmit, toggleAll, confirm } = this.store;
    return (
      <View style={styles.page}>
        <Header title="选择人员" headerRight={multiple ? undefined : this.confirmButton} />
        <SearchBarView keepsPunctuation placeholder="请输入姓名/手机号" onChange={onChange} onCancel={onChange} onSubmit={onSubmit} />
        <Loaded data={staff} load={initData}>
          {() => (
            <FlatList
              initialNumToRender={ROWS_PER_SCREEN}
              data={shown}
              keyExtractor={({ userId }) => userId}
              renderItem={({ item }) => <MemberRow member={item} multiple={multiple} store={this.store} />}
              getItemLayout={(_, index) => ({ index, length: CHECK_ITEM_HEIGHT, offset: CHECK_ITEM_HEIGHT * index })}
              ListEmptyComponent={<EmptyView emptyText="没有找到相关结果~" />}
              keyboardShouldPersistTaps="handled"
              style={styles.page}
              contentContainerStyle={[!shown.length && styles.empty, !multiple && styles.last]}
            />
          )}
        </Loaded>
        {multiple && (
          <View style={styles.bar}>
            <TouchableOpacity accessibilityRole="checkbox" aria-checked={isAllChosen} style={styles.all} onPress={toggleAll}>
              <SvgView checked={isAllChosen} />
              <Text style={styles.allText}>全选</Text>
            </TouchableOpacity>
            <ConfirmBtnView checkPerson={count} style={styles.confirm} onPress={confirm} />
          </View>
        )}
        <KeyboardSpace />
      </View>
    );
  }
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  empty: { flexGrow: 1 },
  last: { paddingBottom: FooterHeight },
  bar: {
    height: 60 + FooterHeight,
    paddingBottom: FooterHeight,
    paddingHorizontal: 15,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    backgroundColor: theme.fill_base,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: theme.border_color_base,
  },
  all: { height: '100%', flexDirection: 'row', alignItems: 'center', gap: 6 },
  allText: { fontSize: 15, color: '#6C6C6C' },
  confirm: { minWidth: 120 },
});
