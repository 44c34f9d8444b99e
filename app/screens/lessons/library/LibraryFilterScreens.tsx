import { observer } from 'mobx-react';
import { Input, VkDate, VkMultiSelect, VkSelect } from '../../../forms';
import { FormsView } from '../../../forms/FormsView';
import { BaseScreen } from '../../../navigation/BaseScreen';
import { FilterPage } from '../../../ui/filter/FilterPage';
import { degrees } from './choice';
import { type LibraryFilterParams, LibraryFilterStore } from './LibraryFilterStore';

const states = [
  { label: '全部', value: 'all' },
  { label: '未审批', value: 'pending' },
  { label: '已审批', value: 'approved' },
  { label: '审批拒绝', value: 'rejected' },
];

/** The fields of both filters. */
const commonFields = ({ initial, year, grades }: LibraryFilterStore) => [
  <VkSelect key="degree" id="applyDegree" label="适用学生" placeholder="请选择" options={degrees} initialValue={initial.applyDegree} />,
  <VkDate key="year" id="applyYear" label="年份" placeholder="请选择" type="year" format="YYYY年" initialValue={year} />,
  <VkSelect key="grade" id="gradeId" label="年级" placeholder="请选择" options={grades} initialValue={initial.grade} last />,
];

@observer
export class LibraryFilterScreen extends BaseScreen<LibraryFilterParams> {
  store = new LibraryFilterStore(this.params, this.params.callBack, '确定重置参数吗？');

  componentDidMount() {
    void this.store.loadOrgs();
  }

  render() {
    const { store } = this;
    return (
      <FilterPage store={store} load={store.loadGrades}>
        <FormsView key={store.round} formRef={store.setForm}>
          <VkMultiSelect id="orgId" label="选择子机构" options={store.orgs} initialValue={store.initial.orgs} />
          {commonFields(store)}
        </FormsView>
      </FilterPage>
    );
  }
}

@observer
export class PersonalLibraryFilterScreen extends BaseScreen<LibraryFilterParams & { isHandout: boolean }> {
  store = new LibraryFilterStore(this.params, this.params.callBack, '确定重置吗？');

  render() {
    const { store } = this;
    return (
      <FilterPage store={store} load={store.loadGrades}>
        <FormsView key={store.round} formRef={store.setForm}>
          {this.params.isHandout ? (
            <Input id="approvalStatus" label="审批条件" editable={false} initialValue="已审批" />
          ) : (
            <VkSelect
              id="approvalStatus"
              label="审批条件"
              placeholder="请选择"
              options={states}
              initialValue={store.initial.approvalStatus}
            />
          )}
          {commonFields(store)}
        </FormsView>
      </FilterPage>
    );
  }
}
