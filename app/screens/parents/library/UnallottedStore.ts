import { emitAppEvent } from '../../../services/notices/appEvents';
import { InfoLibApi, type InfoPubRecord, type StaffUser } from '../../../services/parents/InfoLibApi';
import { infoUnallotSorts } from '../../../services/parents/leadConstants';
import { showSuccess } from '../../../ui/loading/loading';
import { InfoPubListStore } from './InfoPubListStore';

/** Parents whom nobody looks after yet. */
export class UnallottedStore extends InfoPubListStore {
  protected readonly fetch = InfoLibApi.offsetUnallotedList;
  readonly sorts = infoUnallotSorts;
  readonly verb = '分配';

  since = ({ intoTime }: InfoPubRecord) => ({ label: '入库时间', time: intoTime });

  protected search = (text: string) => ({ name: text, owner: text });

  protected async give(ids: string[], { userId }: StaffUser) {
    if (!(await this.changeTicked(() => InfoLibApi.allocParentInfo(ids, userId)))) return;
    emitAppEvent('InfoPubRefresh');
    await showSuccess('分配成功', 1.5);
    this.takeAway(ids);
  }
}
