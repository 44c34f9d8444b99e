import { Component } from 'react';
import { type StyleProp, StyleSheet, Text, TouchableOpacity, type ViewStyle } from 'react-native';
import type { RouteKey } from '../../services/RouteNames';
import { theme } from '../theme';
import { screens } from '../window/screens';
import { FieldError, FieldFrame, FieldLabel, fieldLine, type FieldProps, RowArrow, shownError } from './FieldParts';

interface RouteSelectFieldProps extends FieldProps {
  label?: string;
  placeholder?: string;
  /** The screen on which the value is chosen. It gets `value`, `showStr`, `callback` and the `pageProps`. */
  page: RouteKey;
  pageProps?: object;
  initialShowStr?: string;
  onChange?: (value: any) => void;
  callback?: (value: any, showStr: string, more: unknown[]) => void;
  /** How many of the names joined with "、" are shown. */
  limitShowLength?: number;
  /** For texts that don't fit beside the label. */
  lines?: number;
  style?: StyleProp<ViewStyle>;
}

interface Chosen {
  value?: any;
  showStr?: string;
}

const SEPARATOR = '、';

export function shorten(names = '', limit = Infinity) {
  const all = names.split(SEPARATOR);
  return all.length > limit ? `${all.slice(0, limit).join(SEPARATOR)}...` : names;
}

/** A form row whose value is chosen on another screen. */
export class RouteSelectField extends Component<RouteSelectFieldProps, Chosen> {
  static custom = true;

  state: Chosen = this.props.initialValue ? { value: this.props.initialValue, showStr: this.props.initialShowStr } : {};

  /** The form gives each row its change handler only once, so the row keeps the first one. */
  private readonly created = this.props;

  componentDidMount() {
    if (this.state.value) this.created.onChange?.(this.state.value);
  }

  choose = (value: any, showStr: string, ...more: unknown[]) => {
    this.setState({ value, showStr });
    this.created.onChange?.(value);
    this.created.callback?.(value, showStr, more);
  };

  open = () => screens.navigate(this.created.page, { ...this.created.pageProps, ...this.state, callback: this.choose });

  reSetValue() {
    this.setState({ value: undefined, showStr: undefined });
  }

  render() {
    const { label, placeholder, limitShowLength, lines = 1, style, ...field } = this.props;
    const shown = shorten(this.state.showStr, limitShowLength);
    return (
      <FieldFrame last={field.last} style={style}>
        <TouchableOpacity accessibilityRole="button" accessibilityLabel={label} style={styles.line} onPress={this.open}>
          <FieldLabel label={label} required={field.required} />
          <Text numberOfLines={lines} style={[styles.value, lines > 1 && !!shown && styles.small, !shown && styles.placeholder]}>
            {shown || placeholder}
          </Text>
          <RowArrow />
        </TouchableOpacity>
        <FieldError messages={shownError(field)} />
      </FieldFrame>
    );
  }
}

const styles = StyleSheet.create({
  line: {
    ...fieldLine,
    gap: theme.h_spacing_md,
  },
  value: { flex: 1, textAlign: 'right', fontSize: theme.font_size_heading, color: theme.color_text_base },
  small: { fontSize: 14, lineHeight: 19 },
  placeholder: { color: theme.color_text_placeholder },
});
