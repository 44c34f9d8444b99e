import { FormPage, VkDepartment } from '../../../forms';
import { BaseScreen } from '../../../navigation/BaseScreen';
import { RouteSelectField } from '../../../ui/rows/RouteSelectField';
import { GreySpacer } from '../../../ui/views/GreySpacer';
import { ShareEditStore, type ShareParams } from './ShareEditStore';

export class CloudDiskToSharedScreen extends BaseScreen<ShareParams> {
  store = new ShareEditStore(this.params);

  render() {
    const { filterParams, userName } = this.store;
    return (
      <FormPage store={this.store} inHeader submitText="确定">
        <GreySpacer />
        <RouteSelectField
          id="userId"
          label="成员"
          placeholder="请选择"
          page="SelectMemberScreen"
          pageProps={{ multiple: true }}
          initialValue={filterParams.userId}
          initialShowStr={userName}
        />
        <VkDepartment multiple id="departmentIdList" label="部门" placeholder="请选择" initialValue={filterParams.departmentIdList} />
      </FormPage>
    );
  }
}
