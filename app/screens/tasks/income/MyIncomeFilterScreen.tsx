import { observer } from 'mobx-react';
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { BaseScreen } from '../../../navigation/BaseScreen';
import { FilterPage } from '../../../ui/filter/FilterPage';
import { SelectButtonUI } from '../../../ui/filter/SelectButtonUI';
import { theme } from '../../../ui/theme';
import { Loaded } from '../../../ui/views/Loaded';
import { DateCell } from './DateCell';
import { type IncomeFilterParams, IncomeFilterStore } from './IncomeFilterStore';
import { TimeType } from './TimeType';

const EARLIEST = '2000-02-01';

const Section = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={styles.section}>
    <Text style={styles.title}>{title}</Text>
    {children}
  </View>
);

/** Narrows the income to some organisations and a time. */
@observer
export class MyIncomeFilterScreen extends BaseScreen<IncomeFilterParams> {
  store = new IncomeFilterStore(this.params);

  renderDates() {
    const { startTime, endTime, setStartDate, setEndDate } = this.store;
    return (
      <View style={styles.dates}>
        <DateCell time={startTime} placeholder="开始时间" minDate={EARLIEST} onChange={setStartDate} />
        <View style={styles.dash} />
        <DateCell time={endTime} placeholder="结束时间" minDate={startTime || EARLIEST} onChange={setEndDate} />
      </View>
    );
  }

  render() {
    const { store } = this;
    const { orgFormattedList, timeTypeFormattedArray, addOrg, removeOrg, setTimeType, selectTimeType } = store;
    return (
      <FilterPage store={store}>
        <Section title="机构">
          <Loaded inCard data={store.orgData} load={store.loadOrganisations}>
            {() => (
              <View style={styles.options}>
                {orgFormattedList.map(({ orgId, orgName, checked }, index) => (
                  <SelectButtonUI
                    key={orgId}
                    title={orgName}
                    checked={checked}
                    index={index}
                    value={orgId}
                    onActiveButtonClick={removeOrg}
                    onInactiveButtonClick={addOrg}
                  />
                ))}
              </View>
            )}
          </Loaded>
        </Section>
        <View style={styles.separator} />
        <Section title="时间">
          <View style={styles.options}>
            {timeTypeFormattedArray.map((time, index) => (
              <SelectButtonUI
                key={time.value}
                {...time}
                index={index}
                onActiveButtonClick={setTimeType}
                onInactiveButtonClick={setTimeType}
              />
            ))}
          </View>
        </Section>
        {selectTimeType === TimeType.DYNAMICTIME && this.renderDates()}
      </FilterPage>
    );
  }
}

const styles = StyleSheet.create({
  section: { paddingHorizontal: theme.h_spacing_lg, paddingTop: theme.h_spacing_lg },
  title: { marginBottom: 15, fontSize: theme.font_size_subhead, color: theme.color_text_paragraph },
  options: { flexDirection: 'row', flexWrap: 'wrap' },
  separator: { height: StyleSheet.hairlineWidth, backgroundColor: theme.border_color_base },
  dates: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-evenly', paddingBottom: theme.h_spacing_lg },
  dash: { width: 12, height: 1, backgroundColor: theme.color_text_placeholder },
});
