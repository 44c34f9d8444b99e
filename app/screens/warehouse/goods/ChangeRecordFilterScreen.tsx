import { observer } from 'mobx-react';
import { StyleSheet, Text, View } from 'react-native';
import { BaseScreen } from '../../../navigation/BaseScreen';
import { FilterPage } from '../../../ui/filter/FilterPage';
import { FilterStore } from '../../../ui/filter/FilterStore';
import { SelectButtonUI } from '../../../ui/filter/SelectButtonUI';
import { theme } from '../../../ui/theme';
import { operateNames, RecordListOperateType } from '../records';

/** What the filter is opened with, and hands back. */
interface OperateChoice {
  selectedData?: RecordListOperateType[];
  /** Called with the kinds in the order in which they were tapped. */
  callBack: (operates: RecordListOperateType[]) => void;
}

const { INBOUND, OUTBOUND, CHECK } = RecordListOperateType;

@observer
export class ChangeRecordFilterScreen extends BaseScreen<OperateChoice> {
  store = new FilterStore({ operates: this.params.selectedData ?? [] }, ({ operates }) => this.params.callBack(operates), {
    operates: [],
  });

  render() {
    const { change, values } = this.store;
    const { operates } = values;
    return (
      <FilterPage store={this.store}>
        <View style={styles.group}>
          <Text style={styles.title}>操作类型筛选</Text>
          <View style={styles.buttons}>
            {[INBOUND, OUTBOUND, CHECK].map((operate, index) => (
              <SelectButtonUI
                key={operate}
                title={operateNames[operate]}
                checked={operates.includes(operate)}
                index={index}
                value={operate}
                onActiveButtonClick={(tapped) => change({ operates: operates.filter((one) => one !== tapped) })}
                onInactiveButtonClick={(tapped) => change({ operates: [...operates, tapped] })}
              />
            ))}
          </View>
        </View>
      </FilterPage>
    );
  }
}

const styles = StyleSheet.create({
  group: { padding: theme.h_spacing_lg },
  title: { marginBottom: theme.v_spacing_lg, fontSize: theme.font_size_subhead, color: theme.color_text_paragraph },
  buttons: { flexDirection: 'row', flexWrap: 'wrap' },
});
