import { Modal } from '@ant-design/react-native';
import { observer } from 'mobx-react';
import { StyleSheet, Text, View } from 'react-native';
import type { FriendRequest } from '../../../im/FriendApi';
import { FriendRequestStatus } from '../../../im/friendRequestStatus';
import { PullToRefresh } from '../../../native/PullToRefresh';
import { BaseScreen } from '../../../navigation/BaseScreen';
import { Dismissal } from '../../../ui/dialogs/backKey';
import { theme } from '../../../ui/theme';
import { FlatList } from '../../../ui/views/FlatList';
import { Loaded } from '../../../ui/views/Loaded';
import { SmallButton } from '../../../ui/views/SmallButton';
import { FriendApplyStore, isOwn, otherParty } from './FriendApplyStore';
import { RequestRow } from './RequestRow';

/** Friend requests in both directions. */
@observer
export class FriendApplyScreen extends BaseScreen {
  store = new FriendApplyStore(this.props.navigation);

  renderAnswer(request: FriendRequest) {
    const { agree, resendApply } = this.store;
    if (isOwn(request)) {
      if (request.status === FriendRequestStatus.added) return <Text style={styles.answered}>已通过</Text>;
      return <SmallButton text="再次发送" fill="#17aaFF" style={styles.button} onPress={() => resendApply(request)} />;
    }
    if (request.status === FriendRequestStatus.added) return <Text style={styles.answered}>已添加</Text>;
    if (request.status === FriendRequestStatus.expired) return <Text style={styles.answered}>已过期</Text>;
    if (request.status) return null;
    return <SmallButton text="同意" fill="#5FC329" style={styles.button} onPress={() => agree(request)} />;
  }

  renderRow = ({ item }: { item: FriendRequest }) => {
    const { name, avatar } = otherParty(item);
    return (
      <RequestRow
        avatar={avatar}
        name={name}
        answer={this.renderAnswer(item)}
        onPress={() => this.store.onPressFriend(item)}
        onLongPress={() => this.store.onLongPress(item)}
      >
        <Text numberOfLines={1} style={styles.name}>
          {name}
        </Text>
        <Text numberOfLines={2} style={styles.verification}>
          {item.verification}
        </Text>
      </RequestRow>
    );
  };

  render() {
    const { data, initData, isRefreshing, getFriendApplyList, deleteItem, closeModal, deleteFriendApply } = this.store;
    return (
      <>
        <Loaded data={data} load={initData}>
          {(requests) => (
            <FlatList
              data={requests}
              keyExtractor={({ id }) => id}
              renderItem={this.renderRow}
              refreshControl={<PullToRefresh refreshing={isRefreshing} onRefresh={getFriendApplyList} />}
              ListHeaderComponent={<Text style={styles.hint}>包括我主动添加的、添加我的好友请求</Text>}
              style={styles.list}
              contentContainerStyle={styles.rows}
            />
          )}
        </Loaded>
        {deleteItem && <Dismissal onClose={closeModal} />}
        <Modal
          transparent
          maskClosable
          visible={!!deleteItem}
          title="从好友申请中删除"
          onClose={closeModal}
          footer={[{ text: '删除', onPress: deleteFriendApply }]}
        >
          <View />
        </Modal>
      </>
    );
  }
}

const styles = StyleSheet.create({
  list: { backgroundColor: '#F5F4F9' },
  rows: { paddingBottom: FooterHeight },
  hint: { marginTop: 10, padding: 15, fontSize: 14, color: theme.color_text_paragraph, backgroundColor: theme.fill_base },
  name: { fontSize: theme.font_size_heading, fontWeight: '600', color: theme.color_text_base },
  verification: { marginTop: 4, fontSize: 14, color: theme.color_text_caption },
  button: { width: 75 },
  answered: { fontSize: 14, color: '#848484' },
});
