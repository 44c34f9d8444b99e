import { Component } from 'react';
import { type StyleProp, StyleSheet, Text, TextInput, TouchableOpacity, View, type ViewStyle } from 'react-native';
import { theme } from '../../../ui/theme';
import { stepDown, stepUp } from './hours';

interface HoursStepperProps {
  min: number;
  max: number;
  /** How many hours a press of a button adds or takes away. */
  step: number;
  /** What the field shows. The parent component stores it. */
  value: number | string;
  /** Called with the text after every key, and with a number after a press of a button. */
  onChangeText: (value: number | string) => void;
  /** The owner limits and rounds what was typed, and returns what it has kept. */
  onEndEditing: (typed: number) => number;
  /** Tells screen readers what the hours are for. */
  label: string;
  style?: StyleProp<ViewStyle>;
}

const LONGEST = 4;
const FINGER = { top: 8, bottom: 8, left: 4, right: 4 };

let open: HoursStepper | undefined;

/**
 * Ends what is being typed. A button that goes on with the hours calls it first: the keyboard stays open under a tap, and nobody has
 * limited or rounded them yet.
 */
export const finishTyping = () => open?.end();

/** The handler of a button that goes on with the hours: it first ends the typing. */
export const afterTyping = (run: () => unknown) => () => {
  finishTyping();
  run();
};

/** A number of lesson hours, typed or in steps. */
export class HoursStepper extends Component<HoursStepperProps> {
  committed = 0;

  componentWillUnmount() {
    if (open === this) open = undefined;
  }

  get current() {
    return parseInt(String(this.props.value), 10);
  }

  /** Runs `onEndEditing` once, however the typing ends. */
  end = () => {
    if (open !== this) return;
    open = undefined;
    const typed = Number(this.props.value);
    this.committed = this.props.onEndEditing(typed > 0 ? typed : 0);
  };

  private begin = () => {
    if (open !== this) finishTyping();
    open = this; // eslint-disable-line @typescript-eslint/no-this-alias
  };

  /** A pasted number may contain blanks and commas. */
  private onType = (text: string) => {
    this.begin();
    this.props.onChangeText(text.replace(/[\s,，]/g, '').slice(0, LONGEST));
  };

  private step = (next: typeof stepUp) => () => {
    const { min, max, step, onChangeText } = this.props;
    const isTyping = open === this;
    finishTyping();
    onChangeText(next((isTyping ? this.committed : this.current) || 0, { min, max, step }));
  };

  render() {
    const { label, style } = this.props;
    const button = (name: string, sign: string, next: typeof stepUp) => (
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel={name}
        hitSlop={FINGER}
        style={styles.button}
        onPress={this.step(next)}
      >
        <Text style={styles.sign}>{sign}</Text>
      </TouchableOpacity>
    );
    return (
      <View style={[styles.stepper, style]}>
        {button('减少', '-', stepDown)}
        <TextInput
          accessibilityLabel={label}
          keyboardType="number-pad"
          placeholder="0"
          placeholderTextColor={theme.color_text_placeholder}
          value={Number.isNaN(this.current) ? '' : String(this.current)}
          onFocus={this.begin}
          onChangeText={this.onType}
          onEndEditing={this.end}
          onBlur={this.end}
          style={styles.field}
        />
        {button('增加', '+', stepUp)}
      </View>
    );
  }
}

const styles = StyleSheet.create({
  stepper: {
    flexDirection: 'row',
    width: 108,
    height: 26,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: theme.border_color_base,
    borderRadius: 3,
  },
  button: { width: 28, alignItems: 'center', justifyContent: 'center' },
  sign: { fontSize: 18, lineHeight: 22, color: theme.color_text_paragraph },
  field: {
    flex: 1,
    minWidth: 0,
    padding: 0,
    fontSize: 14,
    color: theme.color_text_base,
    textAlign: 'center',
    borderLeftWidth: StyleSheet.hairlineWidth,
    borderRightWidth: StyleSheet.hairlineWidth,
    borderColor: theme.border_color_base,
  },
});
