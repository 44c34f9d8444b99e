import { HeaderBackButton } from '@react-navigation/elements';
import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { goBack } from '../../../navigation/NavigationService';
import { HEADER_HEIGHT } from '../../../ui/theme';
import { FocusStatusBar } from '../../../ui/views/FocusStatusBar';

const BLUE = ['#0BA5F6', '#52C3FF'] as const;
const RED = ['#FA4D29', '#FF781B'] as const;

interface OrderPageProps {
  /** The order was cancelled or closed. The band is red then, and has room for the reason. */
  isOver?: boolean;
  /** At the right of the title. */
  action?: ReactNode;
  children: ReactNode;
}

/** The page of both order details. Its coloured band holds the header and reaches behind the first card. */
export function OrderPage({ isOver = false, action, children }: OrderPageProps) {
  const colors = isOver ? RED : BLUE;
  return (
    <View style={styles.page}>
      <FocusStatusBar barStyle="light-content" backgroundColor={colors[0]} />
      <LinearGradient colors={colors} style={[styles.band, isOver && styles.high]} />
      <View style={styles.header}>
        <HeaderBackButton tintColor="#fff" displayMode="minimal" accessibilityLabel="返回" onPress={goBack} style={styles.side} />
        <Text accessibilityRole="header" style={styles.title}>
          订单详情
        </Text>
        <View style={[styles.side, styles.right]}>{action}</View>
      </View>
      {children}
    </View>
  );
}

const BAND = containerMarginTop + HEADER_HEIGHT + 66;

const styles = StyleSheet.create({
  page: { flex: 1 },
  band: { position: 'absolute', top: 0, left: 0, right: 0, height: BAND },
  high: { height: BAND + 70 },
  header: { height: containerMarginTop + HEADER_HEIGHT, paddingTop: containerMarginTop, flexDirection: 'row', alignItems: 'center' },
  side: { width: 90, justifyContent: 'flex-start' },
  right: { alignItems: 'flex-end', paddingRight: 15 },
  title: { flex: 1, textAlign: 'center', fontSize: 17, fontWeight: 'bold', color: '#fff' },
});
