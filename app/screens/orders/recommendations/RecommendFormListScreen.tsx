import { BaseScreen } from '../../../navigation/BaseScreen';
import { HeaderButton } from '../../../navigation/HeaderButton';
import { handBack } from '../../../navigation/sendAndClose';
import { announceUserEnvChanged, UserEnvChangedType } from '../../../services/session/userEnvChanged';
import { ListPage } from '../../../ui/paging';
import { EmptyType, EmptyView } from '../../../ui/views/EmptyView';
import type { RecommendForm } from '../api/RecommendApi';
import { type RecommendChoice, type RecommendedFamily, RecommendFormListStore } from './RecommendFormListStore';
import { RecommendFormRow, ROW_HEIGHT } from './RecommendFormRow';

interface RecommendFormListParams {
  extroInfo: RecommendedFamily;
  /** The form that the order has already. */
  linked?: RecommendChoice;
  /** Called without a form if none is chosen. */
  callBack: (chosen?: RecommendChoice) => void;
}

/** Links a recommendation to a new order. */
export class RecommendFormListScreen extends BaseScreen<RecommendFormListParams> {
  store = new RecommendFormListStore(this.params.extroInfo, this.params.linked);

  componentWillUnmount() {
    announceUserEnvChanged(UserEnvChangedType.badge);
  }

  confirm = () => {
    const { chosen, hasAnswer } = this.store;
    const choice = chosen && { recommendId: chosen.recommendId, recommendNo: chosen.recommendNo };
    handBack(this.screen, () => hasAnswer && this.params.callBack(choice));
  };

  renderRow = (form: RecommendForm) => <RecommendFormRow store={this.store} form={form} />;

  render() {
    const { store } = this;
    return (
      <>
        <HeaderButton title="确定" onPress={this.confirm} />
        <ListPage
          store={store}
          loadsOnFocus
          search={{ placeholder: '请输入提交人姓名' }}
          rowHeight={ROW_HEIGHT}
          renderRow={this.renderRow}
          renderEmpty={() => (
            <EmptyView
              emptyType={EmptyType.EmptyTypeNoRecord}
              emptyText={`- ${store.searchString ? '没有符合条件的列表哟' : '暂时还没有信息呢'}~ -`}
            />
          )}
        />
      </>
    );
  }
}
