import { Provider } from '@ant-design/react-native';
import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { defaultStackConfig } from '../navigation/stackOptions';
import { theme } from '../ui/theme';
import { ShowcaseScreen } from './ShowcaseScreen';

const Stack = createStackNavigator();

/** Every piece of the kit in its states, for those who develop; phones don't get it. */
export function Showcase() {
  return (
    <Provider theme={theme}>
      <SafeAreaProvider>
        <NavigationContainer>
          <Stack.Navigator screenOptions={defaultStackConfig}>
            <Stack.Screen name="Showcase" component={ShowcaseScreen} options={{ title: '组件' }} />
          </Stack.Navigator>
        </NavigationContainer>
      </SafeAreaProvider>
    </Provider>
  );
}
