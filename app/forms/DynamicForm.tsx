import { List } from '@ant-design/react-native';
import type { ListProps } from '@ant-design/react-native/lib/list/List';
import type { ComponentType, ReactElement, ReactNode, Ref } from 'react';
import { Children, cloneElement, Fragment, isValidElement, useContext, useImperativeHandle, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { emitAppEvent } from '../services/notices/appEvents';
import { theme } from '../ui/theme';
import { bindField, type FieldOptions } from './bindField';
import type { EngineServices } from './contract';
import { FormObject } from './FormObject';
import { FormServices } from './platformServices';

export interface FormItem {
  componentName: string;
  props: { id: string | string[]; [prop: string]: any };
}

export interface DynamicFormProps extends EngineServices, Pick<ListProps, 'renderHeader' | 'renderFooter' | 'style'> {
  /** Receives the form object, with which the host reads, sets and checks the fields. */
  ref?: Ref<FormObject>;
  /** The host's own form object, instead of the one that `ref` receives. */
  form?: FormObject;
  items?: FormItem[];
  children?: ReactNode;
  onChange?: (id: any, value: any) => void;
  /** How the fields of custom children are bound. */
  options?: FieldOptions;
  noBorder?: boolean;
  /** Called with the place at which each row with an id begins. */
  onRowLayout?: (id: string, top: number) => void;
}

function controlNamed(name: string): ComponentType<any> | undefined {
  // Loaded only when it is needed, because some controls contain a form themselves.
  const controls = require('./controls');
  return Object.hasOwn(controls, name) ? controls[name] : undefined;
}

/** The rows that a screen passes in, including those inside fragments. A row with an id keeps its state when it moves. */
const rowsOf = (children: ReactNode, path = ''): ReactElement<any>[] =>
  Children.toArray(children)
    .filter(isValidElement<any>)
    .flatMap((child) => {
      const place = path + child.key;
      if (child.type === Fragment) return rowsOf(child.props.children, place);
      return [cloneElement(child, { key: child.props.id ? String(child.props.id) : place })];
    });

/** Screens also put rows of their own into a form. Such a row is a field when `custom` is set on it or on its component. */
const isCustom = ({ props, type }: ReactElement<any>) => props.custom ?? (type as { custom?: boolean }).custom;

/**
 * The rows of an edit screen or of a form template, bound to one form object:
 *
 *     <DynamicForm ref={store.setForm}>
 *       <Input id="name" label="姓名" required rules={[{ required: true, message: '姓名不能为空' }]} />
 *     </DynamicForm>
 */
export function DynamicForm(props: DynamicFormProps) {
  const {
    ref,
    form: own,
    items = [],
    children,
    onChange,
    options,
    renderHeader,
    renderFooter,
    noBorder = true,
    style,
    onRowLayout,
    ...given
  } = props;
  const services = { ...useContext(FormServices), ...given };
  const [form] = useState(() => own ?? new FormObject());
  useImperativeHandle(ref, () => form, [form]);

  const shared = (id: any) => ({
    form,
    ...services,
    onChange: (value: unknown) => {
      onChange?.(id, value);
      form.setFieldsValue({ [id]: value });
      emitAppEvent('VkDynamicFormValueChanged', { values: form.getFieldsValue() });
    },
  });

  const measured = (ids: string | string[], row: ReactElement) =>
    onRowLayout ? (
      <View key={row.key} onLayout={({ nativeEvent }) => [ids].flat().forEach((id) => onRowLayout(id, nativeEvent.layout.y))}>
        {row}
      </View>
    ) : (
      row
    );

  const renderItem = ({ componentName, props }: FormItem) => {
    const Control = controlNamed(componentName);
    if (!Control) return null;
    return measured(props.id, <Control key={String(props.id)} {...shared(props.id)} {...props} />);
  };

  const renderChild = (child: ReactElement<any>) => {
    const { id, initialValue, rules } = child.props;
    const row = cloneElement(child, { ...shared(id), ...child.props });
    const field = id && isCustom(child) ? bindField(form, id, initialValue, rules, options)(row) : row;
    return id ? measured(id, field) : field;
  };

  return (
    <FormServices.Provider value={services}>
      <List renderHeader={renderHeader} renderFooter={renderFooter} styles={noBorder ? borderless : undefined} style={[styles.list, style]}>
        <>
          {items.map(renderItem)}
          {rowsOf(children).map(renderChild)}
          <View style={{ height: noBorder ? 1 : 0 }} />
        </>
      </List>
    </FormServices.Provider>
  );
}

const styles = StyleSheet.create({ list: { flexGrow: 1, backgroundColor: theme.fill_base } });

const borderless = StyleSheet.create({ Body: { borderTopWidth: 0 }, BodyBottomLine: { height: 0 } });
