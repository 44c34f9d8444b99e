import type { ReactNode, Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { GreySpacer } from '../ui/views/GreySpacer';
import { DynamicForm } from './DynamicForm';
import type { FormObject } from './FormObject';

interface FormsViewProps {
  formRef?: Ref<FormObject>;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** A short form, such as a filter. */
export const FormsView = ({ formRef, style, children }: FormsViewProps) => (
  <DynamicForm ref={formRef} style={[{ backgroundColor: '#FFF' }, style]}>
    <GreySpacer />
    {children}
  </DynamicForm>
);
