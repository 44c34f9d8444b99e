import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import type { ComponentType } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { DoubleTapGuard } from '../navigation/DoubleTapGuard';
import { setTopLevelNavigator } from '../navigation/NavigationService';
import type { ScreenProps } from '../navigation/routeTypes';
import { frameOf } from '../navigation/ScreenFrame';
import { defaultStackConfig, screenOptions } from '../navigation/stackOptions';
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

const Stack = createStackNavigator();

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

/** Every piece of the kit in its states, for those who develop; phones don't get it. */
export function Showcase() {
  const [, asked] = decodeURIComponent(window.location.hash).split('/');
  return (
    <SafeAreaProvider>
      <WindowFrame>
        <Layers>
          <NavigationContainer ref={setTopLevelNavigator}>
            <DoubleTapGuard>
              <Stack.Navigator screenOptions={defaultStackConfig} initialRouteName={asked}>
                {Object.entries(pages).map(([name, component]) => (
                  <Stack.Screen key={name} name={name} component={component} />
                ))}
                {Object.entries(pickerRoutes.MainStack!).map(([name, entry]) => (
                  <Stack.Screen
                    key={name}
                    name={name}
                    getComponent={entry.load}
                    options={(props) => screenOptions(entry, props as ScreenProps)}
                    layout={frameOf(entry)}
                  />
                ))}
              </Stack.Navigator>
            </DoubleTapGuard>
          </NavigationContainer>
        </Layers>
      </WindowFrame>
    </SafeAreaProvider>
  );
}
