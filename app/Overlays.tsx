import { observer } from 'mobx-react';
import { CodePushDialog } from './screens/about/CodePushDialog';
import { NativeAppUpdateDialog } from './screens/about/NativeAppUpdateDialog';
import { AppStore } from './stores/AppStore';

/** What lies above every screen, each while the app store asks for it. */
export const Overlays = observer(() => (
  <>
    {AppStore.showCodePushDialog && <CodePushDialog />}
    {AppStore.nativeAppUpdateDialog && <NativeAppUpdateDialog />}
  </>
));
