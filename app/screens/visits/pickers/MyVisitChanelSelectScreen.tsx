import { BaseScreen } from '../../../navigation/BaseScreen';
import { HeaderButton } from '../../../navigation/HeaderButton';
import type { VisitChannel } from '../../../services/visits/MyVisitApi';
import { ListPage } from '../../../ui/paging';
import { EmptyType, EmptyView } from '../../../ui/views/EmptyView';
import { ChannelPickerStore, type RowPickerParams } from './ChannelPickerStore';
import { CHOICE_HEIGHT, ChoiceRow } from './pickerParts';

/** Chooses how the parent came to the school. */
export class MyVisitChanelSelectScreen extends BaseScreen<RowPickerParams<string>> {
  store = new ChannelPickerStore(this.params);

  renderRow = (channel: VisitChannel) => (
    <ChoiceRow name={channel.name} isChosen={this.store.isChosen(channel)} onPress={() => this.store.choose(channel)} />
  );

  render() {
    return (
      <>
        <HeaderButton title="确定" onPress={this.store.confirm} />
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
