import { observer } from 'mobx-react';
import { StyleSheet, Text, View } from 'react-native';
import { BaseScreen } from '../../../navigation/BaseScreen';
import { navigate } from '../../../navigation/NavigationService';
import { AddressBookApi, type AddressBookTenant, type OrgEntry, type OrgMember } from '../../../services/contacts/AddressBookApi';
import { RecordStore } from '../../../ui/loading/RecordStore';
import { openLevels } from '../../../ui/people/openLevels';
import { OrgCrumbsBar } from '../../../ui/people/OrgCrumbsBar';
import { OrgRow } from '../../../ui/people/OrgRow';
import { PersonRow, PERSONS_PER_SCREEN } from '../../../ui/people/PersonRow';
import { theme } from '../../../ui/theme';
import { AutoFocusSearchBar } from '../../../ui/views/AutoFocusSearchBar';
import { FlatList } from '../../../ui/views/FlatList';
import { Loaded } from '../../../ui/views/Loaded';

export interface ArchLevel {
  /** The institution on the first level, and one of its organisations on the others. */
  org: AddressBookTenant | OrgEntry;
  tenantId: string;
  orgId?: string;
}

type ArchRow = { org: OrgEntry } | { member: OrgMember } | { note: 'hint' | 'members' };

const rowsOf = (orgs: OrgEntry[], members: OrgMember[], isRoot: boolean): ArchRow[] => [
  ...orgs.map((org) => ({ org })),
  ...(isRoot ? [{ note: 'hint' as const }] : []),
  ...(members.length ? [{ note: 'members' as const }] : []),
  ...members.map((member) => ({ member })),
];

const keyOf = (row: ArchRow) => ('org' in row ? row.org.id : 'member' in row ? row.member.id : row.note);

/** Each level of an institution's tree is one more screen of this kind. */
@observer
export class CompanyArchScreen extends BaseScreen<ArchLevel> {
  store = new RecordStore('数据加载中...', () => AddressBookApi.getLevel(this.params.tenantId, this.params.orgId));
  levels = openLevels<ArchLevel>(this.props);

  openLevel = (org: OrgEntry) =>
    this.props.navigation.push('CompanyArchScreen', { org, tenantId: this.params.tenantId, orgId: org.id } satisfies ArchLevel);

  renderRow = ({ item }: { item: ArchRow }) => {
    if ('org' in item) return <OrgRow org={item.org} onPress={() => this.openLevel(item.org)} />;
    if ('note' in item) return <Text style={styles[item.note]}>{NOTES[item.note]}</Text>;
    const { member } = item;
    return (
      <PersonRow
        avatar={member.avatar}
        name={member.name}
        roles={member.defaultRoles}
        brief={member.definitionRoles?.join(',')}
        onPress={() => navigate('MemberInfoScreen', { member })}
      />
    );
  };

  render() {
    const { tenantId, orgId } = this.params;
    return (
      <View style={styles.page}>
        <AutoFocusSearchBar placeholder="请输入姓名" onPress={() => navigate('ContactSearchScreen', { tenantId, orgId })} />
        <OrgCrumbsBar
          crumbs={['组织架构', ...this.levels.slice(1).map(({ org }) => org.name)]}
          separator="> "
          onGoBack={(levels) => this.props.navigation.pop(levels)}
        />
        <Loaded data={this.store.data} load={this.store.load}>
          {({ orgList, officialUser }) => (
            <FlatList
              initialNumToRender={PERSONS_PER_SCREEN}
              data={rowsOf(orgList, officialUser, !orgId)}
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

const NOTES = {
  hint: '组织架构展示你在企业中归属的所有机构以及你人员数据范围中的所有机构',
  members: '组织成员',
};

const styles = StyleSheet.create({
  page: { flex: 1 },
  list: { paddingTop: theme.v_spacing_md, paddingBottom: FooterHeight },
  hint: { marginVertical: theme.v_spacing_md, marginHorizontal: 20, fontSize: 13, lineHeight: 23, color: theme.color_text_caption },
  members: {
    paddingHorizontal: theme.h_spacing_lg,
    paddingTop: theme.v_spacing_lg,
    paddingBottom: theme.v_spacing_md,
    fontSize: theme.font_size_base,
    color: theme.color_text_caption,
  },
});
