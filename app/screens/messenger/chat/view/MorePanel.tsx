import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import type { PanelEntry } from './types';

/** The panel behind the plus button: what else can be sent. */
export function MorePanel({ entries, onChoose }: { entries: PanelEntry[]; onChoose: () => void }) {
  return (
    <View style={styles.panel}>
      {entries.map(({ icon, title, onPress }) => (
        <TouchableOpacity
          key={title}
          accessibilityRole="button"
          accessibilityLabel={title}
          style={styles.entry}
          onPress={() => {
            onChoose();
            onPress();
          }}
        >
          <View style={styles.icon}>{icon}</View>
          <Text style={styles.title}>{title}</Text>
        </TouchableOpacity>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { flexDirection: 'row', flexWrap: 'wrap', paddingHorizontal: 12, paddingTop: 20 },
  entry: { width: '25%', alignItems: 'center', marginBottom: 16 },
  icon: { width: 56, height: 56, borderRadius: 12, backgroundColor: '#fff', alignItems: 'center', justifyContent: 'center' },
  title: { marginTop: 6, fontSize: 12, color: '#6b7680' },
});
