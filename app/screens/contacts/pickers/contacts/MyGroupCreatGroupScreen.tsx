import { observer } from 'mobx-react';
import { StyleSheet, View } from 'react-native';
import type { Conversation } from '../../../../im/Conversation';
import { BaseScreen } from '../../../../navigation/BaseScreen';
import { Header } from '../../../../navigation/ScreenFrame';
import { PERSONS_PER_SCREEN } from '../../../../ui/people/PersonRow';
import { AppHeaderButtons, Item } from '../../../../ui/views/AppHeaderButtons';
import { FlatList } from '../../../../ui/views/FlatList';
import { Loaded } from '../../../../ui/views/Loaded';
import { MyGroupCreatGroupStore } from './MyGroupCreatGroupStore';
import { PickRow } from './PickRow';
import { friendToPerson } from './SelectFriendsStore';

/** Begins a chat with friends, or brings them into the conversation that it was opened for. */
@observer
export class MyGroupCreatGroupScreen extends BaseScreen<{ conversation?: Conversation }> {
  store = new MyGroupCreatGroupStore(this.params.conversation, this.props.navigation);

  confirmButton = () => (
    <AppHeaderButtons>
      <Item title="确定" onPress={this.store.onConfirm} />
    </AppHeaderButtons>
  );

  render() {
    const { selection, data: friendList, load } = this.store;
    return (
      <>
        <Header title={this.params.conversation?.isGroup ? '添加成员' : '创建群聊'} headerRight={this.confirmButton} />
        <Loaded data={friendList} load={load}>
          {(friends) => (
            <FlatList
              initialNumToRender={PERSONS_PER_SCREEN}
              data={friends}
              keyExtractor={({ id }) => id}
              contentContainerStyle={styles.list}
              renderItem={({ item: friend }) => (
                <View style={selection.disList.has(friend.friendId) && styles.present}>
                  <PickRow selection={selection} person={friendToPerson(friend)} name={friend.friendName} brief={friend.remark} />
                </View>
              )}
            />
          )}
        </Loaded>
      </>
    );
  }
}

const styles = StyleSheet.create({ list: { paddingBottom: FooterHeight }, present: { opacity: 0.5 } });
