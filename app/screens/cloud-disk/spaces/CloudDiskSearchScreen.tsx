import { StyleSheet, Text, View } from 'react-native';
import { formatTime } from '../../../forms/record/formatters';
import { BaseScreen } from '../../../navigation/BaseScreen';
import { type CloudDiskItem, CloudDiskScreenType, OpenType } from '../../../services/cloud-disk/cloudDisk';
import { getFileTypeInfo } from '../../../ui/files/getFileTypeInfo';
import { ListPage } from '../../../ui/paging';
import { theme } from '../../../ui/theme';
import { EmptyType, EmptyView } from '../../../ui/views/EmptyView';
import { CloudDiskApi, type FileFilter } from '../api';
import { detailStyle, FileRow, fileSearch, ROW_HEIGHT } from '../FileRow';
import { openSpace } from '../openSpace';
import { CloudDiskActionModal } from '../operations/CloudDiskActionModal';
import { HostStore } from '../operations/HostStore';

/** Finds folders and files by their names, wherever they lie. */
class CloudDiskSearchStore extends HostStore {
  protected readonly fetch = CloudDiskApi.SearchFile;

  protected request(): FileFilter {
    return { name: this.searchString };
  }
}

export class CloudDiskSearchScreen extends BaseScreen {
  store = new CloudDiskSearchStore();

  press = (item: CloudDiskItem) => {
    const { openType } = getFileTypeInfo(item);
    if (openType === OpenType.Folder) openSpace({ type: CloudDiskScreenType.MySpace, item });
    else this.store.previewFile(item, openType);
  };

  renderRow = (item: CloudDiskItem) => (
    <FileRow item={item} onPress={() => this.press(item)}>
      <Text style={detailStyle}>{formatTime(item.lateOpen)}</Text>
    </FileRow>
  );

  renderEmpty = () => <EmptyView emptyType={EmptyType.EmptyTypeNoRecord} emptyText="暂时没有信息哦~" />;

  render() {
    const { store, renderRow, renderEmpty } = this;
    return (
      <View style={styles.page}>
        <ListPage store={store} loadsOnFocus search={fileSearch} rowHeight={ROW_HEIGHT} renderRow={renderRow} renderEmpty={renderEmpty} />
        <CloudDiskActionModal type={CloudDiskScreenType.Main} store={store} />
      </View>
    );
  }
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: theme.fill_base } });
