import { type ReactNode, useRef, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import DynamicForm from '../../../forms';
import { AskToLeave } from '../../../ui/views/AskToLeave';
import { BLUE_GRADIENT, LGButton } from '../../../ui/views/LGButton';
import type { VisitFormStore } from './VisitFormStore';

/** A form over its button. A submit that stops shows the first row that is wrong: from the button it may be out of sight. */
export function VisitFormPage({ store, children }: { store: VisitFormStore; children: ReactNode }) {
  const scroll = useRef<ScrollView>(null);
  const [places] = useState(() => new Map<string, number>());
  const submit = async () => {
    await store.submit();
    const wrong = store.form?.firstWrong;
    if (wrong) scroll.current?.scrollTo({ y: places.get(wrong) ?? 0, animated: true });
  };
  return (
    <ScrollView ref={scroll} keyboardShouldPersistTaps="handled" automaticallyAdjustKeyboardInsets>
      <AskToLeave when={store.hasInput} />
      <DynamicForm ref={store.onFormRef} onRowLayout={(id, top) => places.set(id, top)}>
        {children}
      </DynamicForm>
      <LGButton colors={BLUE_GRADIENT} style={styles.submit} onPress={submit}>
        提交
      </LGButton>
    </ScrollView>
  );
}

const styles = StyleSheet.create({ submit: { alignSelf: 'center', width: 308, marginTop: 30, marginBottom: 30 + FooterHeight } });
