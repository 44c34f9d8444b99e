import { observer } from 'mobx-react';
import { useCallback } from 'react';
import { StyleSheet } from 'react-native';
import { LIBRARY_ROW_HEIGHT } from '../../../crm/LibraryRow';
import { SelectionBar } from '../../../crm/SelectionBar';
import type { StudentRecord } from '../../../services/students/StudentRecord';
import { Button } from '../../../ui/filter/Button';
import { CountLine, ListPage } from '../../../ui/paging';
import { theme } from '../../../ui/theme';
import { EmptyType, EmptyView } from '../../../ui/views/EmptyView';
import { OnEventInFront } from '../../../ui/views/OnEvent';
import { SvgView } from '../../../ui/views/SvgView';
import type { StuLibListStore } from './StuLibListStore';
import { StuLibRow } from './StuLibRow';

interface StuLibListProps {
  tabLabel: string;
  store: StuLibListStore;
}

export function StuLibList({ store }: StuLibListProps) {
  const renderRow = useCallback((student: StudentRecord) => <StuLibRow student={student} store={store} />, [store]);
  return (
    <>
      {/* Students move between the two tabs, so each listens to the other. */}
      <OnEventInFront name={store.isAllocated ? 'StuLibAllotScreenRefresh' : 'StuLibUnAllotScreenRefresh'} run={store.reloadQuietly} />
      <ListPage
        store={store}
        search={{ placeholder: store.isAllocated ? '请输入学员姓名/负责人姓名' : '请输入学员姓名' }}
        renderHead={() => (store.pageData.length ? <CountLine title="学员总数(人):" count={store.total} /> : null)}
        rowHeight={LIBRARY_ROW_HEIGHT}
        renderRow={renderRow}
        renderEmpty={() => <EmptyView emptyType={EmptyType.EmptyTypeNoStudent} emptyText="暂时还没有学员哦~" />}
      >
        <Footer store={store} />
      </ListPage>
    </>
  );
}

const WHITE = ['#fff', '#fff'] as const;

const Footer = observer(({ store }: { store: StuLibListStore }) => {
  if (!store.total) return null;
  const look = { style: styles.button, textStyle: styles.buttonText };
  return (
    <SelectionBar store={store} renderMark={(checked) => <SvgView checked={checked} />} style={styles.bar}>
      {store.isAllocated ? (
        <>
          <Button
            title="取消负责人"
            colors={WHITE}
            style={[styles.button, styles.outlined]}
            textStyle={[styles.buttonText, styles.outlinedText]}
            onPress={store.cancelOwner}
          />
          <Button title="更换负责人" {...look} onPress={store.changeOwner} />
        </>
      ) : (
        <Button title="添加负责人" {...look} onPress={store.addOwner} />
      )}
    </SelectionBar>
  );
});

const styles = StyleSheet.create({
  bar: { height: 60 + FooterHeight, paddingBottom: FooterHeight },
  button: { width: 72, height: 28, borderRadius: 14 },
  buttonText: { fontSize: 12 },
  outlined: { borderWidth: 1, borderColor: theme.brand_primary },
  outlinedText: { color: theme.brand_primary },
});
