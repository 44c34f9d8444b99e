import { List } from '@ant-design/react-native';
import { observer } from 'mobx-react';
import { StyleSheet, Text, View } from 'react-native';
import { FormPage, Input, required } from '../../../forms';
import { ShownRow } from '../../../forms/suites/ShownRow';
import { BaseScreen } from '../../../navigation/BaseScreen';
import { maintainTypes } from '../../../services/students/MaintainRecord';
import { RegExp } from '../../../services/utils';
import { Icon } from '../../../ui/icons';
import { ChipRadioField } from '../../../ui/rows/ChipRadioField';
import { RouteSelectField } from '../../../ui/rows/RouteSelectField';
import { theme } from '../../../ui/theme';
import { StuMaintainRecordAddStore } from './StuMaintainRecordAddStore';

const types = maintainTypes.map(({ id, name }) => ({ label: name, value: id }));
const staffPicker = { limitNum: 100, title: '是否确定选择', isFormGoPage: true };

const typeRules = required('请选择维护类型');
const nameRules = [{ pattern: RegExp.username, message: '请输入正确的维护对象' }, ...required('请输入维护对象')];
const durationRules = [{ pattern: /^\d+$/, message: '请输入正确的维护时长' }, ...required('请输入维护时长')];

const AttachedForm = observer(({ store: { apply, openForm } }: { store: StuMaintainRecordAddStore }) => (
  <List.Item
    onPress={openForm}
    extra={
      <View style={styles.attached}>
        <Icon name="tianjia" size={16} color={theme.brand_primary} />
        <Text style={styles.attachedText}>{apply ? '已添加' : '添加记录'}</Text>
      </View>
    }
  >
    会议记录
  </List.Item>
));

@observer
export class StuMaintainRecordAddScreen extends BaseScreen<{ studentId: string }> {
  store = new StuMaintainRecordAddStore(this.params.studentId);

  componentDidMount() {
    void this.store.operator.load();
  }

  render() {
    const { store } = this;
    return (
      <FormPage store={store}>
        <ChipRadioField id="type" title="维护类型" required showError data={types} rules={typeRules} onChange={store.onTypeChange} />
        <ShownRow label="操作人" text={store.operator.data?.name} />
        <RouteSelectField
          id="partakeUsers"
          label="参与员工"
          placeholder="请选择"
          showError
          page="ContactSelectorScreen"
          pageProps={staffPicker}
          limitShowLength={2}
        />
        <Input id="familyName" label="维护对象" placeholder="请输入" required maxLength={20} rules={nameRules} />
        <Input
          id="duration"
          label="维护时长(分钟)"
          placeholder="请输入"
          required
          keyboardType="numeric"
          rules={durationRules}
          onChange={store.onDurationChange}
        />
        <AttachedForm store={store} />
      </FormPage>
    );
  }
}

const styles = StyleSheet.create({
  attached: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  attachedText: { fontSize: theme.font_size_subhead, color: theme.brand_primary },
});
