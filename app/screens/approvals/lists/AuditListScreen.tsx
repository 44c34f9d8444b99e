import { observer } from 'mobx-react';
import type { ReactNode } from 'react';
import { BaseScreen } from '../../../navigation/BaseScreen';
import type { ScreenProps } from '../../../navigation/routeTypes';
import { Header } from '../../../navigation/ScreenFrame';
import type { AuditListItem } from '../../../services/approvals/AuditApi';
import { announceUserEnvChanged, UserEnvChangedType } from '../../../services/session/userEnvChanged';
import { FilterButton } from '../../../ui/filter/FilterButton';
import { ListPage } from '../../../ui/paging';
import { AppHeaderButtons } from '../../../ui/views/AppHeaderButtons';
import { EmptyType, EmptyView } from '../../../ui/views/EmptyView';
import { OnEvent } from '../../../ui/views/OnEvent';
import { AuditCard, CARD_HEIGHT } from './AuditCard';
import { auditType, formIdType } from './auditLists';
import { AuditListStore } from './AuditListStore';
import type { AuditFilterParams } from './FilterScreen';

interface AuditListParams {
  /** The list's name. */
  AuditType: string;
  num?: number | null;
  idType: `${formIdType}`;
}

const persons: { [list in formIdType]?: string } = { [formIdType.MyApplication]: '', [formIdType.ShareMe]: '/分享人姓名' };

const titleOf = (name = '', num?: number | null) => (num ? `${name}(${num})` : name);

interface ListHeaderProps {
  store: AuditListStore;
  name?: string;
  headerRight: () => ReactNode;
}

const ListHeader = observer(({ store, name, headerRight }: ListHeaderProps) => (
  <Header title={titleOf(name, store.num)} headerRight={headerRight} />
));

/** The approvals that wait for the user, those that they have decided or started, and those that they were shown. */
export class AuditListScreen extends BaseScreen<AuditListParams> {
  static options = ({ route }: ScreenProps) => {
    const { AuditType, num } = (route.params ?? {}) as Partial<AuditListParams>;
    return { title: titleOf(AuditType, num) };
  };

  store = new AuditListStore(this.params.idType, this.params.num);

  componentWillUnmount() {
    announceUserEnvChanged(UserEnvChangedType.badge);
  }

  openFilter = () => {
    const { idType, params, confirmFilter } = this.store;
    this.props.navigation.navigate('FilterScreen', {
      AuditType: auditType[idType],
      filterParams: params,
      callBack: confirmFilter,
    } satisfies AuditFilterParams);
  };

  open({ formId, name }: AuditListItem) {
    const { idType } = this.store;
    this.props.navigation.navigate('AuditDetailScreen', {
      formId,
      type: auditType[idType],
      pageTitle: name,
    });
  }

  renderFilterButton = () => (
    <AppHeaderButtons>
      <FilterButton isActive={() => this.store.isFiltered} onPress={this.openFilter} />
    </AppHeaderButtons>
  );

  renderCard = (item: AuditListItem) => <AuditCard list={this.store.idType} item={item} onPress={() => this.open(item)} />;

  renderEmpty = () => (
    <EmptyView
      emptyType={EmptyType.EmptyTypeFolder}
      emptyText={this.store.searchString ? '没有符合条件的审批列表哟' : '暂时还没有审批列表哦'}
    />
  );

  render() {
    const { store } = this;
    return (
      <>
        <ListHeader store={store} name={this.params.AuditType} headerRight={this.renderFilterButton} />
        <OnEvent name="AuditListScreenNeedChange" run={store.noteChange} />
        <ListPage
          store={store}
          loadsOnFocus
          search={{ placeholder: `请输入表单名称${persons[store.idType] ?? '/发起人姓名'}` }}
          rowHeight={CARD_HEIGHT}
          renderRow={this.renderCard}
          renderEmpty={this.renderEmpty}
        />
      </>
    );
  }
}
