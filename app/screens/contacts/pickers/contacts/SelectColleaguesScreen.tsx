import { observer } from 'mobx-react';
import { StyleSheet, View } from 'react-native';
import { BaseScreen } from '../../../../navigation/BaseScreen';
import { navigate } from '../../../../navigation/NavigationService';
import type { OrgEntry } from '../../../../services/contacts/AddressBookApi';
import { openLevels } from '../../../../ui/people/openLevels';
import { OrgCrumbsBar } from '../../../../ui/people/OrgCrumbsBar';
import { PERSONS_PER_SCREEN } from '../../../../ui/people/PersonRow';
import { AutoFocusSearchBar } from '../../../../ui/views/AutoFocusSearchBar';
import { FlatList } from '../../../../ui/views/FlatList';
import { Loaded } from '../../../../ui/views/Loaded';
import { OnFocus } from '../../../../ui/views/OnFocus';
import { GroupTitle } from './GroupTitle';
import { PickOrgRow } from './PickOrgRow';
import { PickRow } from './PickRow';
import { type ColleagueRow, SelectColleaguesStore } from './SelectColleaguesStore';
import { SelectConfirmBar } from './SelectConfirmBar';
import type { PickerParams } from './SelectContactsScreen';
import { toPerson } from './SelectContactStore';

export interface ColleaguesParams extends PickerParams {
  tenantId: string;
  /** The tenant's own id on the first level. */
  orgId: string;
  name: string;
}

const keyOf = (row: ColleagueRow) => ('org' in row ? row.org.id : 'member' in row ? row.member.id : row.title);

/** Each level of an institution's tree is one more screen of this kind. */
@observer
export class SelectColleaguesScreen extends BaseScreen<ColleaguesParams> {
  selection = this.params.selection;
  store = new SelectColleaguesStore(this.selection, this.params.tenantId, this.params.orgId);
  crumbs = openLevels<ColleaguesParams>(this.props).map(({ name }) => name);

  openLevel = ({ id, name }: OrgEntry) => {
    const { selection } = this;
    this.props.navigation.push('SelectColleaguesScreen', {
      selection,
      tenantId: this.params.tenantId,
      orgId: id,
      name,
    } satisfies ColleaguesParams);
  };

  loadBelow = () => this.store.loadBelow(this.screen.isInFront);

  renderRow = ({ item }: { item: ColleagueRow }) => {
    if ('org' in item) return <PickOrgRow org={item.org} store={this.store} onPress={() => this.openLevel(item.org)} />;
    if ('title' in item) return <GroupTitle text={item.title} />;
    const { member } = item;
    return (
      <PickRow
        selection={this.selection}
        person={toPerson(member)}
        name={member.name}
        roles={member.defaultRoles}
        brief={member.definitionRoles?.join(',')}
      />
    );
  };

  render() {
    const { selection, store } = this;
    return (
      <View style={styles.page}>
        <AutoFocusSearchBar placeholder="搜索联系人" onPress={() => navigate('SelectContactsSearchColleaguesScreen', { selection })} />
        <OrgCrumbsBar crumbs={this.crumbs} separator=" > " onGoBack={(levels) => this.props.navigation.pop(levels)} />
        <View style={styles.page}>
          <Loaded data={store.data} load={store.load}>
            {() => (
              <>
                <OnFocus run={this.loadBelow} />
                <FlatList
                  initialNumToRender={PERSONS_PER_SCREEN}
                  data={store.rows}
                  keyExtractor={keyOf}
                  renderItem={this.renderRow}
                  onViewableItemsChanged={store.onViewable}
                  showsVerticalScrollIndicator={false}
                />
              </>
            )}
          </Loaded>
        </View>
        <SelectConfirmBar selection={selection} allSelectedChecked={store.allState} onClickSelectedAll={store.toggleAll} />
      </View>
    );
  }
}

const styles = StyleSheet.create({ page: { flex: 1 } });
