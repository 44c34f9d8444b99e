import { observer } from 'mobx-react';
import { type ReactNode, useEffect, useState } from 'react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { answer, hangUp } from '../../../native/callSeat';
import { Time } from '../../../services/utils/Time';
import { Icon } from '../../../ui/icons';
import { Unfinished } from '../../../ui/views/AskToLeave';
import { ErrorBoundary } from '../../../ui/views/ErrorBoundary';
import { SeatCallStore } from './SeatCallStore';

/** Counts the seconds of a conversation. */
function Clock({ since }: { since: number }) {
  const [now, setNow] = useState(Date.now);
  useEffect(() => {
    const timer = setInterval(() => setNow(Date.now()), 1000);
    return () => clearInterval(timer);
  }, []);
  return Time.formatMediaTime(Math.max(0, (now - since) / 1000));
}

function stateOf({ answeredAt, isWaiting }: SeatCallStore) {
  if (answeredAt) return <Clock since={answeredAt} />;
  return isWaiting ? '来电' : '正在呼叫...';
}

interface RoundButtonProps {
  title: string;
  color: string;
  isDown?: boolean;
  onPress: () => void;
}

const RoundButton = ({ title, color, isDown, onPress }: RoundButtonProps) => (
  <TouchableOpacity
    accessibilityRole="button"
    accessibilityLabel={title}
    style={[styles.button, { backgroundColor: color }]}
    onPress={onPress}
  >
    <Icon name="dianhua" size={20} color="#fff" style={isDown && styles.down} />
  </TouchableOpacity>
);

const ignoreFailure = (work: Promise<unknown>) => void work.catch(() => {});

const Panel = observer(({ store }: { store: SeatCallStore }) => {
  const { top } = useSafeAreaInsets();
  if (store.isFolded) {
    return (
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel="展开通话"
        style={[styles.panel, styles.strip, { height: top + STRIP, paddingTop: top }]}
        onPress={store.fold}
      >
        <Icon name="dianhua" size={14} color="#fff" />
        <Text numberOfLines={1} style={styles.stripText}>
          {store.name} {stateOf(store)}
        </Text>
      </TouchableOpacity>
    );
  }
  return (
    <View accessibilityLabel="通话" style={[styles.panel, styles.card, { top: top + 6 }]}>
      <View style={styles.texts}>
        <Text numberOfLines={1} style={styles.name}>
          {store.name}
        </Text>
        <Text style={styles.state}>{stateOf(store)}</Text>
      </View>
      <TouchableOpacity accessibilityRole="button" style={styles.fold} onPress={store.fold}>
        <Text style={styles.foldText}>收起</Text>
      </TouchableOpacity>
      {store.isWaiting && <RoundButton title="接听" color={GREEN} onPress={() => ignoreFailure(answer())} />}
      <RoundButton title={store.isWaiting ? '拒接' : '挂断'} color="#FF3F56" isDown onPress={() => ignoreFailure(hangUp())} />
    </View>
  );
});

/**
 * The in-call panel: there while the seat has a call, above everything else in the app, which can be used meanwhile. Folded it is a strip at
 * the top, for which the whole app moves down.
 */
export const CallModalView = observer(({ children }: { children: ReactNode }) => {
  const [store] = useState(() => new SeatCallStore());
  useEffect(() => store.follow(), [store]);
  return (
    <View style={[styles.window, store.isFolded && styles.lowered]}>
      {children}
      {store.isUnderWay && (
        <ErrorBoundary name="CallModalView">
          <Unfinished when={() => true} />
          <Panel store={store} />
        </ErrorBoundary>
      )}
    </View>
  );
});

const GREEN = '#5FC329';
const STRIP = 30;

const styles = StyleSheet.create({
  window: { flex: 1 },
  lowered: { paddingTop: STRIP },
  panel: {
    position: 'absolute',
    // Phones compare this with the `zIndex` of every dialog below the panel.
    zIndex: 1_000_000,
    flexDirection: 'row',
    alignItems: 'center',
    backgroundColor: '#1F2A33',
    boxShadow: '0 2px 10px #00000040',
  },
  card: { left: 12, right: 12, gap: 12, padding: 12, borderRadius: 14 },
  strip: { top: 0, left: 0, right: 0, justifyContent: 'center', gap: 6, paddingHorizontal: 12, backgroundColor: GREEN },
  stripText: { flexShrink: 1, fontSize: 13, color: '#fff' },
  texts: { flex: 1, gap: 3 },
  // Words and figures differ in height: with these lines the panel keeps its size when the call begins.
  name: { fontSize: 16, lineHeight: 22, fontWeight: '600', color: '#fff' },
  state: { fontSize: 13, lineHeight: 18, color: '#C9D2D9' },
  fold: { paddingVertical: 10, paddingHorizontal: 4 },
  foldText: { fontSize: 14, color: '#C9D2D9' },
  button: { width: 40, height: 40, borderRadius: 20, alignItems: 'center', justifyContent: 'center' },
  down: { transform: [{ rotate: '135deg' }] },
});
