import type { ComponentType } from 'react';
import { createSwitch } from './createSwitch';

const Switch = createSwitch();

/** The start check, the account screens or the signed-in app: only one of them exists at a time. */
export const AppSwitch = ({ getStartScreen }: { getStartScreen: () => ComponentType }) => (
  <Switch.Navigator initialRouteName="AuthLoadingScreen">
    <Switch.Screen name="AuthLoadingScreen" getComponent={getStartScreen} />
    {/* Their routes are known only when the app has started. */}
    <Switch.Screen name="AccountStack" getComponent={() => require('./appStacks').AccountStack} />
    <Switch.Screen name="MainStack" getComponent={() => require('./appStacks').MainStack} />
  </Switch.Navigator>
);
