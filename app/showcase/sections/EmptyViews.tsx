import { StyleSheet, View } from 'react-native';
import { EmptyType, EmptyView } from '../../ui/views/EmptyView';

export function EmptyViews() {
  return (
    <View style={styles.grid}>
      {Object.entries(EmptyType).map(([name, picture]) => (
        <EmptyView key={name} emptyType={picture} emptyText={name.slice('EmptyType'.length)} style={styles.cell} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', backgroundColor: '#fff' },
  cell: { flexGrow: 0, flexShrink: 0, flexBasis: '50%', paddingTop: 12 },
});
