import { observer } from 'mobx-react';
import { lazy, Suspense } from 'react';
import { StyleSheet, View } from 'react-native';
import { BaseScreen } from '../../../navigation/BaseScreen';
import type { ScreenProps } from '../../../navigation/routeTypes';
import { theme } from '../../../ui/theme';
import { Loaded } from '../../../ui/views/Loaded';
import { ReportSortStore } from './ReportSortStore';

interface SortParams {
  controlId: string;
  controlName: string;
}

/** Loaded here and not at the start, because the library for dragging is large. */
const SortableRows = lazy(() => import('./SortableRows'));

@observer
export class ReportSortScreen extends BaseScreen<SortParams> {
  static options = ({ route }: ScreenProps) => ({ title: (route.params as SortParams | undefined)?.controlName });

  store = new ReportSortStore(this.params.controlId);

  render() {
    const { listData, controlDataFetch, currentOrder, submitControlData } = this.store;
    return (
      <View style={styles.screen}>
        <Loaded data={listData} load={controlDataFetch}>
          {(rows) => (
            <Suspense>{rows.length > 0 && <SortableRows rows={rows} onSort={currentOrder} onConfirm={submitControlData} />}</Suspense>
          )}
        </Loaded>
      </View>
    );
  }
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: theme.fill_body },
});
