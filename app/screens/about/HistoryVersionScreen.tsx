import { List, WhiteSpace } from '@ant-design/react-native';
import dayjs from 'dayjs';
import { StyleSheet } from 'react-native';
import { BaseScreen } from '../../navigation/BaseScreen';
import { navigate } from '../../navigation/NavigationService';
import type { VersionEntry } from '../../services/versionHistory';
import { ListPage } from '../../ui/paging';
import { EmptyView } from '../../ui/views/EmptyView';
import { HistoryVersionStore } from './HistoryVersionStore';

const ROW_HEIGHT = 55;

const rowStyles = { Line: { height: ROW_HEIGHT, paddingVertical: 0 } };
const lastRowStyles = { Line: { ...rowStyles.Line, borderBottomWidth: 0 } };

export class HistoryVersionScreen extends BaseScreen {
  store = new HistoryVersionStore();

  renderRow = ({ version, updateDate, updateDetail }: VersionEntry, index: number) => (
    <List.Item
      arrow="horizontal"
      styles={index === this.store.dataLengthIndex ? lastRowStyles : rowStyles}
      onPress={() => navigate('HistoryVersionDetailsScreen', { updateDetail })}
    >
      {`${version} 更新内容`}
      <List.Item.Brief style={styles.date}>{dayjs(updateDate).format('YYYY年MM月DD日')}</List.Item.Brief>
    </List.Item>
  );

  render() {
    const { store } = this;
    return (
      <ListPage
        store={store}
        rowHeight={ROW_HEIGHT}
        renderHead={() => (store.dataEmpty ? null : <WhiteSpace size="md" />)}
        renderRow={this.renderRow}
        renderEmpty={() => <EmptyView emptyText="暂时没有信息哦～" />}
      />
    );
  }
}

const styles = StyleSheet.create({ date: { fontSize: 12 } });
