import { Button } from '@ant-design/react-native';
import { observer } from 'mobx-react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { BaseScreen } from '../../../navigation/BaseScreen';
import { fileIcon } from '../../../ui/files/fileIcon';
import { getFileSize } from '../../../ui/files/fileSize';
import { Icon } from '../../../ui/icons';
import { HEADER_HEIGHT, theme } from '../../../ui/theme';
import { WindowModal } from '../../../ui/views/WindowModal';
import { DocViewerStore, type FileMessage } from './DocViewerStore';
import { OfficeViewer } from './OfficeViewer';

@observer
export class DocViewerScreen extends BaseScreen<{ msg: FileMessage }> {
  store = new DocViewerStore(this.params.msg);

  render() {
    const { fileName, canPreview, docStatus, preview, closePreivew, downloadFile } = this.store;
    return (
      <View style={styles.page}>
        <Icon name={fileIcon(fileName)} size={100} />
        <Text style={styles.name}>{fileName}</Text>
        <Text style={styles.size}>文件大小：{getFileSize(this.params.msg.size)}</Text>
        {canPreview && (
          <Button type="primary" style={styles.button} onPress={preview}>
            预览
          </Button>
        )}
        <Button type="primary" style={styles.button} onPress={downloadFile}>
          下载
        </Button>
        {docStatus && (
          <WindowModal style={styles.preview} onClose={closePreivew}>
            <View style={styles.bar}>
              <TouchableOpacity accessibilityRole="button" style={styles.close} onPress={closePreivew}>
                <Text style={styles.closeText}>关闭</Text>
              </TouchableOpacity>
              <Text numberOfLines={1} style={styles.title}>
                {fileName}
              </Text>
            </View>
            <OfficeViewer service="microsoft" mode="mobile" source={this.store.url} />
          </WindowModal>
        )}
      </View>
    );
  }
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', paddingTop: 80, paddingHorizontal: 40, backgroundColor: theme.fill_body },
  name: { marginTop: theme.v_spacing_xl, fontSize: 16, textAlign: 'center', color: theme.color_text_base },
  size: { marginTop: theme.v_spacing_md, marginBottom: theme.v_spacing_xl, fontSize: 14, color: theme.color_text_caption },
  button: { alignSelf: 'stretch', marginTop: theme.v_spacing_lg },
  preview: { backgroundColor: theme.fill_base },
  bar: { height: HEADER_HEIGHT, flexDirection: 'row', alignItems: 'center' },
  close: { height: '100%', justifyContent: 'center', paddingHorizontal: theme.h_spacing_lg },
  closeText: { fontSize: 16, color: theme.brand_primary },
  title: { flex: 1, marginRight: 62, fontSize: 16, fontWeight: 'bold', textAlign: 'center', color: theme.color_text_base },
});
