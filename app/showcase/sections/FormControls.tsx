import { Button } from '@ant-design/react-native';
import { useRef } from 'react';
import DynamicForm, {
  Input,
  NumberInput,
  Switch,
  Textarea,
  VkAmount,
  VkDate,
  VkDateRange,
  VkDescription,
  VkMultiInput,
  VkMultiSelect,
  VkRating,
  VkSelect,
} from '../../forms';
import type { FormObject } from '../../forms/FormObject';
import { GreySpacer } from '../../ui/views/GreySpacer';

const longLabel = '监护人的常用联系方式和备注';
const longText = '广东省深圳市南山区科技园南区高新南一道六号八楼八零三室，进门后右转';

const grades = ['一年级', '二年级', '三年级', '四年级', '五年级', '六年级'].map((label, value) => ({ label, value }));
const subjects = ['语文', '数学', '英语', '物理', '化学', '生物', '历史', '地理', '信息技术与人工智能基础'];

export function FormControls() {
  const form = useRef<FormObject>(null);
  return (
    <>
      <DynamicForm ref={form}>
        <Input id="text" label="学生姓名" required placeholder="请输入" rules={['required']} />
        <Input id="textFilled" label="学校" initialValue="育才实验小学" clear />
        <Input id="textFixed" label="学员编号" initialValue="20230518001" editable={false} />
        <Input id="textFixedLong" label={longLabel} initialValue={longText} editable={false} />
        <Input id="textLong" label={longLabel} initialValue={longText} />
        <Input id="textLines" label="家庭住址" initialValue={longText} multiline />
        <Input id="phone" label="手机号码" type="phone" placeholder="请输入" rules={['mobilePhone']} />
        <NumberInput id="number" label="年龄" initialValue="1.5" />
        <GreySpacer />
        <Textarea id="area" label="备注" required placeholder="请输入" count={30} rules={['required']} />
        <Textarea id="areaFilled" label={longLabel} initialValue={longText} count={180} rows={4} />
        <GreySpacer />
        <VkAmount id="amount" label="报销金额" required placeholder="请输入" rules={['required']} />
        <VkAmount id="amountFilled" label={longLabel} initialValue={1234567890.12} />
        <VkDescription
          id="description"
          description="报销单据请在每月二十五日之前交到财务室，逾期顺延到下个月。"
          url="www.example.com"
          hiddenInForm
        />
        <GreySpacer />
        <Switch id="switch" label="接收通知" />
        <Switch id="switchOn" label={longLabel} initialValue />
        <Switch id="switchFixed" label="已锁定" initialValue disabled />
        <VkSelect id="select" label="年级" required placeholder="请选择" options={grades} rules={['required']} />
        <VkSelect id="selectFilled" label="科目" options={subjects} initialValue="数学" />
        <VkSelect id="selectLong" label={longLabel} options={[longText, '其他']} initialValue={longText} />
        <VkSelect id="selectFixed" label="校区" options={['南山校区']} initialValue="南山校区" disabled />
        <VkMultiSelect id="multi" label="兴趣科目" required placeholder="请选择" options={subjects} rules={['required']} />
        <VkMultiSelect id="multiFilled" label="学过的年级" options={grades} initialValue={grades.slice(0, 5)} />
        <VkRating id="rating" label="服务态度" />
        <VkRating id="ratingFilled" label={longLabel} allowHalf initialValue={3.5} />
        <GreySpacer />
        <VkDate id="date" label="出生日期" required placeholder="请选择" rules={['required']} />
        <VkDate id="dateTime" label="预约时间" type="datetime" initialValue={new Date(2026, 8, 1, 8, 30)} />
        <VkDate id="year" label="入学年份" type="year" initialValue={new Date(2026, 0, 1)} format="YYYY年" />
        <VkDate id="dateFixed" label={longLabel} initialValue={new Date(2026, 8, 1)} disabled />
        <VkDateRange
          id={['start', 'end', 'duration']}
          label={['开始时间', '结束时间']}
          placeholder={['请选择', '请选择']}
          type="datetime"
          required
          rules={['required']}
          calcDuration
          durationLabel="时长"
        />
        <GreySpacer />
        <VkMultiInput id="phones" label="备用电话" maxLine={5} />
        <VkMultiInput
          id="phonesFilled"
          label="紧急电话"
          maxLine={3}
          initialValue={[
            { name: '', phone: '13800138000' },
            { name: '', phone: '010-12345678' },
          ]}
          last
        />
      </DynamicForm>
      <Button type="primary" onPress={() => form.current!.validateFields()}>
        提交
      </Button>
    </>
  );
}
