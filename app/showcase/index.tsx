import { NavigationContainer } from '@react-navigation/native';
import type { ComponentType } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { createStack } from '../navigation/createAppStack';
import { DoubleTapGuard } from '../navigation/DoubleTapGuard';
import { setTopLevelNavigator } from '../navigation/NavigationService';
import { routes as pickerRoutes } from '../screens/contacts/pickers/routes';
import { Layers } from '../ui/dialogs/Layers';
import { WindowFrame } from '../WindowFrame';
import { ApprovalScreen } from './ApprovalScreen';
import { ChatShowcase } from './chat/ChatShowcase';
import { ControlsScreen } from './forms/ControlsScreen';
import { FilledAgainScreen } from './forms/FilledAgainScreen';
import { RefundFormScreen } from './forms/RefundFormScreen';
import { suitePages } from './forms/suitePages';
import { TemplateScreen } from './forms/TemplateScreen';
import { LibraryFilterScreen, LibraryScreen } from './LibraryScreen';
import { LongListScreen, PagingFilterScreen, PagingScreen } from './PagingScreen';
import { PicturesScreen } from './PicturesScreen';
import { ShowcaseScreen } from './ShowcaseScreen';
import { TabsScreen, TurnedScreen } from './TabsScreen';
import { UpwardListScreen } from './UpwardListScreen';

/** `#showcase` shows all pieces on one page, `#showcase/分页列表` the one that needs a page for itself. */
const pages: Record<string, ComponentType<any>> = {
  组件: ShowcaseScreen,
  分页列表: PagingScreen,
  筛选: PagingFilterScreen,
  家长列表: LibraryScreen,
  家长筛选: LibraryFilterScreen,
  长列表: LongListScreen,
  向上列表: UpwardListScreen,
  标签页: TabsScreen,
  翻页: TurnedScreen,
  图片: PicturesScreen,
  聊天: ChatShowcase,
  业务控件: ControlsScreen,
  再次填写: FilledAgainScreen,
  退费表单: RefundFormScreen,
  审批详情: ApprovalScreen,
  模板表单: TemplateScreen,
  ...suitePages,
};

const routes = Object.fromEntries(Object.entries(pages).map(([name, page]) => [name, { load: () => page }]));

const [, asked = '组件'] = decodeURIComponent(window.location.hash).split('/');

const Pages = createStack({ ...routes, ...pickerRoutes.MainStack }, asked);

/** Every piece of the kit in its states, for those who develop; phones don't get it. */
export const Showcase = () => (
  <SafeAreaProvider>
    <WindowFrame>
      <Layers>
        <NavigationContainer ref={setTopLevelNavigator}>
          <DoubleTapGuard>
            <Pages />
          </DoubleTapGuard>
        </NavigationContainer>
      </Layers>
    </WindowFrame>
  </SafeAreaProvider>
);
