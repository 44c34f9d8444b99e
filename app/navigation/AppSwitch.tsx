import { createStackNavigator } from '@react-navigation/stack';
import { createAppStack } from './createAppStack';

const Switch = createStackNavigator<Record<string, object | undefined>>();
const AccountStack = createAppStack('AccountStack', { headerShown: false });
const MainStack = createAppStack('MainStack');

/** The start check, the account screens or the signed-in app: only one of them exists at a time. */
export function AppSwitch() {
  return (
    <Switch.Navigator initialRouteName="AuthLoadingScreen" screenOptions={{ headerShown: false, animation: 'none', gestureEnabled: false }}>
      <Switch.Screen name="AuthLoadingScreen" getComponent={() => require('../screens/account/AuthLoadingScreen').AuthLoadingScreen} />
      <Switch.Screen name="AccountStack" component={AccountStack} />
      <Switch.Screen name="MainStack" component={MainStack} />
    </Switch.Navigator>
  );
}
