import { HeaderBackButton } from '@react-navigation/elements';
import { observer } from 'mobx-react';
import { BaseScreen } from '../../../navigation/BaseScreen';
import { goBack } from '../../../navigation/NavigationService';
import type { HeaderOptions } from '../../../navigation/routeTypes';
import { Header } from '../../../navigation/ScreenFrame';
import { OpenType, PreviewSourceType } from '../../../services/cloud-disk/cloudDisk';
import { ModalAlert } from '../../../ui/dialogs/ModalAlert';
import { askForCellular } from './askForCellular';
import { CloudDiskPreviewStore, type PreviewParams } from './CloudDiskPreviewStore';
import { DESKTOP, FileView } from './FileView';
import { PreviewHeaderMenu } from './PreviewHeaderMenu';
import { VideoFile } from './VideoFile';

const TITLE_LENGTH = 8;

function titleOf(name: string) {
  const signs = [...name];
  return signs.length > TITLE_LENGTH ? `${signs.slice(0, TITLE_LENGTH - 1).join('')}...` : name;
}

const isOfTask = ({ type }: PreviewParams) => type === PreviewSourceType.MY_TASK || type === PreviewSourceType.MY_TASK_MULTI;

const askToClose = () => ModalAlert({ content: '确定关闭当前页面吗？', onPress: goBack });

/** Any file of the cloud disk, the teaching library or a task. */
@observer
export class CloudDiskPreviewScreen extends BaseScreen<PreviewParams> {
  static options: HeaderOptions = ({ route }) => ({ headerShown: (route.params as PreviewParams).openType !== OpenType.Video });

  readonly store = new CloudDiskPreviewStore(this.params);

  componentDidMount() {
    const { params } = this.store;
    if (isOfTask(params) && params.openType === OpenType.Video) void askForCellular();
  }

  componentWillUnmount() {
    this.store.leave();
  }

  render() {
    const { store } = this;
    const { info, openType } = store.params;
    if (openType === OpenType.Video)
      return (
        <VideoFile
          title={info.name}
          url={store.url}
          load={store.open}
          userAgent={DESKTOP}
          renderMenu={(isPortrait) => <PreviewHeaderMenu store={store} color="#fff" isPortrait={isPortrait} />}
        />
      );
    return (
      <>
        <Header
          title={titleOf(info.name)}
          headerLeft={isOfTask(store.params) ? (props) => <HeaderBackButton {...props} onPress={askToClose} /> : undefined}
          headerRight={() => <PreviewHeaderMenu isNavigation store={store} color="#000" />}
        />
        <FileView store={store} />
      </>
    );
  }
}
