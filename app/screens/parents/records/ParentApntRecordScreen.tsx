import { BaseScreen } from '../../../navigation/BaseScreen';
import { navigate } from '../../../navigation/NavigationService';
import type { ParentVisitRecord } from '../../../services/visits/VisitRecord';
import { OnEventInFront } from '../../../ui/views/OnEvent';
import { listedRow } from './listedRow';
import { ParentApntItemView } from './ParentApntItemView';
import { ParentApntListStore } from './ParentApntListStore';
import { ParentOwnList } from './ParentOwnList';

const HEIGHT = 80;
const row = listedRow(HEIGHT);

/** All appointments with a parent. */
export class ParentApntRecordScreen extends BaseScreen<{ parentId: string; disableEdit?: boolean }> {
  store = new ParentApntListStore(this.params.parentId);

  openFilter = () => {
    const { params, setFilter } = this.store;
    navigate('ParentApntFilterScreen', { ...params, callBack: setFilter });
  };

  renderRow = (visit: ParentVisitRecord) => (
    <ParentApntItemView
      item={visit}
      disableEdit={this.params.disableEdit}
      parentId={this.params.parentId}
      delCallback={this.store.dropRow}
      style={row}
    />
  );

  render() {
    return (
      <>
        <OnEventInFront name="ParentVisitNoti" run={this.store.reloadInPlace} />
        <ParentOwnList
          store={this.store}
          placeholder="请输入邀约人姓名"
          countTitle="记录总数(条):"
          rowHeight={HEIGHT}
          renderRow={this.renderRow}
          openFilter={this.openFilter}
        />
      </>
    );
  }
}
