import { observer } from 'mobx-react';
import { StyleSheet, View } from 'react-native';
import { remarkOf } from '../../../im/conversationLooks';
import type { MemberInfo } from '../../../im/messages';
import { meetInView } from '../../../im/people';
import { BaseScreen } from '../../../navigation/BaseScreen';
import type { ChatSessionParams } from '../../../stores/ChatSessionStore';
import { PersonRow } from '../../../ui/people/PersonRow';
import { PickedBar } from '../../../ui/people/PickedBar';
import { AutoFocusSearchBar } from '../../../ui/views/AutoFocusSearchBar';
import { FlatList } from '../../../ui/views/FlatList';
import { GroupAdminAddStore } from './GroupAdminAddStore';
import { MOST_MANAGERS } from './managers';

/** The owner chooses new managers of the group. */
@observer
export class GroupAdminAddScreen extends BaseScreen<ChatSessionParams> {
  store = new GroupAdminAddStore(this.params.session);

  renderMember = ({ item: { id, name, avatar } }: { item: MemberInfo }) => {
    const { selectedId, isManager, onPressItem } = this.store;
    const leads = isManager(id);
    return (
      <View style={leads && styles.pale}>
        <PersonRow
          avatar={avatar}
          name={name}
          brief={remarkOf(id)}
          checked={leads || selectedId.includes(id)}
          onPress={leads ? undefined : () => onPressItem(id)}
        />
      </View>
    );
  };

  render() {
    const { found, selectedId, total, onSubmit, onCancel, confirm } = this.store;
    return (
      <>
        <AutoFocusSearchBar placeholder="搜索" isFocus={false} onSubmit={onSubmit} onCancel={onCancel} />
        <FlatList data={found} onViewableItemsChanged={meetInView} extraData={selectedId} renderItem={this.renderMember} />
        <PickedBar count={total} capacity={MOST_MANAGERS} disabled={!selectedId.length} onConfirm={confirm} />
      </>
    );
  }
}

const styles = StyleSheet.create({ pale: { opacity: 0.5 } });
