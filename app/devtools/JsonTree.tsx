import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';

interface JsonTreeProps {
  name?: string;
  value: unknown;
  /** How many levels are open at first. */
  openLevels?: number;
}

const summary = (value: object) => (Array.isArray(value) ? `[${value.length}]` : `{${Object.keys(value).length}}`);

export function JsonTree({ name, value, openLevels = 0 }: JsonTreeProps) {
  const [open, setOpen] = useState(openLevels > 0);
  const label = name !== undefined && <Text style={styles.name}>{name}: </Text>;
  if (value === null || typeof value !== 'object')
    return (
      <Text style={styles.line} selectable>
        {label}
        <Text style={typeof value === 'string' ? styles.text : styles.other}>{JSON.stringify(value) ?? ''}</Text>
      </Text>
    );
  return (
    <View>
      <Text style={styles.line} onPress={() => setOpen(!open)}>
        {open ? '▾ ' : '▸ '}
        {label}
        <Text style={styles.other}>{summary(value)}</Text>
      </Text>
      {open && (
        <View style={styles.children}>
          {Object.entries(value).map(([key, item]) => (
            <JsonTree key={key} name={key} value={item} openLevels={openLevels - 1} />
          ))}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  line: { fontSize: 13, lineHeight: 22, color: '#333' },
  name: { color: '#7c3aed' },
  text: { color: '#15803d' },
  other: { color: '#0369a1' },
  children: { paddingLeft: 16 },
});
