import { emitAppEvent } from '../../../services/notices/appEvents';
import { InfoLibApi, type InfoPubRecord, type StaffUser } from '../../../services/parents/InfoLibApi';
import { infoAllotSorts } from '../../../services/parents/leadConstants';
import { showSuccess } from '../../../ui/loading/loading';
import { InfoPubListStore } from './InfoPubListStore';

/** Parents whom somebody looks after. */
export class AllottedStore extends InfoPubListStore {
  protected readonly fetch = InfoLibApi.offsetAllocatedList;
  readonly sorts = infoAllotSorts;
  readonly verb = '转让';

  since = ({ allocationTime }: InfoPubRecord) => ({ label: '分配时间', time: allocationTime });

  protected search = (text: string) => ({ name: text, owner: text, phone: text });

  protected async give(ids: string[], { userId, name }: StaffUser) {
    if (!(await this.changeTicked(() => InfoLibApi.transferParentInfo(ids, userId)))) return;
    emitAppEvent('InfoPubTransferred');
    void showSuccess('转让成功');
    this.handOver(ids, { owner: { name }, allocationTime: new Date().toISOString() });
  }
}
