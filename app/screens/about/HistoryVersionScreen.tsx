import { List, WhiteSpace } from '@ant-design/react-native';
import dayjs from 'dayjs';
import { observer } from 'mobx-react';
import { StyleSheet, View } from 'react-native';
import { BaseScreen } from '../../navigation/BaseScreen';
import { navigate } from '../../navigation/NavigationService';
import { RefreshLargeList } from '../../ui/paging';
import { EmptyView } from '../../ui/views/EmptyView';
import { HistoryVersionStore } from './HistoryVersionStore';

const ROW_HEIGHT = 55;

const rowStyles = { Line: { height: ROW_HEIGHT, paddingVertical: 0 } };
const lastRowStyles = { Line: { ...rowStyles.Line, borderBottomWidth: 0 } };

@observer
export class HistoryVersionScreen extends BaseScreen {
  store = new HistoryVersionStore();

  componentDidMount() {
    void this.store.initIterator();
  }

  renderRow = ({ row }: { row: number }) => {
    const { pageData, dataLengthIndex } = this.store;
    const { version, updateDate, updateDetail } = pageData[row];
    return (
      <List.Item
        arrow="horizontal"
        styles={row === dataLengthIndex ? lastRowStyles : rowStyles}
        onPress={() => navigate('HistoryVersionDetailsScreen', { updateDetail })}
      >
        {`${version} 更新内容`}
        <List.Item.Brief style={styles.date}>{dayjs(updateDate).format('YYYY年MM月DD日')}</List.Item.Brief>
      </List.Item>
    );
  };

  render() {
    const { wrappedData, allLoaded, dataEmpty, loading, onRefresh, onLoading } = this.store;
    return (
      <View style={styles.page}>
        {!dataEmpty && <WhiteSpace size="md" />}
        <RefreshLargeList
          data={wrappedData}
          allLoaded={allLoaded}
          heightForIndexPath={() => ROW_HEIGHT}
          renderIndexPath={this.renderRow}
          renderEmpty={() => (loading ? null : <EmptyView emptyText="暂时没有信息哦～" />)}
          onRefresh={onRefresh}
          onLoading={onLoading}
        />
      </View>
    );
  }
}

const styles = StyleSheet.create({ page: { flex: 1 }, date: { fontSize: 12 } });
