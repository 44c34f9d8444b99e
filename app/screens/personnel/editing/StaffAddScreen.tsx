import { observer } from 'mobx-react';
import { FormPage, Input } from '../../../forms';
import { FieldRow, PickRow } from '../../../forms/rows';
import { ShownRow } from '../../../forms/suites/ShownRow';
import { BaseScreen } from '../../../navigation/BaseScreen';
import { RegExp } from '../../../services/utils';
import { GreySpacer } from '../../../ui/views/GreySpacer';
import { Loaded } from '../../../ui/views/Loaded';
import type { PhoneCheckStore } from './PhoneCheckStore';
import { DepartmentField, RoleField } from './PickFields';
import { emailRules, nameRules } from './rules';
import { type StaffAddParams, StaffAddStore, type StaffDraft } from './StaffAddStore';

/** Only for a number that somebody had who worked here before. */
const FileRow = observer(({ check }: { check: PhoneCheckStore }) =>
  check.personnelVisible ? (
    <FieldRow>
      <PickRow label="人事档案" required text={check.staffSelectText} onPress={check.showModal} />
    </FieldRow>
  ) : null,
);

/** Adds a colleague, or changes one who has not joined yet. */
@observer
export class StaffAddScreen extends BaseScreen<StaffAddParams> {
  store = new StaffAddStore(this.params);
  phoneRules = [
    { pattern: RegExp.mobilePhone, message: '请输入正确的手机号' },
    { required: true, message: '请输入手机号' },
    this.store.phoneCheck.rule,
  ];

  componentWillUnmount() {
    this.store.phoneCheck.stop();
  }

  renderForm = ({ name, phone, sn, email, depIds, depNames, roleIds, roleNames }: StaffDraft) => {
    const { currentOrg, phoneCheck, onPhoneChange } = this.store;
    return (
      <FormPage store={this.store} submitText="完成">
        <GreySpacer />
        <Input id="name" label="姓名" placeholder="请输入" maxLength={10} required rules={nameRules(name)} initialValue={name} />
        <Input
          id="phone"
          label="手机"
          placeholder="请输入"
          keyboardType="phone-pad"
          required
          rules={this.phoneRules}
          initialValue={phone}
          onChange={onPhoneChange}
        />
        <FileRow check={phoneCheck} />
        <GreySpacer />
        <ShownRow label="机构" text={currentOrg.name} />
        <DepartmentField
          id="depIds"
          label="部门"
          placeholder="请选择"
          orgId={currentOrg.id}
          initialValue={depIds}
          initialShowValue={depNames}
        />
        <RoleField id="roleIds" label="角色" placeholder="请选择" initialValue={roleIds} initialShowValue={roleNames} last />
        <GreySpacer />
        <Input id="sn" label="工号" placeholder="请输入" maxLength={30} initialValue={sn} />
        <Input
          id="email"
          label="邮箱"
          placeholder="请输入"
          keyboardType="email-address"
          rules={emailRules('请输入正确的邮箱')}
          initialValue={email}
          last
        />
      </FormPage>
    );
  };

  render() {
    return (
      <Loaded data={this.store.userData} load={this.store.initData}>
        {this.renderForm}
      </Loaded>
    );
  }
}
