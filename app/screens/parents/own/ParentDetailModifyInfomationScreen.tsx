import { Button, List } from '@ant-design/react-native';
import { observer } from 'mobx-react';
import { ScrollView } from 'react-native';
import DynamicForm, { Input, Textarea, VkMultiInput, VkSelect } from '../../../forms';
import { FieldRow, PickRow } from '../../../forms/rows';
import { BaseScreen } from '../../../navigation/BaseScreen';
import type { ParentRecord } from '../../../services/parents/ParentRecord';
import { RegExp } from '../../../services/utils';
import { AvatarView } from '../../../ui/views/AvatarView';
import { GreySpacer } from '../../../ui/views/GreySpacer';
import { Loaded } from '../../../ui/views/Loaded';
import { InformationStore } from './InformationStore';
import { submitStyle } from './submitStyle';

const nameRules = [
  { required: true, message: '姓名不能为空' },
  { pattern: RegExp.username, message: '请输入正确的姓名' },
];

const ShownRow = ({ label, text }: { label: string; text?: string }) => (
  <FieldRow>
    <PickRow label={label} text={text} />
  </FieldRow>
);

@observer
export class ParentDetailModifyInfomationScreen extends BaseScreen<{ id: string }> {
  store = new InformationStore(this.params.id!);

  renderForm = (family: ParentRecord) => {
    const { onFormRef, eduList, degreeList, save } = this.store;
    return (
      <ScrollView keyboardShouldPersistTaps="handled" automaticallyAdjustKeyboardInsets>
        <GreySpacer />
        <List>
          <List.Item extra={<AvatarView uri={family.avatar} name={family.name} size={34} />}>家长头像</List.Item>
        </List>
        <GreySpacer />
        <DynamicForm ref={onFormRef} asksToLeave>
          <Input id="name" label="录入姓名" placeholder="请输入姓名" required rules={nameRules} initialValue={family.name} />
          <ShownRow label="注册姓名" text={family.registerName} />
          <ShownRow label="联系方式" text={family.phone} />
          <VkMultiInput id="backPhones" label="备用电话" placeholder="请输入" maxLine={5} initialValue={family.backPhones ?? []} />
          <Textarea
            id="address"
            label="家庭住址"
            placeholder="如道路、门牌号、小区、楼栋号、单元室等"
            rows={4}
            count={30}
            initialValue={family.address}
          />
          <GreySpacer />
          <Textarea id="workName" label="工作单位" placeholder="请输入工作单位" count={15} initialValue={family.workName} />
          <GreySpacer />
          <Input id="position" label="职位" placeholder="请输入职位" multiline maxLength={6} initialValue={family.position} />
          <VkSelect id="edu" label="学历" placeholder="请选择" options={eduList} initialValue={family.edu} />
          <VkSelect id="degree" label="学位" placeholder="请选择" options={degreeList} initialValue={family.degree} />
          <Textarea id="mark" label="备注" placeholder="请输入一段与家长相关的简要描述" count={200} initialValue={family.note} last />
        </DynamicForm>
        <Button type="primary" style={submitStyle} onPress={save}>
          保存
        </Button>
      </ScrollView>
    );
  };

  render() {
    const { family, load } = this.store;
    return (
      <Loaded data={family} load={load}>
        {this.renderForm}
      </Loaded>
    );
  }
}
