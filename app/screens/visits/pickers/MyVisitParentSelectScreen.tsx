import { observer } from 'mobx-react';
import { BaseScreen } from '../../../navigation/BaseScreen';
import type { VisitParent } from '../../../services/visits/MyVisitApi';
import { CHECK_ITEM_HEIGHT, CheckItem } from '../../../ui/rows/CheckItem';
import { ConfirmBtnView } from '../../../ui/views/ConfirmBtnView';
import { EmptyView } from '../../../ui/views/EmptyView';
import { type ParentPickerParams, ParentPickerStore } from './ParentPickerStore';
import { ChosenBar, PickerCount } from './pickerParts';
import { SearchPickerPage } from './SearchPickerPage';

/** One of the parents whom the user may invite. */
@observer
export class MyVisitParentSelectScreen extends BaseScreen<ParentPickerParams> {
  store = new ParentPickerStore(this.params as ParentPickerParams);

  renderRow = (parent: VisitParent, isLast: boolean) => (
    <CheckItem data={parent} isChecked={this.store.selectedId === parent.id} isLast={isLast} onPress={() => this.store.choose(parent.id)} />
  );

  render() {
    const { store } = this;
    return (
      <SearchPickerPage
        store={store}
        placeholder="请输入家长姓名/联系方式"
        count={<PickerCount>家长总数:{store.data?.length}人</PickerCount>}
        rowHeight={CHECK_ITEM_HEIGHT}
        renderRow={this.renderRow}
        renderEmpty={() => <EmptyView emptyText="没有找到相关结果~" />}
        refreshes
      >
        <ChosenBar name={store.selected?.name}>
          <ConfirmBtnView style={{ width: 100 }} onPress={store.confirm} />
        </ChosenBar>
      </SearchPickerPage>
    );
  }
}
