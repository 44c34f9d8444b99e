import { Button } from '@ant-design/react-native';
import { useEffect, useRef, useState } from 'react';
import { ScrollView, Text } from 'react-native';
import DynamicForm from '../../forms';
import type { FormItem } from '../../forms/DynamicForm';
import type { FormObject } from '../../forms/FormObject';
import { type StoredItem, storedValues } from '../../forms/record/storedValues';
import { TemplateFormatter } from '../../forms/template';
import { AuditApi } from '../../services/approvals/AuditApi';
import { InfoLibApi } from '../../services/parents/InfoLibApi';

const EVERY_FIELD = 'approval-14';

async function loadItems() {
  const [regions, record] = await Promise.all([InfoLibApi.getAddress(), AuditApi.getAuditedDetail({ formId: EVERY_FIELD })]);
  const filled: StoredItem[] = JSON.parse(record.body);
  const refund = filled.find(({ componentName }) => componentName === 'RefundApprove')!.value;
  const items = TemplateFormatter.formatData(JSON.parse(record.formBody), '', '', '李明', 'u0002', '13800138002', refund, regions, filled);
  return items.filter((item) => item !== null);
}

/** A submitted form with every kind of field, opened to be filled in once more: log in before opening it. */
export function FilledAgainScreen({ navigation }: { navigation: any }) {
  const form = useRef<FormObject>(null);
  const [items, setItems] = useState<FormItem[]>([]);
  const [stored, setStored] = useState('');
  useEffect(() => {
    loadItems().then(setItems, () => {});
  }, []);
  return (
    <ScrollView>
      <DynamicForm navigation={navigation} ref={form} items={items} />
      <Button onPress={() => setStored(JSON.stringify(storedValues(items, form.current!.getFieldsValue())))}>看看会存下什么</Button>
      <Text>{stored}</Text>
    </ScrollView>
  );
}
