import { observer } from 'mobx-react';
import { StyleSheet, View } from 'react-native';
import { StudentPickCard } from '../../../crm/students/StudentPickCard';
import { BaseScreen } from '../../../navigation/BaseScreen';
import type { StudentRecord } from '../../../services/students/StudentRecord';
import { Button } from '../../../ui/filter/Button';
import { theme } from '../../../ui/theme';
import { EmptyType, EmptyView } from '../../../ui/views/EmptyView';
import { ChosenBar, PickerCount } from './pickerParts';
import { SearchPickerPage } from './SearchPickerPage';
import { type StudentPickerParams, StudentPickerStore } from './StudentPickerStore';

const CARD_HEIGHT = 175;
const GAP = 10;

/** One of a parent's children. */
@observer
export class MyVisitStuSelectScreen extends BaseScreen<StudentPickerParams> {
  store = new StudentPickerStore(this.params as StudentPickerParams);

  renderRow = (student: StudentRecord) => (
    <View style={styles.card}>
      <StudentPickCard data={student} checked={this.store.selectedId === student.id} onPress={() => this.store.choose(student.id)} />
    </View>
  );

  render() {
    const { store } = this;
    return (
      <SearchPickerPage
        store={store}
        placeholder="请输入学员名字"
        count={store.data && <PickerCount>学员总数(人):{store.data.length}</PickerCount>}
        rowHeight={CARD_HEIGHT + GAP}
        renderRow={this.renderRow}
        renderEmpty={() => (
          <EmptyView emptyType={EmptyType.EmptyTypeNoStudent} emptyText={store.asked ? '没有搜索到符合条件的信息' : '暂时没有信息哦～'} />
        )}
        refreshes
      >
        <ChosenBar name={store.selected?.name}>
          <Button title="确认" size="medium" textStyle={styles.confirm} onPress={store.confirm} />
        </ChosenBar>
      </SearchPickerPage>
    );
  }
}

const styles = StyleSheet.create({
  card: { paddingBottom: GAP, paddingHorizontal: theme.h_spacing_lg },
  confirm: { fontSize: 14 },
});
