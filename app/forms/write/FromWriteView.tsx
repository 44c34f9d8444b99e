import { observer } from 'mobx-react';
import { useEffect, useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ReloadView } from '../../ui/views/ReloadView';
import type { Person } from '../controls/VkContact';
import type { FormObject } from '../FormObject';
import { FormPage } from '../FormPage';
import { pickerRoutes, servicesOf } from '../platformServices';
import type { FormProcess } from './FormProcess';
import { type FormWriteOptions, FormWriteStore } from './FormWriteStore';
import { entryOf, ProcessPanel } from './ProcessPanel';

interface DecidersProps extends Pick<FormWriteOptions, 'navigation'> {
  process: FormProcess;
  form: FormObject;
}

/** A component of its own, so that the form is not drawn again when the process changes. */
const Deciders = observer(function Deciders({ process, form, navigation }: DecidersProps) {
  useEffect(() => process.follow(form), [process, form]);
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
  const services = useMemo(() => servicesOf(requests), [requests]);

  useEffect(() => {
    void store.load();
    return store.close;
  }, [store]);

  if (store.hasFailed)
    return (
      <View style={styles.failure}>
        <ReloadView text="表单没有加载出来" onReload={store.load} />
      </View>
    );
  if (!store.items) return null;
  return (
    <FormPage store={store} items={store.items} navigation={navigation} {...services}>
      {store.process && <Deciders process={store.process} form={store.form} navigation={navigation} />}
    </FormPage>
  );
});

const styles = StyleSheet.create({ failure: { flex: 1, paddingBottom: FooterHeight } });
