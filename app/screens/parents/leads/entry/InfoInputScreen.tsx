import { observer } from 'mobx-react';
import { StyleSheet, Text } from 'react-native';
import { FormPage, Input, Textarea, VkMultiInput, VkMultiSelect, VkSelect } from '../../../../forms';
import { BaseScreen } from '../../../../navigation/BaseScreen';
import { CoachingPurposes, Grades } from '../../../../services/parents/leadConstants';
import { RegExp } from '../../../../services/utils';
import { theme } from '../../../../ui/theme';
import { GreySpacer } from '../../../../ui/views/GreySpacer';
import { ParentRemarkTagsField } from '../fields/ParentRemarkTagsField';
import { ParentTagsField } from '../fields/ParentTagsField';
import { sourceRow } from '../fields/sourceRow';
import { ParentOwnerField, ParentSharerField } from '../fields/staffFields';
import { InfoInputStore } from './InfoInputStore';

const nameRules = [
  { pattern: RegExp.username, message: '请输入正确的姓名' },
  { required: true, message: '家长姓名不能为空' },
];

const IntentionCaption = () => <Text style={styles.caption}>填写家长的咨询意向,可以更有针对性地帮助家长</Text>;

@observer
export class InfoInputScreen extends BaseScreen {
  store = new InfoInputStore();

  componentDidMount() {
    void this.store.options.load();
  }

  render() {
    const { phoneRules, setPhone, options } = this.store;
    const [sources, subjects] = options.data ?? [];
    return (
      <FormPage store={this.store}>
        <GreySpacer />
        <Input id="parentName" label="家长姓名" placeholder="请输入" required rules={nameRules} />
        <Input
          id="phoneNumber"
          label="联系方式"
          placeholder="请输入"
          required
          keyboardType="phone-pad"
          rules={phoneRules}
          onChange={setPhone}
        />
        <VkMultiInput id="backPhones" label="备用电话" placeholder="请输入" maxLine={5} initialValue={[]} last />
        <GreySpacer />
        <Textarea id="address" label="家庭住址" placeholder="请输入" count={50} last />
        <GreySpacer />
        <Textarea id="workName" label="工作单位" placeholder="请输入" count={30} last />
        <GreySpacer />
        <ParentTagsField id="parentTags" />
        <GreySpacer />
        <ParentRemarkTagsField id="stuTags" />
        <GreySpacer />
        {sourceRow(sources, options.load)}
        <ParentOwnerField id="owner" />
        <ParentSharerField id="sharer" last />
        <GreySpacer />
        <IntentionCaption />
        <Textarea id="stuSchool" label="学生学校" placeholder="请输入" count={15} />
        <VkSelect id="intentionGrade" label="意向年级" placeholder="请选择" options={Grades} />
        <VkMultiSelect id="intentionSubjects" label="意向科目" placeholder="请选择" options={subjects} onNoOptions={options.load} />
        <VkMultiSelect id="coachingPurposes" label="辅导目的" placeholder="请选择" options={CoachingPurposes} last />
      </FormPage>
    );
  }
}

const styles = StyleSheet.create({
  caption: {
    paddingHorizontal: theme.h_spacing_lg,
    paddingVertical: theme.v_spacing_md,
    fontSize: 15,
    color: '#4A4A4A',
    backgroundColor: theme.fill_body,
  },
});
