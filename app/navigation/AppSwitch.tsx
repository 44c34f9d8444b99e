import { createNavigatorFactory, StackRouter, useNavigationBuilder } from '@react-navigation/native';
import type { ComponentType, ReactNode } from 'react';

type SwitchProps = Pick<Parameters<typeof useNavigationBuilder>[1], 'initialRouteName'> & { children: ReactNode };

/** Shows one screen at a time, without a header, an animation or a way back. */
function SwitchNavigator(props: SwitchProps) {
  const { state, descriptors, NavigationContent } = useNavigationBuilder(StackRouter, props);
  return <NavigationContent>{descriptors[state.routes[state.index].key].render()}</NavigationContent>;
}

const Switch = createNavigatorFactory(SwitchNavigator)();

/** The start check, the account screens or the signed-in app: only one of them exists at a time. */
export const AppSwitch = ({ getStartScreen }: { getStartScreen: () => ComponentType }) => (
  <Switch.Navigator initialRouteName="AuthLoadingScreen">
    <Switch.Screen name="AuthLoadingScreen" getComponent={getStartScreen} />
    {/* Their routes are known only when the app has started. */}
    <Switch.Screen name="AccountStack" getComponent={() => require('./appStacks').AccountStack} />
    <Switch.Screen name="MainStack" getComponent={() => require('./appStacks').MainStack} />
  </Switch.Navigator>
);
