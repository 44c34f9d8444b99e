import { StyleSheet, Text, View } from 'react-native';
import { theme } from '../../../ui/theme';
import { constant } from '../../template/constant';
import { textOf } from '../shapes';
import { DashedLine } from './DashedLine';
import type { ShowProps } from './simpleViews';

export const SplitLineType = constant.SPLIT_LINE_TYPE;

export enum SplitLabelPosition {
  LEFT = 'left',
  CENTER = 'center',
  RIGHT = 'right',
}

export function SplitLineUI({ lineType }: { lineType?: string }) {
  switch (lineType) {
    case SplitLineType.SOLID:
      return <View style={[styles.area, styles.hairline]} />;
    case SplitLineType.BOLD:
      return <View style={[styles.area, styles.bold]} />;
    case SplitLineType.DOTTED:
      return (
        <View style={styles.area}>
          <DashedLine color={theme.color_text_caption} width={1} dashes={[4, 3]} />
        </View>
      );
    case SplitLineType.NONE:
      return <View style={styles.area} />;
    default:
      return null;
  }
}

const places = {
  [SplitLabelPosition.LEFT]: { alignSelf: 'flex-start', paddingRight: 5 },
  [SplitLabelPosition.CENTER]: { alignSelf: 'center', paddingHorizontal: 5 },
  [SplitLabelPosition.RIGHT]: { alignSelf: 'flex-end', paddingLeft: 5 },
} as const;

interface SplitLabelProps {
  label?: string;
  labelPosition?: SplitLabelPosition;
}

/** Hides the line that runs under it. */
export const SplitLabelUI = ({ label, labelPosition = SplitLabelPosition.LEFT }: SplitLabelProps) =>
  label ? <Text style={[styles.label, places[labelPosition] ?? places.left]}>{label}</Text> : null;

export const SplitLineContentShowUI = ({ lineType, ...label }: SplitLabelProps & { lineType?: string }) => (
  <View style={styles.strip}>
    <View style={[styles.line, !!label.label && styles.behindLabel]}>
      <SplitLineUI lineType={lineType} />
    </View>
    <SplitLabelUI {...label} />
  </View>
);

export const SplitLineShowView = ({ label, value }: ShowProps) => <SplitLineContentShowUI lineType={textOf(value)} label={label} />;

const styles = StyleSheet.create({
  strip: { width: '100%', paddingTop: 10, paddingBottom: 5, backgroundColor: '#fff' },
  line: { width: '100%' },
  behindLabel: { position: 'absolute', top: 20 },
  area: { width: '100%', height: 5 },
  hairline: { borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: theme.border_color_base },
  bold: { borderTopWidth: 2, borderTopColor: theme.border_color_base },
  label: { fontSize: 15, lineHeight: 21, fontWeight: 'bold', color: '#6C6C6C', backgroundColor: '#fff' },
});
