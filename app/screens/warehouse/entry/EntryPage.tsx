import { type ReactNode, useRef, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import DynamicForm, { Textarea } from '../../../forms';
import { GreySpacer } from '../../../ui/views/GreySpacer';
import { BLUE_GRADIENT, LGButton } from '../../../ui/views/LGButton';
import type { EntryStore } from './EntryStore';

interface EntryPageProps {
  store: EntryStore;
  /** The rows above the note. */
  children: ReactNode;
  noteRows: number;
}

/** A slip or a check to fill in. A submit that stops shows the first row that is wrong: from the button it may be out of sight. */
export function EntryPage({ store, children, noteRows }: EntryPageProps) {
  const scroll = useRef<ScrollView>(null);
  const [places] = useState(() => new Map<string, number>());
  const submit = async () => {
    await store.submit();
    const wrong = store.form?.firstWrong;
    if (wrong) scroll.current?.scrollTo({ y: places.get(wrong) ?? 0, animated: true });
  };
  return (
    <ScrollView ref={scroll} keyboardShouldPersistTaps="handled" automaticallyAdjustKeyboardInsets>
      <DynamicForm ref={store.onFormRef} asksToLeave onRowLayout={(id, top) => places.set(id, top)}>
        {children}
        <GreySpacer />
        <Textarea id="note" label="备注" placeholder="请输入" rows={noteRows} count={100} last />
      </DynamicForm>
      <LGButton colors={BLUE_GRADIENT} style={styles.submit} onPress={submit}>
        提交
      </LGButton>
    </ScrollView>
  );
}

const styles = StyleSheet.create({ submit: { alignSelf: 'center', width: 308, marginTop: 30, marginBottom: 30 + FooterHeight } });
