import { observer } from 'mobx-react';
import { StyleSheet, Text, View } from 'react-native';
import { FilePage } from '../../../native/FilePage';
import { PdfFile } from '../../../native/PdfFile';
import { goBack } from '../../../navigation/NavigationService';
import { OpenType } from '../../../services/cloud-disk/cloudDisk';
import { theme } from '../../../ui/theme';
import { PictureGallery } from '../../../ui/touch/gestures';
import { Loaded } from '../../../ui/views/Loaded';
import { MarkdownFileView } from '../../../ui/views/MarkdownFileView';
import { ProgressLine } from '../../../ui/views/ProgressLine';
import { isOfFileHost, officePage } from './addresses';
import type { CloudDiskPreviewStore } from './CloudDiskPreviewStore';

const IconFileAlert = require('@tabler/icons-react-native/IconFileAlert').default;

/** Some file hosts give phones a page for phones instead of the file. */
export const DESKTOP =
  'Mozilla/5.0 (Macintosh; Intel Mac OS X 10_15_3) AppleWebKit/537.36 (KHTML, like Gecko) Chrome/81.0.4044.34 Safari/537.36';

/** Only for the online viewer, which iPhones don't need. */
const LARGEST_OFFICE_FILE = 5 * 1024 ** 2;

const stay = () => {};

const TooLarge = () => (
  <View style={styles.tooLarge}>
    <IconFileAlert size={92} strokeWidth={1.5} color={theme.brand_error} />
    <Text style={styles.warning}>目前只支持5M以内的office文件预览</Text>
  </View>
);

const Page = observer(({ store, isViewer = false }: { store: CloudDiskPreviewStore; isViewer?: boolean }) => (
  <View style={styles.page}>
    {store.progress < 100 && <ProgressLine percent={store.progress} />}
    <FilePage
      uri={isViewer ? officePage(store.url) : store.url}
      isViewer={isViewer}
      userAgent={DESKTOP}
      mayLoad={isViewer ? () => true : isOfFileHost}
      onProgress={store.changeProgress}
      onError={store.fail}
    />
  </View>
));

function renderFile(store: CloudDiskPreviewStore, url: string) {
  const { openType, info } = store.params;
  switch (openType) {
    case OpenType.Image:
      return <PictureGallery pictures={[{ url }]} onPress={stay} onClose={goBack} onError={() => store.fail('')} />;
    case OpenType.MD:
      return <MarkdownFileView uri={url} style={styles.page} />;
    case OpenType.PDF:
      return android ? <PdfFile uri={url} onError={store.failToShow} /> : <Page store={store} />;
    case OpenType.Office:
      return android && Number(info.size) > LARGEST_OFFICE_FILE ? <TooLarge /> : <Page store={store} isViewer={android} />;
    case OpenType.TXT:
      return <Page store={store} />;
    default:
      return null;
  }
}

/** What shows each kind of file, videos excepted. */
export const FileView = observer(({ store }: { store: CloudDiskPreviewStore }) => (
  <>
    {store.downloadLoading && <ProgressLine percent={store.progress} />}
    <Loaded data={store.url || undefined} load={store.open}>
      {(url) => renderFile(store, url)}
    </Loaded>
  </>
));

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: theme.fill_base },
  tooLarge: { flex: 1, alignItems: 'center', paddingTop: 120 },
  warning: { marginTop: theme.v_spacing_lg, fontSize: 14, color: theme.brand_error },
});
