import { observer } from 'mobx-react';
import { createRef, type ReactNode } from 'react';
import { ScrollView, StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { BaseScreen } from '../../../navigation/BaseScreen';
import { weekdayOf } from '../../../services/timetables/weeks';
import { FilterFooter } from '../../../ui/filter/FilterFooter';
import { theme } from '../../../ui/theme';
import { AskToLeave } from '../../../ui/views/AskToLeave';
import { Loaded } from '../../../ui/views/Loaded';
import { ChipGrid } from './ChipGrid';
import { ClassSizeRow } from './ClassSizeRow';
import { type EditParams, MOST_SIZES, PreScheduleEditStore } from './PreScheduleEditStore';

const Section = ({ title, children }: { title: string; children?: ReactNode }) => (
  <View style={styles.section}>
    <Text style={styles.title}>{title}</Text>
    {children}
  </View>
);

/** Gives a slot its first rule. */
@observer
export class PreScheduleEditScreen extends BaseScreen<EditParams> {
  store = new PreScheduleEditStore(this.params);
  page = createRef<ScrollView>();

  addSize = () => {
    this.store.addClassSize();
    setTimeout(() => this.page.current?.scrollToEnd());
  };

  render() {
    const { store } = this;
    const { date, startTime, endTime } = this.params;
    const { lock, classSizes } = store;
    return (
      <View style={styles.screen}>
        <AskToLeave when={() => store.isHalfFilled} />
        <ScrollView ref={this.page} keyboardShouldPersistTaps="handled" automaticallyAdjustKeyboardInsets style={styles.page}>
          <Section title="时段">
            <View style={styles.slot}>
              <Text style={styles.text}>{`${weekdayOf(date)} ${startTime}-${endTime}`}</Text>
              <TouchableOpacity
                accessibilityRole="switch"
                aria-checked={lock}
                hitSlop={10}
                style={[styles.lock, lock && styles.locked]}
                onPress={() => store.setLock(!lock)}
              >
                <Text style={[styles.lockText, lock && styles.lockedText]}>锁定</Text>
              </TouchableOpacity>
            </View>
          </Section>
          <Loaded inCard data={store.grades} load={store.fetchSubjectsAndGrades}>
            {(grades) => (
              <>
                <Section title="单人班组学员年级">
                  <ChipGrid choices={grades} disabled={store.lock} onPress={store.checkGradeById} />
                </Section>
                <Section title="科目">
                  <ChipGrid choices={store.subjects!} disabled={store.lock} onPress={store.checkSubjectById} />
                </Section>
              </>
            )}
          </Loaded>
          <Section title="班组人数范围">
            {classSizes.map((size, index) => (
              <ClassSizeRow
                key={size.key}
                size={size}
                onMin={(min) => store.setClassMin(min, index)}
                onMax={(max) => store.setClassMax(max, index)}
                onDelete={() => store.delClassSizeItem(index)}
              />
            ))}
            {classSizes.length < MOST_SIZES && (
              <Text accessibilityRole="button" style={[styles.add, lock && styles.off]} onPress={lock ? undefined : this.addSize}>
                +点击添加人数范围（最多添加5项）
              </Text>
            )}
          </Section>
        </ScrollView>
        <FilterFooter onReset={store.clearSelection} onConfirm={store.onSubmit} />
      </View>
    );
  }
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  page: { flex: 1 },
  section: { marginBottom: theme.v_spacing_md, padding: theme.h_spacing_lg, gap: 12, backgroundColor: theme.fill_base },
  title: { fontSize: theme.font_size_subhead, color: theme.color_text_paragraph },
  slot: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  text: { fontSize: 16, color: theme.color_text_base },
  lock: {
    height: 26,
    justifyContent: 'center',
    paddingHorizontal: 16,
    borderRadius: 13,
    borderWidth: 1,
    borderColor: theme.brand_primary,
    backgroundColor: '#ffffff',
  },
  locked: { backgroundColor: theme.brand_primary },
  lockText: { fontSize: 13, color: theme.brand_primary },
  lockedText: { color: '#ffffff' },
  add: { paddingVertical: 8, fontSize: 14, color: theme.brand_primary },
  off: { color: theme.color_text_placeholder },
});
