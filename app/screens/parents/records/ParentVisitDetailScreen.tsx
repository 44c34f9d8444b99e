import { observer } from 'mobx-react';
import { BaseScreen } from '../../../navigation/BaseScreen';
import type { ParentVisitRecord } from '../../../services/visits/VisitRecord';
import { DetailsView } from '../../../ui/details/DetailsView';
import { isStrNull } from '../../../ui/details/formatters';
import { Loaded } from '../../../ui/views/Loaded';
import { ParentVisitStore } from './ParentVisitStore';
import { visitRows } from './visitRows';

@observer
export class ParentVisitDetailScreen extends BaseScreen<{ data: ParentVisitRecord }> {
  store = new ParentVisitStore(this.params.data.id);

  render() {
    const { data, load, planForms } = this.store;
    return (
      <Loaded data={data} load={load} loadsOnFocus>
        {(visit) => <DetailsView detailsData={visitRows(visit, planForms, isStrNull(visit.phone))} />}
      </Loaded>
    );
  }
}
