import { isValidElement, type ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { theme } from '../theme';
import { PictureGrid } from '../views/PictureGrid';
import { isNumNull, isStrNull } from './formatters';

export interface DetailsItem {
  /** The label; for kind 3 two labels with a comma between them; for kind 5 the whole row. */
  children?: ReactNode;
  /** The value: a text, an element, picture addresses (kinds 2 and 4) or pairs (kind 3). */
  extra?: any;
  /** 1 has its value below the label, 2 and 4 pictures, 3 pairs, 5 is drawn as it is. */
  type?: number;
  noBotBor?: boolean;
  onImageClick?: (index: number) => void;
}

interface Pair {
  leftStr?: unknown;
  rightStr?: unknown;
}

const Value = ({ children }: { children: ReactNode }) => <Text style={styles.value}>{children}</Text>;

function Pairs({ label, pairs }: { label: ReactNode; pairs?: Pair[] }) {
  const [left, right = ''] = typeof label === 'string' ? label.split(',') : [isStrNull(), isStrNull()];
  return pairs?.map(({ leftStr, rightStr }, index) => (
    <View key={index} style={styles.line}>
      <View style={styles.half}>
        <Text style={styles.label}>{left}</Text>
        <Text style={[styles.value, styles.left]}>{isStrNull(leftStr)}</Text>
      </View>
      <View style={[styles.half, styles.right]}>
        <Text style={styles.label}>{right}</Text>
        <Value>{isNumNull(rightStr)}</Value>
      </View>
    </View>
  ));
}

const Pictures = ({ urls, onImageClick }: { urls?: string[]; onImageClick?: (index: number) => void }) =>
  urls?.length ? <PictureGrid urls={urls} onPress={onImageClick} /> : <Value>{isStrNull()}</Value>;

/** One row of a detail screen. */
export function DetailsItemView({ children, extra, type, noBotBor, onImageClick }: DetailsItem) {
  if (type === 5) return children;
  const row = [styles.row, !noBotBor && styles.bordered];
  if (type === 3) {
    return (
      <View style={row}>
        <Pairs label={children} pairs={extra} />
      </View>
    );
  }
  if (type === 1 || type === 2 || type === 4) {
    return (
      <View style={[row, styles.stacked]}>
        <Text style={styles.label}>{children}</Text>
        {type === 1 ? <Value>{isStrNull(extra)}</Value> : <Pictures urls={extra} onImageClick={onImageClick} />}
      </View>
    );
  }
  return (
    <View style={[row, styles.line]}>
      {isValidElement(children) ? children : <Text style={[styles.label, styles.plainLabel]}>{children}</Text>}
      {isValidElement(extra) ? extra : <Text style={[styles.value, styles.plainValue]}>{extra}</Text>}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { paddingHorizontal: theme.h_spacing_lg, paddingVertical: 13, backgroundColor: theme.fill_base },
  bordered: { borderBottomWidth: StyleSheet.hairlineWidth, borderBottomColor: theme.border_color_base },
  line: { flexDirection: 'row', justifyContent: 'space-between' },
  stacked: { gap: theme.v_spacing_md },
  half: { flex: 1, flexDirection: 'row', gap: theme.h_spacing_md, paddingVertical: 3 },
  // Text that is exactly as wide as measured can lose its last character to rounding.
  left: { flex: 1 },
  right: { justifyContent: 'flex-end' },
  label: { fontSize: theme.font_size_subhead, lineHeight: 22, color: theme.color_text_paragraph },
  plainLabel: { maxWidth: '32.5%' },
  value: { flexShrink: 1, fontSize: theme.font_size_subhead, lineHeight: 22, color: theme.color_text_caption },
  plainValue: { width: '65%', textAlign: 'right' },
});
