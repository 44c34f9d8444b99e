import { BaseScreen } from '../../../navigation/BaseScreen';
import type { HeaderOptions } from '../../../navigation/routeTypes';
import { nothingBut } from '../lists/VisitFilters';
import { filterTitles, firstDaysOf, type VisitFilterParams } from '../mine/ownFilters';
import { VisitFilterPage } from './VisitFilterPage';
import { VisitFilterStore } from './VisitFilterStore';

/** Narrows one of the inviter's own lists. */
export class VisitFilterScreen extends BaseScreen<VisitFilterParams> {
  static options: HeaderOptions = ({ route }) => ({ title: (route.params as VisitFilterParams).title });

  private readonly tab = filterTitles.indexOf(this.params.title);
  store: VisitFilterStore;

  constructor(props: BaseScreen<VisitFilterParams>['props']) {
    super(props);
    const { title: _, callBack, ...filter } = this.params;
    this.store = new VisitFilterStore(filter, callBack, nothingBut(firstDaysOf(this.tab)));
  }

  render() {
    return <VisitFilterPage store={this.store} tab={this.tab} />;
  }
}
