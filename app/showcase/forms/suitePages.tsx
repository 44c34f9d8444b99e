import { Button } from '@ant-design/react-native';
import { type ComponentType, useMemo, useRef, useState } from 'react';
import { ScrollView, Text } from 'react-native';
import DynamicForm from '../../forms';
import type { FormItem } from '../../forms/DynamicForm';
import type { FormObject } from '../../forms/FormObject';
import { getComponentSettings, TemplateFormatter } from '../../forms/template';
import { useRegions } from './useRegions';

const people = (...names: string[]) => names.map((name, index) => ({ userId: `p${index}`, name }));

export const refund = {
  studentName: '欧阳晨曦',
  orderId: 'DD20260901000018',
  orderPeriod: 60,
  orderAmount: 1234500,
  orderTime: '2026/09/01 10:30',
  orderSubmitter: '李明',
  refundPeriodCardList: [
    { id: 'KSK20260901000018', name: '数学', period: 20 },
    { id: 'KSK20260901000019', name: '信息技术与人工智能基础', period: 10 },
  ],
  refundPeriod: 30,
  refundAmount: 617250,
};

const studentLeave = {
  leaveStudent: people('欧阳晨曦'),
  leaveDate: '2026-10-08',
  leaveTimeStart: '08:00',
  leaveTimeEnd: '10:00',
  leaveClassName: '数学',
  leavePeriodCardName: '初三数学一对一课时卡',
  leaveTeacher: people('刘洋', '陈思雨'),
  studentManager: people('王静'),
};

/** A form of one suite, made of its template as a form page makes it. */
const suitePage = (componentName: string, given?: object) =>
  function SuitePage({ navigation }: { navigation: any }) {
    const form = useRef<FormObject>(null);
    const [value, setValue] = useState('');
    const regions = useRegions();
    const items = useMemo(() => {
      const template = [getComponentSettings(componentName, { id: 'suite' })];
      return TemplateFormatter.formatData(template, '', '', '王静', 'u0001', '13800138001', given, regions) as FormItem[];
    }, [regions]);
    return (
      <ScrollView>
        <DynamicForm navigation={navigation} ref={form} items={items} />
        <Button onPress={() => setValue(JSON.stringify(form.current!.getFieldValue('suite') ?? null, null, 1))}>看看表单里有什么</Button>
        <Text>{value}</Text>
      </ScrollView>
    );
  };

/** Log in before opening them. */
export const suitePages: Record<string, ComponentType<any>> = {
  请假: suitePage('Leave'),
  补卡: suitePage('Adjustment'),
  入职: suitePage('Entry'),
  离职: suitePage('Resignation'),
  出差: suitePage('Travel'),
  推荐单: suitePage('Recommendation'),
  退费: suitePage('RefundApprove', refund),
  学员请假: suitePage('StudentLeave', studentLeave),
};
