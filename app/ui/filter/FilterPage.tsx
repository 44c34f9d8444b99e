import { useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { theme } from '../theme';
import { FilterFooter } from './FilterFooter';
import { type LoadOffer, Offer } from './Offer';

interface FilterPageProps {
  store: { reset: () => void; confirm: () => boolean };
  /** Loads what the fields offer. */
  load?: LoadOffer;
  /** The fields, one under the other. */
  children: ReactNode;
}

/** A filter screen below its header: its fields over the two buttons. "确定" also closes it. */
export function FilterPage({ store, load, children }: FilterPageProps) {
  const navigation = useNavigation();
  const confirm = () => {
    // A second tap comes while the screen is already on its way out.
    if (navigation.isFocused() && store.confirm()) navigation.goBack();
  };
  return (
    <View style={styles.page}>
      <ScrollView keyboardShouldPersistTaps="handled" automaticallyAdjustKeyboardInsets style={styles.fields}>
        {load && <Offer load={load} />}
        {children}
      </ScrollView>
      <FilterFooter onReset={store.reset} onConfirm={confirm} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  fields: { flex: 1, backgroundColor: theme.fill_base },
});
