import { FormPage, Input } from '../../../forms';
import { BaseScreen } from '../../../navigation/BaseScreen';
import { RegExp } from '../../../services/utils';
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

  render() {
    const { name, phone } = this.params.contactInfo ?? {};
    return (
      <FormPage store={this.store} inHeader submitText="保存">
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
      </FormPage>
    );
  }
}
