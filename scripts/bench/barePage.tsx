import 'expo';
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { createStaticNavigation } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { AppRegistry, FlatList, StyleSheet, Text } from 'react-native';

/** The smallest possible app with this framework: a tab, a stack and a list. The app's start is compared with it. */
const rows = Array.from({ length: 20 }, (_, index) => `第${index + 1}行`);

const List = () => <FlatList data={rows} keyExtractor={(row) => row} renderItem={({ item }) => <Text style={styles.row}>{item}</Text>} />;

const Stack = createStackNavigator({ screens: { List } });
const Tabs = createBottomTabNavigator({ screenOptions: { headerShown: false }, screens: { Stack } });
const BareApp = createStaticNavigation(Tabs);

const styles = StyleSheet.create({ row: { height: 50 } });

AppRegistry.registerComponent('bare', () => () => <BareApp />);
AppRegistry.runApplication('bare', { rootTag: document.getElementById('root') });
