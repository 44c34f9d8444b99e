import { useFocusEffect } from '@react-navigation/native';
import { observer } from 'mobx-react';
import { useCallback } from 'react';
import { AppState, ScrollView, StyleSheet } from 'react-native';
import { BaseScreen } from '../../../navigation/BaseScreen';
import { theme } from '../../../ui/theme';
import { OnFocus } from '../../../ui/views/OnFocus';
import { ReloadView } from '../../../ui/views/ReloadView';
import { SignHeadView } from './SignHeadView';
import { SignStore } from './SignStore';
import { SignView } from './SignView';

const EVERY = 10_000;

/** Shows the new day as soon as it begins, and loads again whenever the user returns to the app. */
function StayCurrent({ store }: { store: SignStore }) {
  useFocusEffect(
    useCallback(() => {
      const timer = setInterval(store.turnDay, EVERY);
      const subscription = AppState.addEventListener('change', (state) => state === 'active' && store.comeBack());
      return () => {
        clearInterval(timer);
        subscription.remove();
      };
    }, [store]),
  );
  return null;
}

@observer
export class SignScreen extends BaseScreen {
  store = new SignStore();

  render() {
    const { store } = this;
    return (
      <ScrollView style={styles.page} contentContainerStyle={styles.content}>
        <OnFocus run={store.initData} />
        <StayCurrent store={store} />
        <SignHeadView store={store} />
        {store.hasFailed && <ReloadView onReload={store.reload} />}
        {store.punches && <SignView store={store} />}
      </ScrollView>
    );
  }
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: theme.fill_base },
  content: { flexGrow: 1, paddingBottom: theme.v_spacing_xl },
});
