import { observer } from 'mobx-react';
import { type ReactElement, useEffect, useMemo, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { FieldError } from '../../ui/rows/FieldParts';
import { theme } from '../../ui/theme';
import { LGButton } from '../../ui/views/LGButton';
import { ReloadView } from '../../ui/views/ReloadView';
import type { Person } from '../controls/VkContact';
import { DynamicForm, type FormItem } from '../DynamicForm';
import { pickerRoutes, servicesOf } from '../platformServices';
import type { FormProcess } from './FormProcess';
import { type FormWriteOptions, FormWriteStore } from './FormWriteStore';
import { entryOf, ProcessPanel } from './ProcessPanel';
import { faultOfSuite, isMissing, isSuite } from './required';

/** The rows of an application don't show which of them is missing, so this line below them does. */
const SuiteFault = observer(function SuiteFault({ store, item }: { store: FormWriteStore; item: FormItem }) {
  const id = String(item.props.id);
  const isWrong = store.wasRefused && isMissing(item, { [id]: store.form?.getFieldValue(id) });
  return (
    <View style={styles.fault}>
      <FieldError messages={isWrong ? [faultOfSuite(item, store.form)] : undefined} />
    </View>
  );
});

/** A component of its own, so that the form is not drawn again when the process changes. */
const Deciders = observer(function Deciders({ process, navigation }: { process: FormProcess } & Pick<FormWriteOptions, 'navigation'>) {
  const choose = () => {
    const { copies } = process;
    navigation.navigate(pickerRoutes.contactSelectScreen, {
      selectedContacts: copies.map((person) => ({ ...person, selected: true })),
      callBack: (persons?: Person[]) => process.changeCopies(copies, persons),
    });
  };
  return <ProcessPanel data={process.tasks.map(entryOf)} onAdd={choose} />;
});

/** A form to fill in, with those who will decide on it. Calls back with what was filled in when it is handed over. */
export const FromWriteView = observer(function FromWriteView(props: FormWriteOptions) {
  const { requests, navigation } = props;
  const [store] = useState(() => new FormWriteStore(props));
  const scroll = useRef<ScrollView>(null);
  const [places] = useState(() => new Map<FormItem, number>());
  const services = useMemo(() => servicesOf(requests), [requests]);

  useEffect(() => {
    void store.load();
    return store.close;
  }, [store]);

  const submit = async () => {
    const wrong = await store.submit();
    if (wrong) scroll.current?.scrollTo({ y: places.get(wrong) ?? 0, animated: true });
  };

  const frame = (item: FormItem, row: ReactElement) => (
    <View onLayout={({ nativeEvent }) => places.set(item, nativeEvent.layout.y)}>
      {row}
      {isSuite(item) && <SuiteFault store={store} item={item} />}
    </View>
  );

  if (store.hasFailed)
    return (
      <View style={[styles.page, styles.failure]}>
        <ReloadView text="表单没有加载出来" onReload={store.load} />
      </View>
    );
  if (!store.items) return <View style={styles.page} />;
  return (
    <ScrollView ref={scroll} style={styles.page} keyboardShouldPersistTaps="handled" automaticallyAdjustKeyboardInsets>
      <DynamicForm ref={store.setForm} asksToLeave items={store.items} navigation={navigation} {...services} frame={frame} />
      {store.process && <Deciders process={store.process} navigation={navigation} />}
      <LGButton colors={['#1aaaF3', '#45C9FF']} style={styles.submit} onPress={submit}>
        提交
      </LGButton>
    </ScrollView>
  );
});

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: theme.fill_body },
  failure: { paddingBottom: FooterHeight },
  fault: { marginLeft: theme.h_spacing_lg },
  submit: { marginHorizontal: theme.h_spacing_lg, marginTop: 30, marginBottom: 30 + FooterHeight, backgroundColor: 'transparent' },
});
