import { VisitRow } from '../../../crm/visits/VisitRow';
import { BaseScreen } from '../../../navigation/BaseScreen';
import { navigate } from '../../../navigation/NavigationService';
import type { ParentVisitRecord } from '../../../services/visits/VisitRecord';
import { OnEventInFront } from '../../../ui/views/OnEvent';
import { listedRow } from './listedRow';
import { ParentOwnList } from './ParentOwnList';
import { ParentVisitListStore } from './ParentVisitListStore';

const HEIGHT = 75;
const row = listedRow(HEIGHT);

const renderRow = (visit: ParentVisitRecord) => <VisitRow visit={visit} style={row} />;

/** All visits of a parent. */
export class ParentVisitListScreen extends BaseScreen<{ id: string }> {
  store = new ParentVisitListStore(this.params.id);

  openFilter = () => {
    const { params, setFilter } = this.store;
    navigate('ParentVisitFilterScreen', { ...params, callBack: setFilter });
  };

  render() {
    return (
      <>
        <OnEventInFront name="ParentVisitNoti" run={this.store.reloadInPlace} />
        <ParentOwnList
          store={this.store}
          placeholder="请输入接待人姓名"
          countTitle="记录总数(条):"
          rowHeight={HEIGHT}
          renderRow={renderRow}
          openFilter={this.openFilter}
        />
      </>
    );
  }
}
