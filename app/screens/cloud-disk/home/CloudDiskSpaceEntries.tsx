import { LinearGradient } from 'expo-linear-gradient';
import type { ComponentType } from 'react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { navigate } from '../../../navigation/NavigationService';
import { CloudDiskScreenType } from '../../../services/cloud-disk/cloudDisk';
import { theme } from '../../../ui/theme';
import { openSpace } from '../openSpace';

type Picture = ComponentType<{ size: number; color: string; strokeWidth?: number }>;

const MySpace: Picture = require('@tabler/icons-react-native/IconFolder').default;
const Share: Picture = require('@tabler/icons-react-native/IconUsersGroup').default;
const Collection: Picture = require('@tabler/icons-react-native/IconStar').default;
const Trash: Picture = require('@tabler/icons-react-native/IconTrash').default;

interface CardProps {
  label: string;
  picture: Picture;
  colors: readonly [string, string];
  isTall?: boolean;
  onPress: () => void;
}

const Card = ({ label, picture: Drawing, colors, isTall, onPress }: CardProps) => (
  <TouchableOpacity accessibilityRole="button" style={styles.card} onPress={onPress}>
    <LinearGradient colors={colors} start={{ x: 0, y: 0 }} end={{ x: 1, y: 1 }} style={[styles.ground, isTall && styles.tall]}>
      <Text numberOfLines={1} style={[styles.label, isTall && styles.large]}>
        {label}
      </Text>
      <View style={isTall ? styles.corner : undefined}>
        <Drawing size={isTall ? 64 : 20} color="#ffffffcc" strokeWidth={1.5} />
      </View>
    </LinearGradient>
  </TouchableOpacity>
);

/** The ways into the four spaces. */
export const CloudDiskSpaceEntries = () => (
  <View style={styles.cards}>
    <Card
      isTall
      label="我的空间"
      picture={MySpace}
      colors={['#3E9BFF', '#6CC3FF']}
      onPress={() => openSpace({ type: CloudDiskScreenType.MySpace })}
    />
    <View style={styles.column}>
      <Card
        label="共享空间"
        picture={Share}
        colors={['#22BFA5', '#62DCC0']}
        onPress={() => openSpace({ type: CloudDiskScreenType.Share })}
      />
      <View style={styles.pair}>
        <Card
          label="收藏"
          picture={Collection}
          colors={['#FFA53D', '#FFC671']}
          onPress={() => navigate('CloudDiskCollectionScreen', { type: CloudDiskScreenType.Collection })}
        />
        <Card
          label="回收站"
          picture={Trash}
          colors={['#8F9BB3', '#B3BDD0']}
          onPress={() => openSpace({ type: CloudDiskScreenType.Trash })}
        />
      </View>
    </View>
  </View>
);

const GAP = 10;

const styles = StyleSheet.create({
  cards: { height: 150, flexDirection: 'row', gap: GAP, padding: theme.h_spacing_lg, paddingTop: GAP, backgroundColor: theme.fill_base },
  column: { flex: 1.25, gap: GAP },
  pair: { flex: 1, flexDirection: 'row', gap: GAP },
  card: { flex: 1 },
  ground: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 9,
    borderRadius: 10,
    overflow: 'hidden',
  },
  tall: { flexDirection: 'column', alignItems: 'flex-start', paddingVertical: 14, paddingHorizontal: 14 },
  corner: { alignSelf: 'flex-end' },
  label: { fontSize: 14, color: '#fff' },
  large: { fontSize: 17, fontWeight: 'bold' },
});
