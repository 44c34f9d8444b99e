import { observer } from 'mobx-react';
import { useEffect, useMemo, useState } from 'react';
import { Loaded } from '../../ui/views/Loaded';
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

  useEffect(() => store.close, [store]);

  return (
    <Loaded data={store.items} load={store.load}>
      {(items) => (
        <FormPage store={store} items={items} disabled={!items.length} navigation={navigation} {...services}>
          {store.process && <Deciders process={store.process} form={store.form} navigation={navigation} />}
        </FormPage>
      )}
    </Loaded>
  );
});
