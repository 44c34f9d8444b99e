import { observer } from 'mobx-react';
import { FilterPage } from '../../../ui/filter/FilterPage';
import { TagsView } from '../../../ui/filter/TagsView';
import { TimeView } from '../../../ui/filter/TimeView';
import { APPOINTMENTS, VISITS } from '../lists/VisitFilters';
import type { VisitFilterStore } from './VisitFilterStore';

interface VisitFilterPageProps {
  store: VisitFilterStore;
  /** The tab of the list that is filtered. */
  tab: number;
  asksForReceptionist?: boolean;
}

export const VisitFilterPage = observer(({ store, tab, asksForReceptionist }: VisitFilterPageProps) => {
  const isOfAppointments = tab === APPOINTMENTS;
  return (
    <FilterPage store={store} load={store.channels.load}>
      {tab === VISITS && (
        <>
          <TagsView tagTitle="是否签约" tagData={store.signs} {...store.one('signStatus')} />
          {asksForReceptionist && <TagsView tagTitle="是否有接待人" tagData={store.receptionists} {...store.one('hasReceptionist')} />}
          <TagsView tagTitle="距离上次到访间隔" tagData={store.intervals} {...store.one('lastTimeStatus')} />
        </>
      )}
      <TagsView tagTitle="到访渠道" tagData={store.channels.data ?? []} {...store.many('channels')} />
      <TagsView tagTitle="到访目的" tagData={store.purposes} {...store.many('purposes')} />
      <TagsView tagTitle="随行人员" tagData={store.accompanies} {...store.many('accompanies')} />
      <TimeView
        timeText={isOfAppointments ? '预约到访日期' : '选择日期'}
        {...store.days('beginDate', 'endDate')}
        last={!isOfAppointments}
      />
      {isOfAppointments && <TimeView timeText="添加日期" {...store.days('createdAtStart', 'createdAtEnd')} last />}
    </FilterPage>
  );
});
