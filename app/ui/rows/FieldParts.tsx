import { Icon } from '@ant-design/react-native';
import type { ReactNode } from 'react';
import { Image, type StyleProp, StyleSheet, Text, useWindowDimensions, View, type ViewStyle } from 'react-native';
import { theme } from '../theme';

/** The props that a row gets from its form. */
export interface FieldErrors {
  getFieldError(id: string): string[] | undefined;
}

export interface FieldProps {
  id?: string;
  form?: FieldErrors;
  showError?: boolean;
  required?: boolean;
  /** No line under the row. */
  last?: boolean;
  /** The form reads these itself. */
  custom?: boolean;
  initialValue?: any;
  rules?: unknown[];
}

export interface FieldLabelProps {
  label?: string;
  /** Shown instead of the text if it is an HTTPS address of a picture. */
  icon?: string;
  required?: boolean;
}

/** The star stands in the margin, so that labels with and without it line up. */
export function FieldLabel({ label = '', icon, required = false }: FieldLabelProps) {
  const { width } = useWindowDimensions();
  const picture = icon && /^https:/i.test(icon);
  return (
    <View style={[styles.label, { maxWidth: 0.42 * width }]}>
      <Image
        accessibilityLabel={required ? '必填' : undefined}
        source={require('../../images/required.png')}
        style={[styles.mark, { height: required ? MARK : 0 }]}
      />
      {picture ? <Image source={{ uri: icon }} style={styles.icon} /> : <Text style={styles.text}>{label}</Text>}
    </View>
  );
}

export const FieldError = ({ messages }: { messages?: string[] }) =>
  messages?.length ? <Text style={styles.error}>{messages.join('\n')}</Text> : null;

export const shownError = ({ form, id, showError }: FieldProps) => (showError && id ? form?.getFieldError(id) : undefined);

interface FieldFrameProps {
  /** No line under the row. */
  last?: boolean;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** A row with its own background, which can also stand outside a form. Its line begins below the label. */
export const FieldFrame = ({ last, style, children }: FieldFrameProps) => (
  <View style={[styles.frame, style]}>
    <View style={!last && styles.row}>{children}</View>
  </View>
);

/** Label and value side by side. */
export const fieldLine: ViewStyle = {
  minHeight: theme.list_item_height,
  paddingRight: theme.h_spacing_lg,
  flexDirection: 'row',
  alignItems: 'center',
};

interface LabelledRowProps extends FieldProps {
  label?: string;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** A form row: its label, at the right what is chosen or typed, and below it what is wrong. */
export const LabelledRow = ({ label, style, children, ...field }: LabelledRowProps) => (
  <FieldFrame last={field.last} style={style}>
    <View style={styles.line}>
      <FieldLabel label={label} required={field.required} />
      {children}
    </View>
    <FieldError messages={shownError(field)} />
  </FieldFrame>
);

/** The arrow of the kit's list rows, for rows that are built differently. */
export const RowArrow = () => <Icon name="right" style={styles.arrow} />;

const MARK = 9;

const styles = StyleSheet.create({
  frame: { paddingLeft: theme.h_spacing_lg, backgroundColor: theme.fill_base },
  line: { ...fieldLine, justifyContent: 'space-between' },
  row: { borderBottomWidth: StyleSheet.hairlineWidth, borderBottomColor: theme.border_color_base },
  label: {
    flexDirection: 'row',
    alignItems: 'center',
    marginLeft: -MARK,
    marginRight: theme.h_spacing_md,
    paddingVertical: theme.v_spacing_sm,
  },
  mark: { width: MARK },
  icon: { width: 30, height: 30 },
  arrow: { marginTop: theme.v_spacing_xs },
  text: { flexShrink: 1, color: theme.color_text_base, fontSize: theme.font_size_heading },
  error: {
    paddingRight: theme.h_spacing_lg,
    paddingBottom: theme.v_spacing_sm,
    color: theme.brand_error,
    fontSize: theme.font_size_caption_sm,
  },
});
