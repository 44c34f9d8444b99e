import { StyleSheet, Text, View } from 'react-native';
import { Icon, type IconName } from '../../ui/icons';
import { glyphs } from '../../ui/icons/glyphs';
import { pictures } from '../../ui/icons/pictures';

const names = [...Object.keys(pictures), ...Object.keys(glyphs)] as IconName[];

export function Icons() {
  return (
    <View style={styles.sheet}>
      {names.map((name) => (
        <View key={name} style={styles.icon}>
          <View style={styles.sizes}>
            <Icon name={name} size={44} />
            <Icon name={name} />
          </View>
          <Text style={styles.name}>{name}</Text>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  sheet: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', backgroundColor: '#fff' },
  icon: { width: 110, alignItems: 'center', paddingVertical: 8 },
  sizes: { flexDirection: 'row', alignItems: 'flex-end', gap: 6 },
  name: { marginTop: 4, fontSize: 9, color: '#9B9B9B' },
});
