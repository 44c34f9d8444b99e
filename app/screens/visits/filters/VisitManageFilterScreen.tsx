import { BaseScreen } from '../../../navigation/BaseScreen';
import type { HeaderOptions } from '../../../navigation/routeTypes';
import { emitAppEvent } from '../../../services/notices/appEvents';
import { visitStatusNames } from '../../../services/visits/VisitRecord';
import { daysAround, nothingBut, typeOf } from '../lists/VisitFilters';
import type { VisitManageFilterStore } from '../reception/VisitManageFilterStore';
import { VisitFilterPage } from './VisitFilterPage';
import { VisitFilterStore } from './VisitFilterStore';

interface VisitManageFilterParams {
  /** The tab of the list. */
  type: number;
  filters: VisitManageFilterStore;
}

/** Narrows one of the front desk's lists. */
export class VisitManageFilterScreen extends BaseScreen<VisitManageFilterParams> {
  static options: HeaderOptions = ({ route }) => ({
    title: `${visitStatusNames[typeOf((route.params as VisitManageFilterParams).type)]}列表筛选`,
  });

  private readonly tab = this.params.type;
  store = new VisitFilterStore(
    this.params.filters.filterParamsArr[this.tab],
    (filter) => {
      this.params.filters.setFilterParams(this.tab, filter);
      emitAppEvent('VisitManage', this.tab);
    },
    nothingBut(daysAround(0, 0)),
  );

  render() {
    return <VisitFilterPage store={this.store} tab={this.tab} asksForReceptionist />;
  }
}
