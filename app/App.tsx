import { Provider } from '@ant-design/react-native';
import { NavigationContainer, type NavigationState } from '@react-navigation/native';
import { Component } from 'react';
import { StatusBar, StyleSheet } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { handleBackPress } from './handleBackPress';
import { BackHandler } from './native/backHandler';
import { lockToPortrait } from './native/orientation';
import { AppSwitch } from './navigation/AppSwitch';
import { getCurrentRoute, leafOf, setTopLevelNavigator } from './navigation/NavigationService';
import { Overlays } from './Overlays';
import startUpdateCheck from './services/updateCheck';
import { AppStore } from './stores/AppStore';
import { theme } from './ui/theme';
import { WindowFrame } from './WindowFrame';

export class App extends Component {
  private previous: NavigationState | undefined;
  private backHandler?: { remove(): void };

  componentDidMount() {
    lockToPortrait();
    startUpdateCheck();
    this.backHandler = BackHandler.addEventListener('hardwareBackPress', handleBackPress);
  }

  componentWillUnmount() {
    this.backHandler?.remove();
  }

  onNavigationStateChange = (next?: NavigationState) => {
    const leaf = getCurrentRoute(next);
    if (leaf && leafOf(next) !== leafOf(this.previous)) AppStore.setCurrentRoute({ screenName: leaf.routeName, routeInfo: leaf });
    this.previous = next;
  };

  render() {
    return (
      <Provider theme={theme}>
        <WindowFrame>
          <SafeAreaProvider style={styles.app}>
            <StatusBar barStyle="dark-content" />
            <NavigationContainer ref={setTopLevelNavigator} onStateChange={this.onNavigationStateChange}>
              <AppSwitch />
            </NavigationContainer>
            <Overlays />
          </SafeAreaProvider>
        </WindowFrame>
      </Provider>
    );
  }
}

const styles = StyleSheet.create({ app: { flex: 1, backgroundColor: theme.fill_body } });
