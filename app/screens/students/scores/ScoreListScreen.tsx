import { BaseScreen } from '../../../navigation/BaseScreen';
import { FilterHeader } from '../../../navigation/FilterHeader';
import { navigate } from '../../../navigation/NavigationService';
import { CountLine, ListPage } from '../../../ui/paging';
import { EmptyType, EmptyView } from '../../../ui/views/EmptyView';
import { OnEventInFront } from '../../../ui/views/OnEvent';
import { AddScoreFooter } from './AddScoreFooter';
import { SCORE_ITEM_HEIGHT, ScoreListItem } from './ScoreListItem';
import { ScoreListStore } from './ScoreListStore';
import type { ListedScore } from './ScoreRecord';

const renderRow = (score: ListedScore) => <ScoreListItem score={score} />;

/** The scores of the class groups. */
export class ScoreListScreen extends BaseScreen {
  store = new ScoreListStore();

  openFilter = () => navigate('ScoreFilterScreen', { filterParams: this.store.params, callBack: this.store.setFilter });

  render() {
    const { store } = this;
    return (
      <>
        <FilterHeader store={this.store} openFilter={this.openFilter} />
        <OnEventInFront name="ScoreListShouldRefresh" run={store.reloadInPlace} />
        <ListPage
          store={store}
          search={{ placeholder: '请输入学员姓名/添加人员姓名' }}
          renderHead={() => <CountLine title="共有成绩(条):" count={store.total} />}
          rowHeight={SCORE_ITEM_HEIGHT}
          renderRow={renderRow}
          renderEmpty={() => (
            <EmptyView
              emptyType={EmptyType.EmptyTypeNoRecord}
              emptyText={store.searchString ? '没有符合条件的信息哟~' : '暂时还没有信息哦'}
            />
          )}
        >
          <AddScoreFooter onPress={() => navigate('ScoreAddScreen')} />
        </ListPage>
      </>
    );
  }
}
