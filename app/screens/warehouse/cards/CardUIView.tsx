import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { Icon } from '../../../ui/icons';
import { theme } from '../../../ui/theme';
import { BAND_HEIGHT, CARD_GAP, type CardParam, hasBand, textOf } from './cardParam';

const labelled = (part: NonNullable<CardParam['subtitle']>) => (part.key ? `${part.key}：${textOf(part)}` : textOf(part));

const BAND = ['#6CC7FF', '#38A6F5'] as const;

function Band({ title, subtitle }: CardParam) {
  return (
    <LinearGradient colors={BAND} style={styles.band}>
      <View style={styles.title}>
        {title?.showIcon && <Icon name="yuyueriqi" size={15} color="#fff" />}
        <Text style={styles.bandText}>{title && labelled(title)}</Text>
      </View>
      <Text style={styles.bandText}>{subtitle && labelled(subtitle)}</Text>
    </LinearGradient>
  );
}

/** One slip, check or item. Its row in a list is as high as `getCardHeight` says. */
export const CardUIView = ({ cardParam, onPress }: { cardParam: CardParam; onPress?: () => void }) => (
  <TouchableOpacity accessibilityRole={onPress && 'button'} disabled={!onPress} activeOpacity={0.7} style={styles.card} onPress={onPress}>
    {hasBand(cardParam) && <Band {...cardParam} />}
    <View style={styles.rows}>
      {cardParam.data.map((row) => (
        <Text key={row.key} numberOfLines={1} style={[styles.row, row.isSingleLine && styles.whole]}>
          {row.key}：<Text style={!!row.valueColor && { color: row.valueColor }}>{textOf(row)}</Text>
        </Text>
      ))}
    </View>
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  card: {
    flex: 1,
    marginTop: CARD_GAP,
    marginHorizontal: 15,
    borderRadius: 14,
    overflow: 'hidden',
    backgroundColor: theme.fill_base,
  },
  band: {
    height: BAND_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 15,
  },
  title: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  bandText: { fontSize: 14, color: '#fff' },
  rows: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', alignContent: 'center', paddingHorizontal: 15 },
  row: { width: '50%', paddingRight: 6, fontSize: 14, lineHeight: 25, color: theme.color_text_paragraph },
  whole: { width: '100%' },
});
