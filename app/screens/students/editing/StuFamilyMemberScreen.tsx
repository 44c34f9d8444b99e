import { ScrollView } from 'react-native';
import DynamicForm, { Input } from '../../../forms';
import { BaseScreen } from '../../../navigation/BaseScreen';
import { Header } from '../../../navigation/ScreenFrame';
import { RegExp } from '../../../services/utils';
import { AppHeaderButtons, Item } from '../../../ui/views/AppHeaderButtons';
import { type FamilyMemberParams, FamilyMemberStore } from './FamilyMemberStore';

const nameRules = [
  { pattern: RegExp.username, message: '请输入正确的姓名' },
  { required: true, message: '家长姓名不能为空' },
];
const phoneRules = [
  { pattern: RegExp.phone, message: '请输入手机号或固定电话' },
  { required: true, message: '联系方式不能为空' },
];

/** Adds a further contact of a student, or changes one. */
export class StuFamilyMemberScreen extends BaseScreen<FamilyMemberParams> {
  store = new FamilyMemberStore(this.params);

  renderSave = () => (
    <AppHeaderButtons>
      <Item title="保存" onPress={this.store.save} />
    </AppHeaderButtons>
  );

  render() {
    const { name, phone } = this.params.contactInfo ?? {};
    return (
      <ScrollView keyboardShouldPersistTaps="handled" automaticallyAdjustKeyboardInsets>
        <Header headerRight={this.renderSave} />
        <DynamicForm ref={this.store.onFormRef} asksToLeave>
          <Input id="parentName" label="姓名" placeholder="请输入姓名" required maxLength={10} initialValue={name} rules={nameRules} />
          <Input
            id="phoneNumber"
            label="电话号码"
            placeholder="请输入"
            required
            keyboardType="phone-pad"
            initialValue={phone}
            rules={phoneRules}
            last
          />
        </DynamicForm>
      </ScrollView>
    );
  }
}
