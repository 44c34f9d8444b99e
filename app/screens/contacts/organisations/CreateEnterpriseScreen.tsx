import { observer } from 'mobx-react';
import { FormPage, Input, VkSelect } from '../../../forms';
import { BaseScreen } from '../../../navigation/BaseScreen';
import { CreateEnterpriseStore } from './CreateEnterpriseStore';

const nameRules = [{ required: true, message: '真实姓名不能为空' }];

@observer
export class CreateEnterpriseScreen extends BaseScreen {
  store = new CreateEnterpriseStore();

  componentDidMount() {
    void this.store.initData();
  }

  render() {
    const { tenantSizeArr, areaArr, initData } = this.store;
    return (
      <FormPage store={this.store} submitText="确定" submitStyle={{ marginTop: 50 }}>
        <Input id="enterpriseName" label="企业/团队名称" placeholder="请填写真实名称" required rules={nameRules} />
        <VkSelect id="staffSize" label="人员规模" placeholder="请选择" options={tenantSizeArr} onNoOptions={initData} />
        <VkSelect id="area" label="所在地区" placeholder="请选择" options={areaArr} onNoOptions={initData} cols={3} last />
      </FormPage>
    );
  }
}
