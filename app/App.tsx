import { Provider } from '@ant-design/react-native';
import { NavigationContainer, type NavigationState } from '@react-navigation/native';
import { observer } from 'mobx-react';
import { Component } from 'react';
import { StatusBar, StyleSheet, View } from 'react-native';
import { SafeAreaProvider, initialWindowMetrics } from 'react-native-safe-area-context';
import { handleBackPress } from './handleBackPress';
import { BackHandler } from './native/backHandler';
import { lockToPortrait } from './native/orientation';
import { AppSwitch } from './navigation/AppSwitch';
import { getCurrentRoute, leafOf, setTopLevelNavigator } from './navigation/NavigationService';
import { Overlays } from './Overlays';
import startUpdateCheck from './services/updateCheck';
import { AppStore } from './stores/AppStore';
import { statusBar } from './ui/statusBar';
import { theme } from './ui/theme';

@observer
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
        {/* Android draws under its bars: the app keeps clear of them as a whole. */}
        <View
          style={[
            styles.page,
            android && { paddingTop: statusBar.translucent ? 0 : StatusBarHeight, paddingBottom: initialWindowMetrics?.insets.bottom },
          ]}
        >
          {android && !statusBar.translucent && (
            <View style={[styles.statusBar, { height: StatusBarHeight, backgroundColor: statusBar.backgroundColor }]} />
          )}
          <SafeAreaProvider style={styles.app}>
            <StatusBar barStyle="dark-content" />
            <NavigationContainer ref={setTopLevelNavigator} onStateChange={this.onNavigationStateChange}>
              <AppSwitch />
            </NavigationContainer>
            <Overlays />
          </SafeAreaProvider>
        </View>
      </Provider>
    );
  }
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#fff' },
  statusBar: { position: 'absolute', top: 0, left: 0, right: 0 },
  app: { flex: 1, backgroundColor: theme.fill_body },
});
