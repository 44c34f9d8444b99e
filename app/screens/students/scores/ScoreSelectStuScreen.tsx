import { observer } from 'mobx-react';
import { StyleSheet, Text, View } from 'react-native';
import { BaseScreen } from '../../../navigation/BaseScreen';
import { notice } from '../../../services/notice';
import { Button } from '../../../ui/filter/Button';
import { CountLine, ListPage } from '../../../ui/paging';
import { theme } from '../../../ui/theme';
import { EmptyType, EmptyView } from '../../../ui/views/EmptyView';
import { StudentPickCard } from '../../../crm/students/StudentPickCard';
import type { ScorableStudent } from './api';
import { ScoreSelectStuStore } from './ScoreSelectStuStore';

const ROW_HEIGHT = 187;

/** One of the students of the caller's class groups. */
export class ScoreSelectStuScreen extends BaseScreen<{ callBack: (student: ScorableStudent) => void }> {
  store = new ScoreSelectStuStore();

  confirm = () => {
    const { selected } = this.store;
    if (!selected) return notice.text('请先选择学员', 2);
    const { navigation } = this.props;
    // A second tap comes while the screen is already on its way out.
    if (!navigation.isFocused()) return;
    this.params.callBack!(selected);
    navigation.goBack();
  };

  renderRow = (student: ScorableStudent) => (
    <View style={styles.card}>
      <StudentPickCard data={student} checked={this.store.selected?.id === student.id} onPress={() => this.store.select(student)} />
    </View>
  );

  render() {
    const { store } = this;
    return (
      <ListPage
        store={store}
        search={{ placeholder: '请输入学员姓名' }}
        renderHead={() => (store.total ? <CountLine title="学员总数(人):" count={store.total} /> : null)}
        rowHeight={ROW_HEIGHT}
        renderRow={this.renderRow}
        renderEmpty={() => (
          <EmptyView
            emptyType={EmptyType.EmptyTypeNoStudent}
            emptyText={store.searchString ? '没有搜索到符合条的信息' : '暂时没有信息哦～'}
          />
        )}
      >
        <ChosenBar store={store} onConfirm={this.confirm} />
      </ListPage>
    );
  }
}

const ChosenBar = observer(({ store, onConfirm }: { store: ScoreSelectStuStore; onConfirm: () => void }) => (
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
