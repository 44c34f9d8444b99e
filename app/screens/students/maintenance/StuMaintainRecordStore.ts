import type { MaintainRecord, MaintainRecordType } from '../../../services/students/MaintainRecord';
import { type MaintainFilter, MyStudentApi } from '../../../services/students/MyStudentApi';
import { endOfDay, startOfDay } from '../../../services/utils/days';
import { ListStore } from '../../../ui/paging';

export interface MaintainRecordFilter {
  startTime?: Date;
  endTime?: Date;
  recordType?: MaintainRecordType[];
}

/** Everything that was done for a student's family, searched by the name of the colleague who did it. */
export class StuMaintainRecordStore extends ListStore<MaintainRecord, MaintainRecordFilter> {
  protected readonly fetch = MyStudentApi.getUpholdList;

  constructor(readonly stuId: string) {
    super();
  }

  protected request(): MaintainFilter {
    const { startTime, endTime, recordType } = this.params;
    return {
      id: this.stuId,
      name: this.searchString || undefined,
      startTime: startOfDay(startTime),
      endTime: endOfDay(endTime),
      types: recordType,
    };
  }
}
