import { BaseScreen } from '../../../navigation/BaseScreen';
import { Header } from '../../../navigation/ScreenFrame';
import type { VisitChannel } from '../../../services/visits/MyVisitApi';
import { ListPage } from '../../../ui/paging';
import { AppHeaderButtons, Item } from '../../../ui/views/AppHeaderButtons';
import { EmptyType, EmptyView } from '../../../ui/views/EmptyView';
import { ChannelPickerStore, type RowPickerParams } from './ChannelPickerStore';
import { CHOICE_HEIGHT, ChoiceRow } from './pickerParts';

/** Chooses how the parent came to the school. */
export class MyVisitChanelSelectScreen extends BaseScreen<RowPickerParams<string>> {
  store = new ChannelPickerStore(this.params);

  renderConfirm = () => (
    <AppHeaderButtons>
      <Item title="确定" onPress={this.store.confirm} />
    </AppHeaderButtons>
  );

  renderRow = (channel: VisitChannel) => (
    <ChoiceRow name={channel.name} isChosen={this.store.isChosen(channel)} onPress={() => this.store.choose(channel)} />
  );

  render() {
    return (
      <>
        <Header headerRight={this.renderConfirm} />
        <ListPage
          store={this.store}
          search={{ placeholder: '请输入渠道名称' }}
          rowHeight={CHOICE_HEIGHT}
          renderRow={this.renderRow}
          renderEmpty={() => <EmptyView emptyType={EmptyType.EmptyTypeNoData} emptyText="暂时还没有渠道信息哦~" />}
        />
      </>
    );
  }
}
