import { useEffect, useRef, useState } from 'react';
import { Animated, type ScrollView, StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { LevelBadge } from '../../../images/LevelBadge';
import { RoleCard } from '../../../images/RoleCard';
import { ShadowView } from '../../../ui/views/ShadowView';
import type { Role } from '../../account/api';

interface RoleCardsProps {
  /** Missing while nobody knows whether the user has any. */
  roles?: Role[];
}

/** What the user is here, a card for each role, to be swiped. */
export function RoleCards({ roles }: RoleCardsProps) {
  const { width } = useWindowDimensions();
  const carousel = useRef<ScrollView>(null);
  const [position] = useState(() => new Animated.Value(0));
  const [rolePageControlIndex, setRolePageControlIndex] = useState(0);

  // A phone that is folded moves the cards.
  useEffect(() => carousel.current?.scrollTo({ x: 0, animated: false }), [roles, width]);

  const onScroll = ({ nativeEvent }: { nativeEvent: { contentOffset: { x: number } } }) => {
    position.setValue(nativeEvent.contentOffset.x / width);
    setRolePageControlIndex(Math.round(nativeEvent.contentOffset.x / width));
  };

  const shown: Partial<Role>[] = roles?.length === 0 ? [{}] : (roles ?? []);
  return (
    <View style={{ height: (SHARE * width) / 2 + 28 }}>
      <Animated.ScrollView
        ref={carousel}
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={onScroll}
      >
        {shown.map((role, index) => (
          <RolePlate key={index} role={role} distance={Animated.subtract(position, index)} />
        ))}
      </Animated.ScrollView>
      {shown.length > 1 && (
        <View style={styles.dots}>
          {shown.map((_, index) => (
            <View key={index} style={[styles.dot, index === rolePageControlIndex && styles.activeDot]} />
          ))}
        </View>
      )}
    </View>
  );
}

/** Smaller and paler the further it is from the middle. */
function RolePlate({ role, distance }: { role: Partial<Role>; distance: Animated.AnimatedSubtraction<number> }) {
  const presence = distance.interpolate({ inputRange: [-1, 0, 1], outputRange: [0.8, 1, 0.8], extrapolate: 'clamp' });
  const { width } = useWindowDimensions();
  const card = { width: SHARE * width, height: (SHARE * width) / 2 };
  const { name, level, levelName } = role;
  return (
    <Animated.View style={[styles.page, { width, opacity: presence, transform: [{ scale: presence }] }]}>
      <ShadowView style={[styles.plate, card]}>
        <View style={styles.picture}>
          <RoleCard {...card} />
        </View>
        <Text numberOfLines={2} style={styles.name}>
          {name || '暂无角色'}
        </Text>
        {level !== undefined && !!levelName && (
          <View style={styles.badge}>
            <LevelBadge size={BADGE_SIZE} />
            <View style={styles.disc}>
              <Text numberOfLines={2} style={styles.level}>
                {`${level}${levelName}`}
              </Text>
            </View>
          </View>
        )}
      </ShadowView>
    </Animated.View>
  );
}

/** Of the window's width. */
const SHARE = 0.85;
const BADGE_SIZE = 60;
const RADIUS = 12;

const styles = StyleSheet.create({
  page: { alignItems: 'center', paddingTop: 14 },
  plate: {
    borderRadius: RADIUS,
    shadowColor: '#17AAFF',
    shadowOpacity: 0.3,
    shadowRadius: 6,
    shadowOffset: { width: 0, height: 4 },
  },
  picture: { position: 'absolute', borderRadius: RADIUS, overflow: 'hidden' },
  name: { marginTop: 24, marginLeft: 22, marginRight: 96, fontSize: 20, lineHeight: 28, fontWeight: 'bold', color: '#fff' },
  badge: { position: 'absolute', top: 14, right: 20, width: BADGE_SIZE },
  disc: { position: 'absolute', width: BADGE_SIZE, height: BADGE_SIZE, padding: 10, justifyContent: 'center' },
  level: { textAlign: 'center', fontSize: 12, lineHeight: 14, fontWeight: 'bold', color: '#8A4B00' },
  dots: { position: 'absolute', bottom: 24, left: 0, right: 0, flexDirection: 'row', justifyContent: 'center', gap: 6 },
  dot: { width: 6, height: 6, borderRadius: 3, backgroundColor: 'rgba(255,255,255,0.5)' },
  activeDot: { width: 14, backgroundColor: '#fff' },
});
