import { observer } from 'mobx-react';
import { StyleSheet, View } from 'react-native';
import { BaseScreen } from '../../../navigation/BaseScreen';
import type { ScreenProps } from '../../../navigation/routeTypes';
import { theme } from '../../../ui/theme';
import { SortableRows } from '../../../ui/touch/gestures';
import { Loaded } from '../../../ui/views/Loaded';
import { ReportSortStore } from './ReportSortStore';

interface SortParams {
  controlId?: string;
  controlName?: string;
}

@observer
export class ReportSortScreen extends BaseScreen<SortParams> {
  static options = ({ route }: ScreenProps) => ({ title: (route.params as SortParams | undefined)?.controlName });

  store = new ReportSortStore(this.params.controlId!);

  render() {
    const { listData, controlDataFetch, currentOrder, submitControlData } = this.store;
    return (
      <View style={styles.screen}>
        <Loaded data={listData} load={controlDataFetch}>
          {(rows) => rows.length > 0 && <SortableRows rows={rows} onSort={currentOrder} onConfirm={submitControlData} />}
        </Loaded>
      </View>
    );
  }
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: theme.fill_body },
});
