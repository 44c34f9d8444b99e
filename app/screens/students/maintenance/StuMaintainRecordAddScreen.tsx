import { List } from '@ant-design/react-native';
import { observer } from 'mobx-react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import DynamicForm, { Input } from '../../../forms';
import { BaseScreen } from '../../../navigation/BaseScreen';
import { maintainTypes } from '../../../services/students/MaintainRecord';
import { RegExp } from '../../../services/utils';
import { Icon } from '../../../ui/icons';
import { ChipRadioField } from '../../../ui/rows/ChipRadioField';
import { RouteSelectField } from '../../../ui/rows/RouteSelectField';
import { theme } from '../../../ui/theme';
import { BLUE_GRADIENT, LGButton } from '../../../ui/views/LGButton';
import { StuMaintainRecordAddStore } from './StuMaintainRecordAddStore';

const types = maintainTypes.map(({ id, name }) => ({ label: name, value: id }));
const staffPicker = { limitNum: 100, title: '是否确定选择', isFormGoPage: true };

const required = (message: string) => [{ required: true, message }];

const typeRules = required('请选择维护类型');
const nameRules = [{ pattern: RegExp.username, message: '请输入正确的维护对象' }, ...required('请输入维护对象')];
const durationRules = [{ pattern: /^\d+$/, message: '请输入正确的维护时长' }, ...required('请输入维护时长')];

@observer
export class StuMaintainRecordAddScreen extends BaseScreen<{ studentId: string }> {
  store = new StuMaintainRecordAddStore(this.params.studentId!);

  componentDidMount() {
    void this.store.loadOperator();
  }

  render() {
    const { onFormRef, onTypeChange, onDurationChange, apply, openForm, submit } = this.store;
    return (
      <ScrollView keyboardShouldPersistTaps="handled" automaticallyAdjustKeyboardInsets contentContainerStyle={styles.page}>
        <DynamicForm ref={onFormRef} asksToLeave style={styles.form}>
          <ChipRadioField id="type" title="维护类型" required showError data={types} rules={typeRules} onChange={onTypeChange} />
          <Input id="operation" label="操作人" placeholder="请输入" editable={false} />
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
            onChange={onDurationChange}
            last
          />
        </DynamicForm>
        <List>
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
        </List>
        <View style={styles.space} />
        <LGButton colors={BLUE_GRADIENT} style={styles.submit} onPress={submit}>
          提交
        </LGButton>
      </ScrollView>
    );
  }
}

const styles = StyleSheet.create({
  page: { flexGrow: 1 },
  form: { flexGrow: 0 },
  attached: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  attachedText: { fontSize: theme.font_size_subhead, color: theme.brand_primary },
  space: { flex: 1 },
  submit: { alignSelf: 'center', width: 308, marginTop: 30, marginBottom: 30 + FooterHeight },
});
