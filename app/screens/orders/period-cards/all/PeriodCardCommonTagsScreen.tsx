import { observer } from 'mobx-react';
import { BaseScreen } from '../../../../navigation/BaseScreen';
import { CardUse } from '../../../../services/orders/PeriodCardRecord';
import { FilterPage } from '../../../../ui/filter/FilterPage';
import { TagsView } from '../../../../ui/filter/TagsView';
import { TimeView } from '../../../../ui/filter/TimeView';
import { InputView } from '../../../../ui/rows/InputView';
import { type PeriodCardFilterParams, PeriodCardFilterStore } from './PeriodCardFilterStore';

/** The filter of a list of period cards. */
@observer
export class PeriodCardCommonTagsScreen extends BaseScreen<PeriodCardFilterParams> {
  store = new PeriodCardFilterStore(this.params);
  /** `TagsView` writes into its options, so each screen has its own copies. */
  private readonly uses = [
    { id: CardUse.normal, name: '正常' },
    { id: CardUse.overdue, name: '超过排课有效期' },
    { id: CardUse.hasInvalid, name: '存在失效课时' },
    { id: CardUse.exhausted, name: '课时耗尽' },
  ];
  private readonly scheduling = [
    { id: 1, name: '可排课' },
    { id: 0, name: '不可排课' },
  ];

  renderInUse() {
    const { one, numbers } = this.store;
    return (
      <>
        <TagsView tagTitle="课时卡使用情况" tagType="two" tagData={this.uses} {...one('useStatus')} />
        <TagsView tagTitle="可排课情况" tagData={this.scheduling} {...one('enableScheduling')} />
        <InputView
          inputTitle="库存课时"
          minValue={0}
          maxValue={9999}
          placeholderStr="请输入开始课时"
          placeholderEnd="请输入结束课时"
          {...numbers('residuePeriodMin', 'residuePeriodMax')}
          last
        />
      </>
    );
  }

  render() {
    const { store } = this;
    return (
      <FilterPage store={store} load={store.fetchTags}>
        <TagsView tagTitle="我的职责" tagData={store.myDutySelect} {...store.many('duties')} />
        <TagsView tagTitle="科目" tagData={store.subjects} {...store.many('subjects')} />
        {this.params.type === 1 ? (
          this.renderInUse()
        ) : (
          <TimeView timeText="课时卡关闭起止时间" {...store.days('closeDateStart', 'closeDateEnd')} last />
        )}
      </FilterPage>
    );
  }
}
