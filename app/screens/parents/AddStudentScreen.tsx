import { List } from '@ant-design/react-native';
import { observer } from 'mobx-react';
import { Image, ScrollView, StyleSheet } from 'react-native';
import DynamicForm, { Input, VkSelect } from '../../forms';
import { BaseScreen } from '../../navigation/BaseScreen';
import { RegExp } from '../../services/utils';
import { AvatarCropper } from '../../ui/pictures/AvatarPhoto';
import { RadioGroupField } from '../../ui/rows/RadioGroupField';
import { AskToLeave } from '../../ui/views/AskToLeave';
import { GreySpacer } from '../../ui/views/GreySpacer';
import { LGButton } from '../../ui/views/LGButton';
import { AddStudentStore } from './AddStudentStore';

const genders = [
  { label: '男', value: 1 },
  { label: '女', value: 0 },
];

const required = (message: string) => [{ required: true, message }];

const nameRules = [{ pattern: RegExp.username, message: '请输入正确的姓名' }, ...required('请输入学员姓名')];
const genderRules = required('请选择学员性别');
const gradeRules = required('请选择学员年级');
const schoolRules = required('请输入学员学校');

@observer
export class AddStudentScreen extends BaseScreen<{ id: string }> {
  store = new AddStudentStore(this.params.id!);

  render() {
    const { onFormRef, photo, avatar, gradeList, hasInput, submit } = this.store;
    const picture = avatar ? { uri: avatar } : require('../../images/stu_default_avartar.png');
    return (
      <ScrollView keyboardShouldPersistTaps="handled" automaticallyAdjustKeyboardInsets>
        <AskToLeave when={hasInput} title="是否放弃本次编辑？" cancelStr="继续编辑" confirmStr="放弃" />
        <List>
          <List.Item arrow="horizontal" onPress={photo.choose} extra={<Image source={picture} style={styles.avatar} />}>
            头像
          </List.Item>
        </List>
        <GreySpacer />
        <DynamicForm ref={onFormRef}>
          <Input id="name" label="姓名" placeholder="请输入学员姓名" required maxLength={10} rules={nameRules} />
          <RadioGroupField id="gender" title="性别" required showError data={genders} initialValue={1} rules={genderRules} />
          <VkSelect id="grade" label="年级" placeholder="请选择学员年级" required options={gradeList} rules={gradeRules} />
          <Input id="school" label="学校" placeholder="请输入学员学校" required maxLength={10} rules={schoolRules} last />
        </DynamicForm>
        <LGButton colors={['#0098ED', '#45C9FF']} style={styles.submit} onPress={submit}>
          确认添加
        </LGButton>
        <AvatarCropper avatar={photo} />
      </ScrollView>
    );
  }
}

const styles = StyleSheet.create({
  avatar: { width: 37, height: 37, borderRadius: 5 },
  submit: { alignSelf: 'center', width: 308, marginVertical: 40 },
});
