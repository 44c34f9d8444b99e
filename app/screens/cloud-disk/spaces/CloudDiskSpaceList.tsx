import { observer } from 'mobx-react';
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { BaseScreen, type ScreenProperties } from '../../../navigation/BaseScreen';
import { Header } from '../../../navigation/ScreenFrame';
import { type CloudDiskItem, CloudDiskScreenType, OpenType } from '../../../services/cloud-disk/cloudDisk';
import { getFileTypeInfo } from '../../../ui/files/getFileTypeInfo';
import { FilterButton } from '../../../ui/filter/FilterButton';
import { ListPage } from '../../../ui/paging';
import { theme } from '../../../ui/theme';
import { AppHeaderButtons } from '../../../ui/views/AppHeaderButtons';
import { EmptyType, EmptyView } from '../../../ui/views/EmptyView';
import { isNarrow } from '../../../ui/window/windowSize';
import { FileRow, fileSearch, ROW_HEIGHT } from '../FileRow';
import { FolderBreadcrumbs } from '../FolderBreadcrumbs';
import type { SpaceParams } from '../openSpace';
import { openTypeFilter } from '../openTypeFilter';
import { CloudDiskActionModal } from '../operations/CloudDiskActionModal';
import { CloudToolBarView } from '../operations/CloudToolBarView';
import { createToolMap } from '../operations/createToolMap';
import { StarButton } from '../StarButton';
import { CloudDiskListStore } from './CloudDiskListStore';
import { RowDetail } from './RowDetail';

const headerTitleMap: Partial<Record<CloudDiskScreenType, string>> = {
  [CloudDiskScreenType.MySpace]: '我的空间',
  [CloudDiskScreenType.Collection]: '收藏',
  [CloudDiskScreenType.Trash]: '回收站',
  [CloudDiskScreenType.Share]: '共享空间',
};

const labels: Partial<Record<CloudDiskScreenType, string>> = {
  [CloudDiskScreenType.MySpace]: '归我所有',
  [CloudDiskScreenType.Collection]: '已收藏内容',
};

/** The owner and the time of a shared file don't fit into one line of a narrow phone. */
const HIGH_ROW = 90;

@observer
class SpaceList extends BaseScreen<SpaceParams> {
  store = new CloudDiskListStore(this.params);
  toolMap = createToolMap(this.store);

  press = (item: CloudDiskItem) => {
    const { editMode, selection, type, openFileHandle, previewFile } = this.store;
    const { openType } = getFileTypeInfo(item);
    if (editMode) selection.toggle(item);
    else if (type === CloudDiskScreenType.Trash) return;
    else if (openType === OpenType.Folder) openFileHandle(item);
    else previewFile(item, openType);
  };

  rowHeight = (_: CloudDiskItem, windowWidth: number) =>
    isNarrow(windowWidth) && this.store.type === CloudDiskScreenType.Share ? HIGH_ROW : ROW_HEIGHT;

  renderRow = (item: CloudDiskItem) => {
    const { editMode, selection, type, toggleMode, collectionHandle } = this.store;
    return (
      <FileRow
        item={item}
        isChecked={editMode ? selection.has(item) : undefined}
        button={type === CloudDiskScreenType.Collection && <StarButton isFavourite onPress={() => void collectionHandle([item], false)} />}
        onPress={() => this.press(item)}
        onHold={() => toggleMode(true)}
      >
        <RowDetail item={item} type={type} />
      </FileRow>
    );
  };

  renderHead = () => {
    const { paths, type, breadCrumbsPress } = this.store;
    if (paths.length) return <FolderBreadcrumbs paths={paths} pressHandle={breadCrumbsPress} />;
    return labels[type] ? <Text style={styles.label}>{labels[type]}</Text> : null;
  };

  renderEmpty = () => <EmptyView emptyType={EmptyType.EmptyTypeNoRecord} emptyText="暂时没有信息哦~" />;

  render() {
    const { store } = this;
    const { type } = store;
    return (
      <View style={styles.page}>
        <Header
          title={headerTitleMap[type]}
          headerRight={() => (
            <AppHeaderButtons>
              <FilterButton isActive={() => store.hasFilters} onPress={() => openTypeFilter(store)} />
            </AppHeaderButtons>
          )}
        />
        <ListPage
          store={store}
          loadsOnFocus
          search={fileSearch}
          rowHeight={this.rowHeight}
          renderHead={this.renderHead}
          renderRow={this.renderRow}
          renderEmpty={this.renderEmpty}
        >
          {store.editMode && <CloudToolBarView items={store.tools} toolMap={this.toolMap} />}
        </ListPage>
        <CloudDiskActionModal type={type} store={store} />
      </View>
    );
  }
}

/** Starts the list again whenever the route is opened again, even with the same parameters. */
export function CloudDiskSpaceList(props: ScreenProperties<SpaceParams>) {
  const { params } = props.route;
  const [opening, setOpening] = useState({ params, count: 0 });
  if (opening.params !== params) setOpening({ params, count: opening.count + 1 });
  return <SpaceList key={opening.count} {...props} />;
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: theme.fill_base },
  label: {
    paddingHorizontal: theme.h_spacing_lg,
    paddingVertical: theme.v_spacing_md,
    fontSize: 13,
    color: theme.color_text_caption,
    backgroundColor: theme.fill_body,
  },
});
