import { observer } from 'mobx-react';
import { StyleSheet, Text, View } from 'react-native';
import { formatTime } from '../../../forms/record/formatters';
import { BaseScreen } from '../../../navigation/BaseScreen';
import { LeaveOtherOrganisation } from '../../../navigation/LeaveOtherOrganisation';
import { type CloudDiskItem, CloudDiskItemType, CloudDiskScreenType, FavouriteStatus } from '../../../services/cloud-disk/cloudDisk';
import { getFileTypeInfo } from '../../../ui/files/getFileTypeInfo';
import { ListPage } from '../../../ui/paging';
import { theme } from '../../../ui/theme';
import { EmptyType, EmptyView } from '../../../ui/views/EmptyView';
import { OnFocus } from '../../../ui/views/OnFocus';
import { detailStyle, FileRow, ROW_HEIGHT } from '../FileRow';
import { CloudDiskActionModal } from '../operations/CloudDiskActionModal';
import { CloudDiskTool } from '../operations/CloudDiskTool';
import { CloudToolBarView } from '../operations/CloudToolBarView';
import { createToolMap } from '../operations/createToolMap';
import { StarButton } from '../StarButton';
import { CloudDiskHeader } from './CloudDiskHeader';
import { CloudDiskMainStore } from './CloudDiskMainStore';
import { CloudDiskSpaceEntries } from './CloudDiskSpaceEntries';
import { HiddenTabBar } from './HiddenTabBar';

const tools = [CloudDiskTool.Cancel, CloudDiskTool.Selection, CloudDiskTool.Rename, CloudDiskTool.Delete, CloudDiskTool.More];

const renderHead = () => (
  <>
    <CloudDiskSpaceEntries />
    <Text style={styles.title}>最近</Text>
  </>
);

@observer
export class CloudDiskMainScreen extends BaseScreen {
  store = new CloudDiskMainStore();
  toolMap = createToolMap(this.store);

  renderRow = (item: CloudDiskItem) => {
    const { editMode, selection, previewFile, toggleMode, collectionHandle } = this.store;
    const isFavourite = item.status === FavouriteStatus.favourite;
    const { openType } = getFileTypeInfo({ ...item, type: CloudDiskItemType.file });
    return (
      <FileRow
        item={{ ...item, type: CloudDiskItemType.file }}
        isChecked={editMode ? selection.has(item) : undefined}
        button={!editMode && <StarButton isFavourite={isFavourite} onPress={() => void collectionHandle([item], !isFavourite)} />}
        onPress={() => (editMode ? selection.toggle(item) : previewFile(item, openType))}
        onHold={() => toggleMode(true)}
      >
        <Text style={detailStyle}>{formatTime(item.lateOpen)}</Text>
      </FileRow>
    );
  };

  renderEmpty = () => <EmptyView emptyType={EmptyType.EmptyTypeNoRecord} emptyText="暂时没有信息哦~" style={styles.empty} />;

  render() {
    const { store } = this;
    return (
      <View style={styles.page}>
        <CloudDiskHeader store={store} />
        <OnFocus run={store.leaveEditMode} />
        <LeaveOtherOrganisation orgId={store.organisations.currentOrg?.id} />
        {store.noOrg ? (
          <>
            <OnFocus run={store.initIterator} />
            <EmptyView emptyType={EmptyType.EmptyTypeNoOrganisation} emptyText="当前用户没有机构" emptyTextStyle={styles.noOrg} />
          </>
        ) : (
          <ListPage
            store={store}
            loadsOnFocus
            rowHeight={ROW_HEIGHT}
            renderHead={renderHead}
            renderRow={this.renderRow}
            renderEmpty={this.renderEmpty}
          />
        )}
        {store.editMode && (
          <>
            <HiddenTabBar />
            <CloudToolBarView items={tools} toolMap={this.toolMap} />
          </>
        )}
        <CloudDiskActionModal type={CloudDiskScreenType.Main} store={store} />
      </View>
    );
  }
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: theme.fill_base },
  title: {
    paddingHorizontal: theme.h_spacing_lg,
    paddingBottom: theme.v_spacing_md,
    fontSize: 16,
    fontWeight: 'bold',
    color: theme.color_text_base,
  },
  empty: { paddingTop: 40 },
  noOrg: { color: theme.color_text_caption },
});
