import { observer } from 'mobx-react';
import { FlatList, StyleSheet, View } from 'react-native';
import { BaseScreen } from '../../../navigation/BaseScreen';
import type { HeaderOptions } from '../../../navigation/routeTypes';
import { PERSONS_PER_SCREEN } from '../../../ui/people/PersonRow';
import { PickedBar } from '../../../ui/people/PickedBar';
import { SearchBarView } from '../../../ui/views';
import { ContactSelectorStore, type ContactSelectorParams, type StaffRow } from './ContactSelectorStore';
import { DepartmentRow } from './DepartmentRow';
import { StaffPickRow } from './StaffPickRow';

const options: HeaderOptions = ({ route }) => ({ title: (route.params as ContactSelectorParams).navigationTitle || '联系人' });

const keyOf = (row: StaffRow) => ('group' in row ? `department ${row.section}` : row.user.userId);

/** Staff of the organisation, for whatever another screen needs them. */
@observer
export class ContactSelectorScreen extends BaseScreen<ContactSelectorParams> {
  // A static field breaks a decorated class.
  static get options() {
    return options;
  }

  store = new ContactSelectorStore(this.params as ContactSelectorParams);

  componentDidMount() {
    void this.store.initData();
  }

  renderRow = ({ item }: { item: StaffRow }) => {
    const { store } = this;
    if ('group' in item) return <DepartmentRow name={item.group.dep} section={item.section} store={store} />;
    return <StaffPickRow user={item.user} exclusive={this.params.limitNum === 1} store={store} />;
  };

  render() {
    const { store } = this;
    return (
      <View style={styles.page}>
        <SearchBarView
          keepsPunctuation
          placeholder="搜索"
          showCancelButton={store.searchBarFocus}
          onFocus={store.onFocus}
          onChange={store.setSearchString}
          onCancel={store.onCancel}
        />
        <FlatList
          initialNumToRender={PERSONS_PER_SCREEN}
          data={store.rows}
          keyExtractor={keyOf}
          renderItem={this.renderRow}
          keyboardShouldPersistTaps="handled"
          showsVerticalScrollIndicator={false}
          style={styles.page}
        />
        <PickedBar
          count={store.selectedArr.length}
          capacity={this.params.limitNum!}
          onPressCount={store.review}
          onConfirm={store.onConfirm}
        />
      </View>
    );
  }
}

const styles = StyleSheet.create({ page: { flex: 1 } });
