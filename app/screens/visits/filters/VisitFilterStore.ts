import dayjs from 'dayjs';
import { notice } from '../../../services/notices/notice';
import { MyVisitApi } from '../../../services/visits/MyVisitApi';
import { EscortType, LastVisitInterval, VisitPurpose } from '../../../services/visits/VisitRecord';
import { FilterStore } from '../../../ui/filter/FilterStore';
import { RecordStore } from '../../../ui/loading/RecordStore';
import type { VisitFilter } from '../lists/VisitFilters';

const optionsOf = (names: Record<number, string>) => Object.entries(names).map(([id, name]) => ({ id: Number(id), name }));

/** The choices of a filter screen of visits, with the options of its tags. */
export class VisitFilterStore extends FilterStore<VisitFilter> {
  readonly signs = [
    { id: 1, name: '已签约' },
    { id: 0, name: '未签约' },
  ];
  readonly receptionists = [
    { id: 1, name: '有' },
    { id: 0, name: '无' },
  ];
  readonly intervals = Object.entries(LastVisitInterval).map(([id, name]) => ({ id, name }));
  readonly purposes = optionsOf(VisitPurpose);
  readonly accompanies = optionsOf(EscortType);
  readonly channels = new RecordStore('加载渠道中...', () => MyVisitApi.getChannels());

  confirm() {
    const { beginDate, endDate } = this.values;
    if (beginDate && endDate && !dayjs(beginDate).isAfter(endDate, 'day')) return super.confirm();
    notice.text('所选时段无效，开始时间必须小于结束时间');
    return false;
  }
}
