import { action, observable } from 'mobx';
import { screenInFront } from '../../../navigation/NavigationService';
import { AppStore } from '../../../services/AppStore';
import { notice } from '../../../services/notices/notice';
import { runningUpdate } from '../../../services/updates/hotUpdates';
import { updater } from '../../../services/updates/updater';
import { isAnythingUnfinished } from '../../../ui/dialogs/closeUnasked';
import { run } from '../../../ui/loading/attempt';
import { showLoadingLate } from '../../../ui/loading/loading';

const UP_TO_DATE = '当前已是最新版本';

export class AboutAppStore {
  /** Right of the row "检查更新". */
  @observable accessor msg = '';
  @observable.ref accessor hotInfo: { codePushVersion?: string; codePushDesc?: string } = {};

  @action.bound setMsg(msg: string) {
    this.msg = msg;
  }

  @action.bound setHotInfo(hotInfo: AboutAppStore['hotInfo']) {
    this.hotInfo = hotInfo;
  }

  readHotInfo() {
    const running = runningUpdate();
    if (running) this.setHotInfo({ codePushVersion: running.label, codePushDesc: running.description });
  }

  async checkVersionSilent() {
    const isNewer = await updater.checkVersion().catch(() => true);
    if (!isNewer) this.setMsg(UP_TO_DATE);
  }

  checkVersion = () => {
    const { isInFront } = screenInFront();
    const tell = (text: string) => isInFront() && notice.alert('', text);
    return run(
      async () => {
        if (!(await updater.checkVersion())) return tell(UP_TO_DATE);
        AppStore.showNativeAppUpdateDialog();
        // The dialog waits for a call, or for a half-filled form in another tab.
        if (isAnythingUnfinished()) tell('有新版本，未提交的内容处理完、通话结束后会提示更新');
      },
      showLoadingLate('正在获取最新版本'),
      (error) => tell((error as Error).message),
    );
  };
}
