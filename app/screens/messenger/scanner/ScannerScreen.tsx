import { observer } from 'mobx-react';
import { BaseScreen } from '../../../navigation/BaseScreen';
import { Header } from '../../../navigation/ScreenFrame';
import { AppHeaderButtons, Item } from '../../../ui/views/AppHeaderButtons';
import { ScannerStore } from './ScannerStore';
import { ScannerView } from './ScannerView';

@observer
export class ScannerScreen extends BaseScreen {
  store = new ScannerStore();

  renderAlbumButton = () => (
    <AppHeaderButtons>
      <Item title="相册" onPress={this.store.choosePicture} />
    </AppHeaderButtons>
  );

  render() {
    const { isShowScannerLine, qrcodeReceived } = this.store;
    return (
      <>
        <Header headerRight={this.renderAlbumButton} />
        <ScannerView onScanResult={qrcodeReceived} isShowScanBar={isShowScannerLine} />
      </>
    );
  }
}
