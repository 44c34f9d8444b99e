import { observer } from 'mobx-react';
import { DevHelper } from './devtools/DevHelper';
import { CodePushDialog } from './screens/about/CodePushDialog';
import { NativeAppUpdateDialog } from './screens/about/NativeAppUpdateDialog';
import { BaseUrlMap } from './services/settings';
import { AppStore } from './stores/AppStore';

const SERVERS = [BaseUrlMap.staging, BaseUrlMap.debug, BaseUrlMap.prerelease, BaseUrlMap.release];

const isTestBuild = BuildType !== 'release' && BuildType !== 'prerelease';

/** What lies above every screen, each while the app store asks for it. */
export const Overlays = observer(() => (
  <>
    {isTestBuild && <DevHelper requestLogs={AppStore.requestLogs} defaultServers={SERVERS} checkedServer={0} />}
    {AppStore.showCodePushDialog && <CodePushDialog />}
    {AppStore.nativeAppUpdateDialog && <NativeAppUpdateDialog />}
  </>
));
