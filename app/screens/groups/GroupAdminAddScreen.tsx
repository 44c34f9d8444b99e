import type { MemberInfo } from '@velku/im';
import { observer } from 'mobx-react';
import { FlatList, StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { BaseScreen } from '../../navigation/BaseScreen';
import { Icon } from '../../ui/icons';
import { theme } from '../../ui/theme';
import { AutoFocusSearchBar } from '../../ui/views/AutoFocusSearchBar';
import { GroupAdminAddStore } from './GroupAdminAddStore';
import { MOST_MANAGERS } from './managers';
import { MemberRow } from './MemberRow';

/** The owner picks members who shall lead the group too. */
@observer
export class GroupAdminAddScreen extends BaseScreen {
  store = new GroupAdminAddStore();

  renderMember = ({ item: { id, name, avatar } }: { item: MemberInfo }) => {
    const { selectedId, isManager, onPressItem } = this.store;
    return (
      <MemberRow
        avatar={avatar}
        name={name}
        checked={isManager(id) || selectedId.includes(id)}
        disabled={isManager(id)}
        onPress={() => onPressItem(id)}
      />
    );
  };

  render() {
    const { found, selectedId, total, onSubmit, onCancel, confirm } = this.store;
    return (
      <>
        <AutoFocusSearchBar placeholder="搜索" isFocus={false} onSubmit={onSubmit} onCancel={onCancel} />
        <FlatList
          data={found}
          extraData={selectedId}
          keyExtractor={({ id }) => id}
          renderItem={this.renderMember}
          keyboardShouldPersistTaps="handled"
        />
        <View style={styles.bar}>
          <Text style={styles.count}>已选择:{total}人</Text>
          <Icon name="xialajiantou1" size={12} color={theme.brand_primary} />
          <TouchableOpacity
            accessibilityRole="button"
            disabled={!selectedId.length}
            style={[styles.button, !selectedId.length && styles.pale]}
            onPress={confirm}
          >
            <Text style={styles.buttonText}>
              确认({total}/{MOST_MANAGERS})
            </Text>
          </TouchableOpacity>
        </View>
      </>
    );
  }
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingHorizontal: theme.h_spacing_lg,
    paddingTop: theme.v_spacing_md,
    paddingBottom: theme.v_spacing_md + FooterHeight,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: theme.border_color_base,
    backgroundColor: theme.fill_base,
  },
  count: { fontSize: 15, color: theme.brand_primary },
  button: {
    marginLeft: 'auto',
    height: 34,
    paddingHorizontal: theme.h_spacing_lg,
    justifyContent: 'center',
    borderRadius: theme.radius_md,
    backgroundColor: theme.brand_primary,
  },
  pale: { opacity: 0.4 },
  buttonText: { fontSize: 15, color: '#fff' },
});
