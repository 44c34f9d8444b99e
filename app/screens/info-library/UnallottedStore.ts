import { action } from 'mobx';
import { emitAppEvent } from '../../services/appEvents';
import { infoUnallotSorts } from '../../services/crm/leadConstants';
import { InfoLibApi, type InfoPubRecord, type StaffUser } from '../../services/InfoLibApi';
import { attempt, showSuccess } from '../../ui/attempt';
import { InfoPubListStore } from './InfoPubListStore';

/** Parents whom nobody looks after yet. */
export class UnallottedStore extends InfoPubListStore {
  protected readonly fetch = InfoLibApi.offsetUnallotedList;
  readonly sorts = infoUnallotSorts;
  readonly verb = '分配';

  since = ({ intoTime }: InfoPubRecord) => ({ label: '入库时间', time: intoTime });

  protected search = (text: string) => ({ name: text, owner: text });

  protected async give(ids: string[], { userId }: StaffUser) {
    if (!(await attempt('', () => InfoLibApi.allocParentInfo(ids, userId)))) return;
    emitAppEvent('InfoPubRefresh');
    await showSuccess('分配成功', 1.5);
    this.refreshDataList(ids);
  }

  /** Some of them may have been found by another search: then nobody knows how many this one still has. */
  @action private refreshDataList(ids: string[]) {
    const gone = new Set(ids);
    const wasComplete = this.allLoaded;
    this.pageData = this.pageData.filter(({ id }) => !gone.has(id));
    this.total = Math.max(this.total - ids.length, this.pageData.length);
    this.selection.clear();
    if (!this.pageData.length || (this.allLoaded && !wasComplete)) void this.onRefresh();
  }
}
