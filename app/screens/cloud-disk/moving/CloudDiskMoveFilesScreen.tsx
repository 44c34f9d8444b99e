import { observer } from 'mobx-react';
import { StyleSheet, Text, View } from 'react-native';
import { formatTime } from '../../../forms/record/formatters';
import { BaseScreen } from '../../../navigation/BaseScreen';
import { HeaderButton } from '../../../navigation/HeaderButton';
import { type CloudDiskItem, CloudDiskItemType } from '../../../services/cloud-disk/cloudDisk';
import { RefreshLargeList } from '../../../ui/paging';
import { theme } from '../../../ui/theme';
import { EmptyType, EmptyView } from '../../../ui/views/EmptyView';
import { Loaded } from '../../../ui/views/Loaded';
import { detailStyle, FileRow, ROW_HEIGHT } from '../FileRow';
import { FolderBreadcrumbs } from '../FolderBreadcrumbs';
import type { Folder } from './buildFolderTree';
import { MoveFolderStore } from './MoveFolderStore';

const rowHeight = () => ROW_HEIGHT;

@observer
export class CloudDiskMoveFilesScreen extends BaseScreen<{ items?: CloudDiskItem[]; callBack?: () => void }> {
  store = new MoveFolderStore(this.params.items ?? [], this.params.callBack);

  renderRow = (_: unknown, folder: Folder) => (
    <FileRow item={{ name: folder.name, type: CloudDiskItemType.folder }} onPress={() => this.store.enter(folder)}>
      <Text style={detailStyle}>{formatTime(folder.lateOpen)}</Text>
    </FileRow>
  );

  render() {
    const { data, initData, wrappedData, paths, breadCrumbsPress } = this.store;
    return (
      <View style={styles.page}>
        <HeaderButton title="移动" onPress={this.store.moveHandle} />
        {paths.length > 1 && <FolderBreadcrumbs paths={paths} pressHandle={breadCrumbsPress} />}
        <Loaded data={data} load={initData}>
          {() => (
            <RefreshLargeList
              // Each folder is shown from its top.
              key={paths.at(-1)?.id}
              data={wrappedData}
              allLoaded
              heightForIndexPath={rowHeight}
              renderIndexPath={this.renderRow}
              renderEmpty={() => <EmptyView emptyType={EmptyType.EmptyTypeNoRecord} emptyText="暂时没有信息哦~" />}
            />
          )}
        </Loaded>
      </View>
    );
  }
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: theme.fill_base } });
