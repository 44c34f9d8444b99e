import { Button } from '@ant-design/react-native';
import { observer } from 'mobx-react';
import { ScrollView, StyleSheet } from 'react-native';
import DynamicForm, { Input, VkSelect } from '../../../forms';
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
    const { onFormRef, tenantSizeArr, areaArr, onCreateEnterprise } = this.store;
    return (
      <ScrollView keyboardShouldPersistTaps="handled" automaticallyAdjustKeyboardInsets>
        <DynamicForm ref={onFormRef} asksToLeave>
          <Input id="enterpriseName" label="企业/团队名称" placeholder="请填写真实名称" required rules={nameRules} />
          <VkSelect id="staffSize" label="人员规模" placeholder="请选择" options={tenantSizeArr} />
          <VkSelect id="area" label="所在地区" placeholder="请选择" options={areaArr} cols={3} last />
        </DynamicForm>
        <Button type="primary" style={styles.button} onPress={onCreateEnterprise}>
          确定
        </Button>
      </ScrollView>
    );
  }
}

const styles = StyleSheet.create({ button: { marginTop: 50, marginHorizontal: 20 } });
