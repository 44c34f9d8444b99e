import { type ReactNode, useCallback } from 'react';
import { StyleSheet } from 'react-native';
import { LIBRARY_ROW_HEIGHT } from '../../../crm/LibraryRow';
import { SelectionBar } from '../../../crm/SelectionBar';
import type { InfoPubRecord } from '../../../services/parents/InfoLibApi';
import { Button } from '../../../ui/filter/Button';
import { CountLine, ListPage } from '../../../ui/paging';
import { CheckMark } from '../../../ui/rows/CheckMark';
import { EmptyView } from '../../../ui/views/EmptyView';
import type { InfoPubListStore } from './InfoPubListStore';
import { InfoPubRow } from './InfoPubRow';

interface InfoPubListViewProps {
  tabLabel: string;
  store: InfoPubListStore;
  placeholder: string;
  /** The listeners of this tab. */
  children?: ReactNode;
}

export function InfoPubListView({ store, placeholder, children }: InfoPubListViewProps) {
  const renderRow = useCallback((parent: InfoPubRecord) => <InfoPubRow parent={parent} store={store} />, [store]);
  return (
    <>
      {children}
      <ListPage
        store={store}
        search={{ placeholder }}
        renderHead={() => <CountLine title="记录总数(条)：" count={store.total} />}
        rowHeight={LIBRARY_ROW_HEIGHT}
        renderRow={renderRow}
        renderEmpty={() => <EmptyView emptyText="暂时没有信息哦~" />}
      >
        <SelectionBar store={store} renderMark={(isTicked) => <CheckMark state={isTicked ? 'all' : ''} />}>
          <Button title={store.verb} style={styles.button} textStyle={styles.buttonText} onPress={store.chooseOwner} />
        </SelectionBar>
      </ListPage>
    </>
  );
}

const styles = StyleSheet.create({
  button: { width: 65, height: 25, borderRadius: 12.5 },
  buttonText: { fontSize: 13 },
});
