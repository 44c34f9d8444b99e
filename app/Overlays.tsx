import { observer } from 'mobx-react';
import { DevHelper } from './devtools/DevHelper';
import { CodePushDialog } from './screens/account/about/CodePushDialog';
import { NativeAppUpdateDialog } from './screens/account/about/NativeAppUpdateDialog';
import { DialWaySheet } from './screens/calls/dialling/DialWaySheet';
import { GlobalPopWindow } from './screens/workbench/notices/GlobalPopWindow';
import { AppStore } from './services/AppStore';
import { isTestBuild } from './services/isTestBuild';
import { BaseUrlMap } from './services/settings';
import { WhenNothingIsLost } from './ui/views/AskToLeave';
import { ErrorBoundary } from './ui/views/ErrorBoundary';

const SERVERS = [BaseUrlMap.staging, BaseUrlMap.debug, BaseUrlMap.prerelease, BaseUrlMap.release];

/** Between the back button and the title, where no screen has anything. */
const BALL = { left: 76, top: containerMarginTop + 7, ballSize: 30 };

/**
 * The dialogs above every screen, each shown while its flag in the app store is set. One that fails to draw doesn't take the others or the
 * screens with it.
 */
export const Overlays = observer(() => (
  <>
    {isTestBuild() && (
      <ErrorBoundary name="DevHelper">
        <DevHelper requestLogs={AppStore.requestLogs} defaultServers={SERVERS} checkedServer={0} {...BALL} />
      </ErrorBoundary>
    )}
    {AppStore.callVisible && (
      <ErrorBoundary name="DialWaySheet">
        <DialWaySheet />
      </ErrorBoundary>
    )}
    {AppStore.isShowGlobalPopWindow && (
      <ErrorBoundary name="GlobalPopWindow">
        <GlobalPopWindow laterContent={AppStore.globalPopWindowContent} />
      </ErrorBoundary>
    )}
    {AppStore.showCodePushDialog && (
      <ErrorBoundary name="CodePushDialog">
        <WhenNothingIsLost>
          <CodePushDialog />
        </WhenNothingIsLost>
      </ErrorBoundary>
    )}
    {AppStore.nativeAppUpdateDialog && (
      <ErrorBoundary name="NativeAppUpdateDialog">
        <WhenNothingIsLost>
          <NativeAppUpdateDialog />
        </WhenNothingIsLost>
      </ErrorBoundary>
    )}
  </>
));
