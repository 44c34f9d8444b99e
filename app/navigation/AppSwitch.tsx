import { createAppStack } from './createAppStack';
import { createSwitch } from './createSwitch';

const Switch = createSwitch();
const AccountStack = createAppStack('AccountStack', { headerShown: false });
const MainStack = createAppStack('MainStack');

/** The start check, the account screens or the signed-in app: only one of them exists at a time. */
export function AppSwitch() {
  return (
    <Switch.Navigator initialRouteName="AuthLoadingScreen">
      <Switch.Screen name="AuthLoadingScreen" getComponent={() => require('../screens/account/AuthLoadingScreen').AuthLoadingScreen} />
      <Switch.Screen name="AccountStack" component={AccountStack} />
      <Switch.Screen name="MainStack" component={MainStack} />
    </Switch.Navigator>
  );
}
