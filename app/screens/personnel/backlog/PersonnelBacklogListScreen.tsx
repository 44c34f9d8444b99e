import { observer } from 'mobx-react';
import { StyleSheet, View } from 'react-native';
import { BaseScreen } from '../../../navigation/BaseScreen';
import { navigate } from '../../../navigation/NavigationService';
import type { BacklogFilter, BacklogItem } from '../../../services/personnel/PersonnelApi';
import { PersonnelStatus } from '../../../services/personnel/PersonnelStatus';
import { announceUserEnvChanged, UserEnvChangedType } from '../../../services/session/userEnvChanged';
import { TagChip } from '../../../ui/filter/TagChip';
import { ListPage } from '../../../ui/paging/ListPage';
import { theme } from '../../../ui/theme';
import { EmptyType, EmptyView } from '../../../ui/views/EmptyView';
import { BacklogListStore } from './BacklogListStore';
import { BACKLOG_ROW_HEIGHT, BacklogRow } from './BacklogRow';

/** What the confirmation and the checks before it are opened with. */
export interface BacklogParams extends Pick<BacklogItem, 'id' | 'type' | 'userId'> {
  name: string;
}

const KINDS = ['全部', '待入职', '待离职'];

const Kinds = observer(({ store }: { store: BacklogListStore }) => (
  <View style={styles.kinds}>
    {KINDS.map((kind, index) => (
      <TagChip
        key={kind}
        index={index}
        title={index ? `${kind}(${store.isTotalKnown ? store.tagCount[index] : '--'})` : kind}
        fontSize={14}
        checked={index === store.tagCheckIndex}
        textColor="#9B9B9B"
        backgroundColor="#F2F2F2"
        checkedTextColor="#17AAFF"
        checkedBackgroundColor="#DBF2FF"
        style={styles.kind}
        onPress={(_, chosen) => store.tagPress(chosen as BacklogFilter['agencyType'])}
      />
    ))}
  </View>
));

/** Those who are about to begin, and those who are about to leave. */
export class PersonnelBacklogListScreen extends BaseScreen<{ initialPage: BacklogFilter['agencyType'] }> {
  store = new BacklogListStore(this.params.initialPage);
  openedAt = Date.now();

  componentWillUnmount() {
    announceUserEnvChanged(UserEnvChangedType.badge);
  }

  /** Whoever leaves has to hand over everything first. */
  confirm = ({ id, type, userId, fullName }: BacklogItem) => {
    const params: BacklogParams = { type, id, userId, name: fullName };
    navigate(type === PersonnelStatus.induction ? 'PersonnelConfirmScreen' : 'PersonnelDepartureDetectionScreen', params);
  };

  renderRow = (item: BacklogItem) => <BacklogRow item={item} now={this.openedAt} onPress={this.confirm} />;

  render() {
    return (
      <View style={styles.page}>
        <Kinds store={this.store} />
        <ListPage
          store={this.store}
          loadsOnFocus
          rowHeight={BACKLOG_ROW_HEIGHT}
          renderRow={this.renderRow}
          renderEmpty={() => <EmptyView emptyType={EmptyType.EmptyTypeNoOrder} emptyText="暂无待办事项~" />}
        />
      </View>
    );
  }
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: theme.fill_base },
  kinds: { flexDirection: 'row', gap: 10, paddingHorizontal: 15, paddingVertical: 12 },
  kind: { paddingHorizontal: 12 },
});
