import { observer } from 'mobx-react';
import { BaseScreen } from '../../../navigation/BaseScreen';
import { HeaderButton } from '../../../navigation/HeaderButton';
import { ScannerStore } from './ScannerStore';
import { ScannerView } from './ScannerView';

@observer
export class ScannerScreen extends BaseScreen {
  store = new ScannerStore();

  render() {
    const { isShowScannerLine, qrcodeReceived } = this.store;
    return (
      <>
        <HeaderButton title="相册" onPress={this.store.choosePicture} />
        <ScannerView onScanResult={qrcodeReceived} isShowScanBar={isShowScannerLine} />
      </>
    );
  }
}
