import { observer } from 'mobx-react';
import { type ComponentProps, useCallback } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import type { StudentRecord } from '../../services/students/StudentRecord';
import { Button } from '../../ui/filter/Button';
import { ListPage } from '../../ui/paging';
import { theme } from '../../ui/theme';
import { EmptyType, EmptyView } from '../../ui/views/EmptyView';
import { StudentPickCard } from './StudentPickCard';
import type { StudentPickStore } from './StudentPickStore';

const ROW_HEIGHT = 187;

interface StudentPickerProps {
  store: StudentPickStore;
  placeholder?: string;
  renderHead: ComponentProps<typeof ListPage>['renderHead'];
  onConfirm: () => void;
}

/** A screen on which one student is chosen. */
export function StudentPicker({ store, placeholder = '请输入学员姓名', renderHead, onConfirm }: StudentPickerProps) {
  const renderRow = useCallback(
    (student: StudentRecord) => (
      <View style={styles.card}>
        <StudentPickCard data={student} checked={store.selected?.id === student.id} onPress={() => store.select(student)} />
      </View>
    ),
    [store],
  );
  return (
    <ListPage
      store={store}
      search={{ placeholder }}
      renderHead={renderHead}
      rowHeight={ROW_HEIGHT}
      renderRow={renderRow}
      renderEmpty={() => (
        <EmptyView
          emptyType={EmptyType.EmptyTypeNoStudent}
          emptyText={store.searchString ? '没有搜索到符合条件的信息' : '暂时没有信息哦～'}
        />
      )}
    >
      <ChosenBar store={store} onConfirm={onConfirm} />
    </ListPage>
  );
}

interface ChosenBarProps {
  store: { selected?: { name: string } };
  onConfirm: () => void;
}

const ChosenBar = observer(({ store, onConfirm }: ChosenBarProps) => (
  <View style={styles.bar}>
    <Text numberOfLines={1} style={styles.chosen}>
      已选择:{store.selected?.name}
    </Text>
    <Button title="确认" size="medium" textStyle={styles.confirm} onPress={onConfirm} />
  </View>
));

const styles = StyleSheet.create({
  card: { paddingHorizontal: theme.h_spacing_lg },
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: theme.h_spacing_lg,
    paddingHorizontal: theme.h_spacing_lg,
    paddingTop: theme.v_spacing_md,
    paddingBottom: theme.v_spacing_md + FooterHeight,
    backgroundColor: theme.fill_base,
  },
  chosen: { flex: 1, fontSize: 15, color: theme.color_text_paragraph },
  confirm: { fontSize: 14 },
});
