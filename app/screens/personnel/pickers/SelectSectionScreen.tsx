import { observer } from 'mobx-react';
import { View } from 'react-native';
import { BaseScreen } from '../../../navigation/BaseScreen';
import { theme } from '../../../ui/theme';
import type { Named } from '../api';
import { PickerList } from './PickerList';
import type { PickerParams } from './PickerParams';
import { PickFooter } from './PickFooter';
import { SelectSectionStore } from './SelectSectionStore';
import { TickRow } from './TickRow';
import type { Ticks } from './Ticks';

const Section = observer(({ section, ticks }: { section: Named; ticks: Ticks }) => (
  <TickRow name={section.name} isChecked={ticks.has(section)} onPress={() => ticks.toggle(section)} />
));

/** Ticks the departments that somebody belongs to. */
@observer
export class SelectSectionScreen extends BaseScreen<PickerParams> {
  store = new SelectSectionStore(this.params);

  render() {
    const { sectionsArr, initData, ticks, selectedNumber, onConfirm } = this.store;
    return (
      <View style={{ flex: 1 }}>
        <PickerList
          data={sectionsArr}
          load={initData}
          keyOf={({ id }) => id}
          renderRow={(section) => <Section section={section} ticks={ticks} />}
          style={{ paddingTop: theme.v_spacing_md }}
        />
        <PickFooter count={selectedNumber} disabled={!sectionsArr} onConfirm={onConfirm} />
      </View>
    );
  }
}
