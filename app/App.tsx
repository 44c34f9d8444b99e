import { NavigationContainer, type NavigationState } from '@react-navigation/native';
import { Component } from 'react';
import { Dimensions, StatusBar, StyleSheet, View } from 'react-native';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { handleBackPress } from './handleBackPress';
import { BackHandler } from './native/backHandler';
import { removeListener } from './native/callSeat';
import { lockToPortrait } from './native/orientation';
import { whenIdle } from './native/whenIdle';
import { AppSwitch } from './navigation/AppSwitch';
import { DoubleTapGuard } from './navigation/DoubleTapGuard';
import { getCurrentRoute, leafOf, setTopLevelNavigator } from './navigation/NavigationService';
import { Overlays } from './Overlays';
import { CallModalView } from './screens/calls/dialling/CallModalView';
import { AppStore } from './services/AppStore';
import startUpdateCheck from './services/updates/updateCheck';
import { Layers } from './ui/dialogs/Layers';
import { theme } from './ui/theme';
import { WindowFrame } from './WindowFrame';

/** The measures of the first screen where the system reports none yet, as in browsers. Without them the first screen would have to wait. */
const unmeasured = {
  frame: { x: 0, y: 0, ...Dimensions.get('window') },
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
};

const getStartScreen = () => require('./screens/account/AuthLoadingScreen').AuthLoadingScreen;

export class App extends Component {
  private previous: NavigationState | undefined;
  private backHandler?: { remove(): void };

  componentDidMount() {
    lockToPortrait();
    whenIdle(startUpdateCheck);
    this.backHandler = BackHandler.addEventListener('hardwareBackPress', handleBackPress);
  }

  componentWillUnmount() {
    this.backHandler?.remove();
    if (AppStore.isCallRegistered) removeListener();
  }

  onNavigationStateChange = (next?: NavigationState) => {
    const leaf = getCurrentRoute(next);
    if (leaf && leafOf(next) !== leafOf(this.previous)) AppStore.setCurrentRoute({ screenName: leaf.routeName, routeInfo: leaf });
    this.previous = next;
  };

  render() {
    return (
      <SafeAreaProvider initialMetrics={initialWindowMetrics ?? unmeasured}>
        <CallModalView>
          <WindowFrame>
            <Layers>
              <View style={styles.app}>
                <StatusBar barStyle="dark-content" />
                <NavigationContainer ref={setTopLevelNavigator} onStateChange={this.onNavigationStateChange}>
                  <DoubleTapGuard>
                    <AppSwitch getStartScreen={getStartScreen} />
                  </DoubleTapGuard>
                </NavigationContainer>
                <Overlays />
              </View>
            </Layers>
          </WindowFrame>
        </CallModalView>
      </SafeAreaProvider>
    );
  }
}

const styles = StyleSheet.create({ app: { flex: 1, backgroundColor: theme.fill_body } });
