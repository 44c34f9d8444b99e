import { Button } from '@ant-design/react-native';
import { useRef } from 'react';
import DynamicForm, { Input, NumberInput, Textarea, VkAmount, VkDescription, VkMultiInput } from '../../forms';
import type { FormObject } from '../../forms/FormObject';
import { GreySpacer } from '../../ui/views/GreySpacer';

const longLabel = '监护人的常用联系方式和备注';
const longText = '广东省深圳市南山区科技园南区高新南一道六号八楼八零三室，进门后右转';

/** Each control empty, filled, wrong and with long texts; the button shows what is wrong with the empty ones. */
export function FormControls() {
  const form = useRef<FormObject>(null);
  return (
    <>
      <DynamicForm ref={form}>
        <Input id="text" label="学生姓名" required placeholder="请输入" rules={['required']} />
        <Input id="textFilled" label="学校" initialValue="育才实验小学" clear />
        <Input id="textFixed" label="学员编号" initialValue="20230518001" editable={false} />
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
