import { observer } from 'mobx-react';
import { StyleSheet, View } from 'react-native';
import { BaseScreen } from '../../../../navigation/BaseScreen';
import { navigate } from '../../../../navigation/NavigationService';
import { PERSONS_PER_SCREEN } from '../../../../ui/people/PersonRow';
import { AutoFocusSearchBar } from '../../../../ui/views/AutoFocusSearchBar';
import { FlatList } from '../../../../ui/views/FlatList';
import { Loaded } from '../../../../ui/views/Loaded';
import { GroupTitle } from './GroupTitle';
import { PickRow } from './PickRow';
import { SelectConfirmBar } from './SelectConfirmBar';
import type { PickerParams } from './SelectContactsScreen';
import { friendName, type FriendRow, friendToPerson, SelectFriendsStore } from './SelectFriendsStore';

@observer
export class SelectFriendsScreen extends BaseScreen<PickerParams> {
  selection = this.params.selection;
  store = new SelectFriendsStore(this.selection);

  renderRow = ({ item }: { item: FriendRow }) => {
    if ('letter' in item) return <GroupTitle text={item.letter} />;
    return <PickRow selection={this.selection} person={friendToPerson(item.friend)} name={friendName(item.friend)} />;
  };

  render() {
    const { selection, store } = this;
    return (
      <View style={styles.page}>
        <AutoFocusSearchBar placeholder="搜索好友" onPress={() => navigate('SelectContactsSearchFriendsScreen', { selection })} />
        <View style={styles.page}>
          <Loaded data={store.data} load={store.load}>
            {() => (
              <FlatList
                initialNumToRender={PERSONS_PER_SCREEN}
                data={store.rows}
                keyExtractor={(row) => ('letter' in row ? row.letter : row.friend.id)}
                renderItem={this.renderRow}
                showsVerticalScrollIndicator={false}
              />
            )}
          </Loaded>
        </View>
        <SelectConfirmBar selection={selection} allSelectedChecked={store.allState} onClickSelectedAll={store.toggleAll} />
      </View>
    );
  }
}

const styles = StyleSheet.create({ page: { flex: 1 } });
