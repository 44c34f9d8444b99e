import { observer } from 'mobx-react';
import { Fragment, type ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import { theme } from '../ui/theme';
import { EmptyType, EmptyView } from '../ui/views/EmptyView';
import { Loaded } from '../ui/views/Loaded';
import { AddButton } from './AddButton';
import { CardPage, RecordCard } from './CardPage';
import { MoreButton } from './MoreButton';
import { type RecentRecordsStore, SHOWN } from './RecentRecordsStore';

interface RecentRecordsProps<Row> {
  store: RecentRecordsStore<Row>;
  renderRow: (row: Row) => ReactElement;
  emptyText?: string;
  moreText?: string;
  /** Opens the list of all records. Left out where there is no such list. */
  onMore?: () => void;
  addText?: string;
  /** Adds a record. Left out where nothing can be added. */
  addForm?: () => void;
  /** False when this user has no right to add records: the button is shown, but disabled. */
  mayAdd?: boolean;
}

/** A tab with the newest records of one kind. It loads each time the user turns to it. */
export const RecentRecords = observer(function RecentRecords<Row>(props: RecentRecordsProps<Row>) {
  const { store, renderRow, emptyText = '还没有记录哦～', moreText, onMore } = props;
  const { addText = '添加记录', addForm, mayAdd = true } = props;
  return (
    <CardPage>
      <RecordCard>
        {addForm && <AddButton text={addText} disabled={!mayAdd} onPress={addForm} />}
        <Loaded data={store.data} load={store.load} loadsOnTurn inCard>
          {(data) => (
            <>
              {data.map((row, index) => (
                <Fragment key={index}>
                  {index > 0 && <View style={styles.line} />}
                  {renderRow(row)}
                </Fragment>
              ))}
              {onMore && data.length >= SHOWN && <MoreButton text={moreText} onPress={onMore} />}
              {!data.length && <EmptyView inCard emptyType={EmptyType.EmptyTypeNoData} emptyText={emptyText} />}
            </>
          )}
        </Loaded>
      </RecordCard>
    </CardPage>
  );
});

const styles = StyleSheet.create({
  line: { height: StyleSheet.hairlineWidth, marginHorizontal: theme.h_spacing_lg, backgroundColor: theme.border_color_base },
});
