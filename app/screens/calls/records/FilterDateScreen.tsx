import { observer } from 'mobx-react';
import { BaseScreen } from '../../../navigation/BaseScreen';
import { FilterPage } from '../../../ui/filter/FilterPage';
import { TimeView } from '../../../ui/filter/TimeView';
import { type CallFilterParams, FilterDateStore } from './FilterDateStore';
import { PickerViews } from './PickerViews';

@observer
export class FilterDateScreen extends BaseScreen<CallFilterParams> {
  store = new FilterDateStore(this.params);

  componentDidMount() {
    void this.store.loadOrganisations();
  }

  render() {
    const { organisations, values, change, days } = this.store;
    return (
      <FilterPage store={this.store}>
        {!this.params.type && (
          <PickerViews
            pickerTitle="子机构选择"
            initialValue={values.orgId}
            data={organisations.map(({ id, name }) => ({ label: name, value: id }))}
            onChangePickerValue={(orgId) => change({ orgId })}
          />
        )}
        <TimeView timeText="发起起止时间" {...days('startTime', 'endTime')} last />
      </FilterPage>
    );
  }
}
