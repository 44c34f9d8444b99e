import { Button } from '@ant-design/react-native';
import { useRef, useState } from 'react';
import { ScrollView, Text } from 'react-native';
import DynamicForm, {
  NumberInput,
  VkAddress,
  VkAmount,
  VkAnnex,
  VkCalculate,
  VkContact,
  VkDepartment,
  VkImagePicker,
  VkLocation,
  VkSplitLine,
} from '../../forms';
import type { FormObject } from '../../forms/FormObject';
import { FormMapKeys } from '../../services/settings';
import { GreySpacer } from '../../ui/views/GreySpacer';
import { useRegions } from './useRegions';

const longLabel = '监护人的常用联系方式和备注';
const wang = [{ userId: 'u0001', name: '王静' }];
const total = [{ id: 'price' }, '*', { id: 'count' }];

/** The controls that work with the platform: log in before opening them. */
export function ControlsScreen({ navigation }: { navigation: any }) {
  const form = useRef<FormObject>(null);
  const [values, setValues] = useState('');
  const regions = useRegions();
  return (
    <ScrollView>
      <DynamicForm navigation={navigation} ref={form}>
        <VkImagePicker id="pictures" label="图片" required />
        <VkImagePicker id="photos" label={longLabel} takePhotoUpload />
        <VkAnnex id="annex" label="附件" required />
        <GreySpacer />
        <VkContact id="contacts" label="联系人" multiple placeholder="请选择" />
        <VkContact id="contact" label={longLabel} required userInfo={wang} placeholder="请选择" />
        <VkDepartment id="departments" label="部门" multiple placeholder="请选择" />
        <GreySpacer />
        <VkAddress id="address" label="地址" required addrType="detailAddr" adressData={regions} placeholder="请选择" />
        <VkAddress
          id="home"
          label={longLabel}
          addrType="detailAddr"
          adressData={regions}
          initialValue={{ province: '新疆维吾尔自治区', city: '乌鲁木齐市', prefecture: '沙依巴克区', detail: '友好北路三百号' }}
        />
        <VkAddress id="city" label="城市" addrType="simpleAddr" adressData={regions} placeholder="请选择" />
        <VkLocation id="location" label="定位" required placeholder="获取" andrordKey={FormMapKeys.androidKey} />
        <GreySpacer />
        <VkSplitLine id="dotted" />
        <VkAmount id="price" label="单价" initialValue="0.1" upper={false} />
        <NumberInput id="count" label="数量" initialValue="3" />
        <VkSplitLine id="solid" label="合计" lineType="solid" />
        <VkCalculate id="twice" label="两份" formula={[{ id: 'total' }, '*', 2]} />
        <VkCalculate id="total" label="总价" formula={total} />
        <VkSplitLine id="bold" label="" lineType="bold" />
        <VkSplitLine id="none" label="没有线" lineType="none" />
      </DynamicForm>
      <Button onPress={() => setValues(JSON.stringify(form.current!.getFieldsValue(), null, 1))}>看看表单里有什么</Button>
      <Text>{values}</Text>
    </ScrollView>
  );
}
