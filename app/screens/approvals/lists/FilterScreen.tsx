import { observer } from 'mobx-react';
import { BaseScreen } from '../../../navigation/BaseScreen';
import { AuditStatus, FormDetailNavigateType } from '../../../services/approvals/AuditDetailInterFace';
import { FilterPage } from '../../../ui/filter/FilterPage';
import { TagsView } from '../../../ui/filter/TagsView';
import { TimeView } from '../../../ui/filter/TimeView';
import { AuditFilterStore } from './AuditFilterStore';
import { AuditStatusLabel } from './auditLists';
import type { AuditFilter } from './AuditListStore';

export interface AuditFilterParams {
  /** The list from which the filter was opened. */
  AuditType: `${FormDetailNavigateType}`;
  filterParams: AuditFilter;
  callBack: (filter: AuditFilter) => void;
}

const states = [AuditStatus.APPROVED, AuditStatus.REJECTED, AuditStatus.PENDING, AuditStatus.CANCEL].map((id) => ({
  id,
  name: AuditStatusLabel[id]!.text,
}));

const claims: { [type in FormDetailNavigateType]?: string } = {
  [FormDetailNavigateType.COPY_ME]: '抄送',
  [FormDetailNavigateType.SHARE_ME]: '分享',
};

@observer
export class FilterScreen extends BaseScreen<AuditFilterParams> {
  store = new AuditFilterStore(this.params.filterParams, this.params.callBack);

  render() {
    const { store } = this;
    const { AuditType } = this.params;
    const isWaiting = AuditType === FormDetailNavigateType.APPROVING;
    return (
      <FilterPage store={store}>
        {!isWaiting && <TagsView tagTitle="审批状态" tagData={states} {...store.one('selectedGrades')} />}
        <TimeView timeText="发起起止时间" {...store.days('startTime', 'endTime')} last={isWaiting} />
        {!isWaiting && (
          <TimeView timeText={`${claims[AuditType!] ?? '审批'}起止时间`} {...store.days('claimStartTime', 'claimEndTime')} last />
        )}
      </FilterPage>
    );
  }
}
