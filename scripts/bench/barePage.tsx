import 'expo';
import { AppRegistry, FlatList, StyleSheet, Text } from 'react-native';

/** The least that a page of this framework can be: what every start is measured against. */
const rows = Array.from({ length: 20 }, (_, index) => `第${index + 1}行`);

const List = () => <FlatList data={rows} keyExtractor={(row) => row} renderItem={({ item }) => <Text style={styles.row}>{item}</Text>} />;

const styles = StyleSheet.create({ row: { height: 50 } });

AppRegistry.registerComponent('bare', () => List);
AppRegistry.runApplication('bare', { rootTag: document.getElementById('root') });
