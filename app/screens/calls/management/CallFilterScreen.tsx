import { observer } from 'mobx-react';
import DynamicForm, { Input, VkDepartment } from '../../../forms';
import { BaseScreen } from '../../../navigation/BaseScreen';
import { PersonResourceType } from '../../../services/contacts/personKinds';
import { FilterPage } from '../../../ui/filter/FilterPage';
import { RouteSelectField } from '../../../ui/rows/RouteSelectField';
import { type CallFilterParams, CallFilterStore, rangeText } from './CallFilterStore';

@observer
export class CallFilterScreen extends BaseScreen<CallFilterParams> {
  store = new CallFilterStore(this.params);

  render() {
    const { filterParams, formKey, setForm } = this.store;
    const { departmentIdList, userId, familyId, callerNum, calleeNum, duration, dataRang } = filterParams;
    return (
      <FilterPage store={this.store}>
        <DynamicForm key={formKey} ref={setForm}>
          <VkDepartment
            multiple
            id="departmentIdList"
            label="部门"
            placeholder="请选择"
            initialValue={departmentIdList}
            navigation={this.props.navigation}
            departmentSelectScreen="DepartmentSelectScreen"
          />
          <RouteSelectField
            id="userId"
            label="员工姓名"
            placeholder="请选择"
            page="SelectMemberScreen"
            pageProps={{ multiple: false }}
            initialValue={userId}
            initialShowStr={userId?.[0]?.name}
          />
          <RouteSelectField
            id="familyId"
            label="家长姓名"
            placeholder="请选择"
            page="SelectParentsScreen"
            pageProps={{ type: PersonResourceType.parent }}
            initialValue={familyId}
            initialShowStr={familyId?.[0]?.name}
          />
          <Input id="callerNum" label="主叫号码" placeholder="请输入号码" keyboardType="phone-pad" initialValue={callerNum} />
          <Input id="calleeNum" label="被叫号码" placeholder="请输入号码" keyboardType="phone-pad" initialValue={calleeNum} />
          <RouteSelectField
            id="duration"
            label="通话时长(s)"
            placeholder="请选择"
            page="SelectDurationScreen"
            initialValue={duration}
            initialShowStr={rangeText(duration)}
          />
          <RouteSelectField
            id="dataRang"
            label="联系时间"
            placeholder="请选择"
            page="SelectTimeScreen"
            lines={2}
            initialValue={dataRang}
            initialShowStr={rangeText(dataRang)}
            last
          />
        </DynamicForm>
      </FilterPage>
    );
  }
}
