import { List } from '@ant-design/react-native';
import { observer } from 'mobx-react';
import { FormPage, Input, Textarea, VkMultiInput, VkSelect } from '../../../forms';
import { ShownRow } from '../../../forms/suites/ShownRow';
import { BaseScreen } from '../../../navigation/BaseScreen';
import type { ParentRecord } from '../../../services/parents/ParentRecord';
import { RegExp } from '../../../services/utils';
import { AvatarView } from '../../../ui/views/AvatarView';
import { GreySpacer } from '../../../ui/views/GreySpacer';
import { Loaded } from '../../../ui/views/Loaded';
import { type EditedParent, InformationStore } from './InformationStore';

const nameRules = [
  { required: true, message: '姓名不能为空' },
  { pattern: RegExp.username, message: '请输入正确的姓名' },
];

const PictureRow = ({ family: { avatar, name } }: { family: ParentRecord }) => (
  <List.Item extra={<AvatarView uri={avatar} name={name} size={34} />}>家长头像</List.Item>
);

@observer
export class ParentDetailModifyInfomationScreen extends BaseScreen<{ id: string }> {
  store = new InformationStore(this.params.id);

  renderForm = ({ family, eduList, degreeList }: EditedParent) => (
    <FormPage store={this.store} submitText="保存">
      <GreySpacer />
      <PictureRow family={family} />
      <GreySpacer />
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
    </FormPage>
  );

  render() {
    const { data, load } = this.store;
    return (
      <Loaded data={data} load={load}>
        {this.renderForm}
      </Loaded>
    );
  }
}
