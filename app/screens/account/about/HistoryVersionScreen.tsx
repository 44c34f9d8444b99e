import { List, WhiteSpace } from '@ant-design/react-native';
import dayjs from 'dayjs';
import { StyleSheet, Text, View } from 'react-native';
import { BaseScreen } from '../../../navigation/BaseScreen';
import { navigate } from '../../../navigation/NavigationService';
import type { VersionEntry } from '../../../services/updates/versionHistory';
import { ListPage } from '../../../ui/paging';
import { theme } from '../../../ui/theme';
import { EmptyView } from '../../../ui/views/EmptyView';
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
      <View>
        <Text style={styles.version}>{version} 更新内容</Text>
        <Text style={styles.date}>{dayjs(updateDate).format('YYYY年MM月DD日')}</Text>
      </View>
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

const styles = StyleSheet.create({
  version: { fontSize: theme.font_size_heading, color: theme.color_text_base },
  date: { marginTop: theme.v_spacing_xs, fontSize: 12, color: theme.color_text_caption },
});
