import { observer } from 'mobx-react';
import { BaseScreen } from '../../../navigation/BaseScreen';
import type { VisitParent } from '../../../services/visits/MyVisitApi';
import { ListPage } from '../../../ui/paging';
import { CHECK_ITEM_HEIGHT, CheckItem } from '../../../ui/rows/CheckItem';
import { ConfirmBtnView } from '../../../ui/views/ConfirmBtnView';
import { EmptyView } from '../../../ui/views/EmptyView';
import { type ParentPickerParams, ParentPickerStore } from './ParentPickerStore';
import { ChosenBar, PickerCount } from './pickerParts';

/** Chooses one of the parents whom the user may invite. */
@observer
export class MyVisitParentSelectScreen extends BaseScreen<ParentPickerParams> {
  store = new ParentPickerStore(this.params);

  renderRow = (parent: VisitParent, index: number) => {
    const { isChosen, pageData, choose } = this.store;
    return <CheckItem data={parent} isChecked={isChosen(parent)} isLast={index === pageData.length - 1} onPress={() => choose(parent)} />;
  };

  render() {
    const { store } = this;
    return (
      <ListPage
        store={store}
        search={{ placeholder: '请输入家长姓名/联系方式' }}
        renderHead={() => <PickerCount>家长总数:{store.isTotalKnown && store.total}人</PickerCount>}
        rowHeight={CHECK_ITEM_HEIGHT}
        renderRow={this.renderRow}
        renderEmpty={() => <EmptyView emptyText="没有找到相关结果~" />}
      >
        <ChosenBar name={store.selected?.name}>
          <ConfirmBtnView style={{ width: 100 }} onPress={store.confirm} />
        </ChosenBar>
      </ListPage>
    );
  }
}
