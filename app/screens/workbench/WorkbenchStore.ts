import { action, observable } from 'mobx';
import { AuditApi } from '../../services/AuditApi';
import { FormApi } from '../../services/FormApi';
import { DEFAULT_FORM_ICON } from '../../services/settings';
import { approvalTiles } from './approvalTiles';
import type { FunctionGroup } from './FunctionGrid';
import type { Tile } from './IconGrid';

/** Forms that belong to nothing else: the office's own. */
const OFFICE_FORMS = 1;

export class WorkbenchStore {
  @observable.ref accessor routers: FunctionGroup[] = [];
  @observable.ref accessor formDatas: Tile[] = [];
  @observable accessor isLoading = true;

  async getWorkForm() {
    const forms = await FormApi.getWorkForm(OFFICE_FORMS);
    this.setFormDatas((forms ?? []).map(({ id, name, icon }) => ({ id, text: name, icon: icon || DEFAULT_FORM_ICON })));
  }

  async updateBadge() {
    this.setRouters([approvalTiles(await AuditApi.getAuditNumber())]);
  }

  /** Each time the tab comes to the front. What is shown stays when the platform doesn't answer. */
  fetchData = async () => {
    await Promise.allSettled([this.getWorkForm(), this.updateBadge()]);
    this.endLoading();
  };

  @action private setRouters(routers: FunctionGroup[]) {
    this.routers = routers;
  }

  @action private setFormDatas(tiles: Tile[]) {
    this.formDatas = tiles;
  }

  @action private endLoading() {
    this.isLoading = false;
  }
}
