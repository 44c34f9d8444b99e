import { observer } from 'mobx-react';
import { StyleSheet, View } from 'react-native';
import { BaseScreen } from '../../../../navigation/BaseScreen';
import { PERSONS_PER_SCREEN } from '../../../../ui/people/PersonRow';
import { AutoFocusSearchBar } from '../../../../ui/views/AutoFocusSearchBar';
import { EmptyType, EmptyView } from '../../../../ui/views/EmptyView';
import { FlatList } from '../../../../ui/views/FlatList';
import { FoundRow } from './FoundRow';
import { PickRow } from './PickRow';
import { SelectConfirmBar } from './SelectConfirmBar';
import type { PickerParams } from './SelectContactsScreen';
import { type Found, searchKinds, SelectContactsSearchStore } from './SelectContactsSearchStore';
import { friendName, friendToPerson } from './SelectFriendsStore';

/** Finds people by their names, to be picked from what was found. */
@observer
export class SelectContactsSearchScreen extends BaseScreen<PickerParams> {
  selection = this.params.selection;
  kind = searchKinds[this.props.route.name];
  store = new SelectContactsSearchStore(this.kind, this.selection);

  renderRow = ({ item }: { item: Found }) => {
    const { selection } = this;
    if (!('friendId' in item)) return <FoundRow selection={selection} contact={item} searchString={this.store.searchString} />;
    return <PickRow selection={selection} person={friendToPerson(item)} name={friendName(item)} />;
  };

  render() {
    const { found, onSubmit } = this.store;
    return (
      <View style={styles.page}>
        <AutoFocusSearchBar placeholder={this.kind.placeholder} onSubmit={onSubmit} />
        <FlatList
          initialNumToRender={PERSONS_PER_SCREEN}
          data={found}
          // A person can appear several times, once for each institution.
          keyExtractor={(_, index) => String(index)}
          renderItem={this.renderRow}
          ListEmptyComponent={found && nothingFound}
          keyboardShouldPersistTaps="handled"
          style={styles.page}
        />
        <SelectConfirmBar selection={this.selection} />
      </View>
    );
  }
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  empty: { paddingTop: 75, backgroundColor: 'transparent' },
  emptyText: { fontSize: 14 },
});

const nothingFound = (
  <EmptyView
    emptyType={EmptyType.EmptyTypeNoData}
    imageWidth={103}
    imageHeight={78}
    emptyText="没有找到相关结果"
    style={styles.empty}
    emptyTextStyle={styles.emptyText}
  />
);
