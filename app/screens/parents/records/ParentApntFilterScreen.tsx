import { observer } from 'mobx-react';
import { BaseScreen } from '../../../navigation/BaseScreen';
import { FilterPage } from '../../../ui/filter/FilterPage';
import { FilterStore } from '../../../ui/filter/FilterStore';
import { TagsView } from '../../../ui/filter/TagsView';
import { TimeView } from '../../../ui/filter/TimeView';
import { optionsOf } from './optionsOf';
import type { ApntFilter } from './ParentApntListStore';

interface ApntFilterParams extends ApntFilter {
  callBack: (filter: ApntFilter) => void;
}

@observer
export class ParentApntFilterScreen extends BaseScreen<ApntFilterParams> {
  statuses = optionsOf('预约', '到访', '爽约');
  sorts = optionsOf('添加时间倒序', '添加时间正序', '预约时间倒序', '预约时间正序');
  store = new FilterStore<ApntFilter>(
    { startTime: this.params.startTime, endTime: this.params.endTime, status: this.params.status, sort: this.params.sort },
    this.params.callBack,
  );

  render() {
    const { store } = this;
    return (
      <FilterPage store={store}>
        <TagsView tagTitle="预约状态" tagData={this.statuses} {...store.one('status')} />
        <TimeView timeText="预约起止时间" {...store.days('startTime', 'endTime')} />
        <TagsView tagTitle="排序规则" tagData={this.sorts} tagType="two" {...store.one('sort')} last />
      </FilterPage>
    );
  }
}
