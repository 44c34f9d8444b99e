import { Button } from '@ant-design/react-native';
import { useMemo, useRef, useState } from 'react';
import { ScrollView, Text } from 'react-native';
import DynamicForm from '../../forms';
import type { FormObject } from '../../forms/FormObject';
import { isFilled, type StoredItem, storedValues } from '../../forms/record/storedValues';
import { FormContentFold } from '../../forms/record/views/FormContentFold';
import { componentsInfo, TemplateFormatter } from '../../forms/template';
import { useRegions } from './useRegions';

const template = componentsInfo.controlLibrary.map(({ name, settings }) => new settings({ id: name }));

/** A form made of a template with every control as it stands in the palette: log in before opening it. */
export function TemplateScreen({ navigation }: { navigation: any }) {
  const form = useRef<FormObject>(null);
  const regions = useRegions();
  const [{ stored, missing, times }, setSubmitted] = useState({ stored: [] as StoredItem[], missing: '', times: 0 });

  const items = useMemo(
    () =>
      TemplateFormatter.formatData(template, '', '', '王静', 'u0001', '13800138001', undefined, regions, stored).filter(
        (item) => item !== null,
      ),
    [regions, stored],
  );

  const submit = () => {
    const values = form.current!.getFieldsValue();
    const unfilled = items.filter((item) => item.props.required && !isFilled(item, values));
    setSubmitted({
      stored: storedValues(items, values),
      missing: unfilled.map(({ componentName }) => componentName).join(' '),
      times: times + 1,
    });
  };

  return (
    <ScrollView>
      {regions && <DynamicForm navigation={navigation} key={times} ref={form} items={items} />}
      <Button type="primary" onPress={submit}>
        提交，然后再次打开
      </Button>
      <Text>还没有填写：{missing}</Text>
      <FormContentFold unHide formId="" formContentsData={stored.map((item, index) => ({ ...item, setting: template[index] }))} />
    </ScrollView>
  );
}
