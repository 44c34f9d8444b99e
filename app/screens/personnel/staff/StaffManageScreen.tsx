import { observer } from 'mobx-react';
import { StyleSheet, Text, View } from 'react-native';
import { BaseScreen } from '../../../navigation/BaseScreen';
import { navigate } from '../../../navigation/NavigationService';
import { type ManagedOrg, type StaffCrumb, StaffCrumbStore } from '../../../services/personnel/StaffCrumbStore';
import { openLevels } from '../../../ui/people/openLevels';
import { OrgCrumbsBar } from '../../../ui/people/OrgCrumbsBar';
import { PERSONS_PER_SCREEN } from '../../../ui/people/PersonRow';
import { theme } from '../../../ui/theme';
import { AutoFocusSearchBar } from '../../../ui/views/AutoFocusSearchBar';
import { FlatList } from '../../../ui/views/FlatList';
import { Loaded } from '../../../ui/views/Loaded';
import type { SubDepartment } from '../api';
import { DepartmentRow, InvitationRow, OfficialRow, TemporaryRow } from './rows';
import { StaffManageStore, type StaffRow } from './StaffManageStore';

const keyOf = (row: StaffRow) => {
  if ('org' in row) return row.org.id;
  if ('temp' in row) return `temp ${row.temp.id}`;
  if ('official' in row) return row.official.id;
  return 'title' in row ? row.title : 'invitation';
};

/** A notice can open another organisation above the levels of this one: those that belong together begin with the last organisation. */
export const levelsFrom = (levels: StaffCrumb[]) => levels.slice(levels.findLastIndex(({ org }) => org.type === undefined));

/** Each level of the organisation is one more screen of this kind. */
@observer
export class StaffManageScreen extends BaseScreen<{ org: ManagedOrg }> {
  org = this.params.org;
  store = new StaffManageStore(this.org.id);
  levels = levelsFrom(openLevels<StaffCrumb>(this.props));

  /** The screens that open from here save for this organisation, whatever was open above it. */
  load = () => {
    StaffCrumbStore.setCrumbs(this.levels);
    return this.store.initData();
  };

  onClickOrg = (org: SubDepartment) => this.props.navigation.push('StaffManageScreen', { org });
  onPressOfficial = (id: string) => navigate('OfficialStaffDetailScreen', { id });
  onPressTempUser = (id: string) => navigate('StaffAddScreen', { id });
  onPressStaffAdd = () => navigate('StaffAddScreen', { org: this.org });

  renderRow = ({ item }: { item: StaffRow }) => {
    if ('org' in item) return <DepartmentRow org={item.org} onPress={() => this.onClickOrg(item.org)} />;
    if ('title' in item) return <Text style={styles.title}>{item.title}</Text>;
    if ('official' in item) return <OfficialRow member={item.official} onPress={() => this.onPressOfficial(item.official.id)} />;
    if (!('temp' in item)) return <InvitationRow onPress={this.onPressStaffAdd} />;
    const { id } = item.temp;
    const { onInVite, deleteInvite } = this.store;
    return (
      <TemporaryRow
        member={item.temp}
        onPress={() => this.onPressTempUser(id)}
        onInvite={() => onInVite(id)}
        onDelete={() => deleteInvite(id)}
      />
    );
  };

  render() {
    return (
      <View style={styles.page}>
        <AutoFocusSearchBar placeholder="请输入姓名" onPress={() => navigate('StaffSearchScreen', { orgId: this.org.id })} />
        <OrgCrumbsBar
          crumbs={this.levels.map(({ org }) => org.name)}
          separator=" > "
          onGoBack={(levels) => this.props.navigation.pop(levels)}
        />
        <Loaded loadsOnFocus data={this.store.rows} load={this.load}>
          {(rows) => (
            <FlatList
              initialNumToRender={PERSONS_PER_SCREEN}
              data={rows}
              keyExtractor={keyOf}
              renderItem={this.renderRow}
              showsVerticalScrollIndicator={false}
              contentContainerStyle={styles.list}
            />
          )}
        </Loaded>
      </View>
    );
  }
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  list: { paddingTop: theme.v_spacing_md, paddingBottom: FooterHeight + theme.v_spacing_lg },
  title: {
    paddingHorizontal: theme.h_spacing_lg,
    paddingTop: theme.v_spacing_lg,
    paddingBottom: theme.v_spacing_md,
    fontSize: theme.font_size_base,
    color: theme.color_text_caption,
  },
});
