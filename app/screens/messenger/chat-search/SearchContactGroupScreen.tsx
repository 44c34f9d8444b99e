import { BaseScreen } from '../../../navigation/BaseScreen';
import { SearchHeader } from '../../../navigation/SearchHeader';
import { SwipeTabs } from '../../../ui/tabs/SwipeTabs';
import { ResultsPage } from './ResultsPage';
import { SearchContactGroupStore } from './SearchContactGroupStore';
import { SearchAllTabView, SearchChatHistoryTabView, SearchFriendTabView, SearchGroupTabView } from './SearchTabs';

/** Searches people, groups and messages with one text. */
export class SearchContactGroupScreen extends BaseScreen {
  store = new SearchContactGroupStore();

  componentDidMount() {
    this.store.fetchHistory().catch((error) => console.log('[search]', error));
  }

  componentWillUnmount() {
    this.store.close();
  }

  render() {
    const { store } = this;
    return (
      <ResultsPage>
        <SearchHeader asTyped placeholder="请输入您要搜索的内容" onChange={store.onChange} onCancel={store.onCancel} />
        <SwipeTabs>
          <SearchAllTabView tabLabel="全部" store={store} />
          <SearchGroupTabView tabLabel="群组" store={store} />
          <SearchFriendTabView tabLabel="联系人" store={store} />
          <SearchChatHistoryTabView tabLabel="聊天记录" store={store} />
        </SwipeTabs>
      </ResultsPage>
    );
  }
}
