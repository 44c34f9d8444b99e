import { type ReactNode, useRef, useState } from 'react';
import { ScrollView, type StyleProp, type ViewStyle } from 'react-native';
import { HeaderButton } from '../navigation/HeaderButton';
import { AskToLeave } from '../ui/views/AskToLeave';
import { SubmitButton } from '../ui/views/SubmitButton';
import type { EngineServices } from './contract';
import { DynamicForm, type DynamicFormProps } from './DynamicForm';
import { FormObject } from './FormObject';

export interface FormPageStore {
  /** `new FormObject()`: the page binds its rows to it. A store that reads nothing there needs none. */
  readonly form?: FormObject;
  /** Checks the form, sends it and closes the screen. */
  submit: () => unknown;
  /** Whether the user would lose something by leaving. Without it, that is whether any row was changed. */
  hasInput?: () => boolean;
}

interface FormPageProps extends Pick<DynamicFormProps, 'items'>, EngineServices {
  store: FormPageStore;
  /** The rows. What has no `id` is only shown between them. */
  children?: ReactNode;
  submitText?: string;
  /** The form is sent from the screen's header. */
  inHeader?: boolean;
  /** The form deletes something. */
  isRed?: boolean;
  /** Nothing can be sent yet. */
  disabled?: boolean;
  submitStyle?: StyleProp<ViewStyle>;
  /** Below the button. */
  footer?: ReactNode;
}

/** A form that fills its screen, over the button that sends it. Whoever leaves it half filled is asked first. */
export function FormPage({ store, children, submitText = '提交', inHeader, isRed, disabled, submitStyle, footer, ...rows }: FormPageProps) {
  const [form] = useState(() => store.form ?? new FormObject());
  const scroll = useRef<ScrollView>(null);
  const [places] = useState(() => new Map<string, number>());
  const submit = async () => {
    await store.submit();
    // The button is at the end of the form: the wrong row may be out of sight.
    const wrong = form.firstWrong;
    if (wrong) scroll.current?.scrollTo({ y: places.get(wrong) ?? 0, animated: true });
  };
  return (
    <ScrollView ref={scroll} keyboardShouldPersistTaps="handled" automaticallyAdjustKeyboardInsets>
      <AskToLeave when={store.hasInput ?? form.hasChanges} />
      <DynamicForm {...rows} form={form} onRowLayout={(id, top) => places.set(id, top)}>
        {children}
      </DynamicForm>
      {inHeader ? (
        <HeaderButton title={submitText} onPress={() => void submit()} />
      ) : (
        <SubmitButton title={submitText} isRed={isRed} disabled={disabled} style={submitStyle} onPress={submit} />
      )}
      {footer}
    </ScrollView>
  );
}
