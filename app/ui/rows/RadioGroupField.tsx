import { Component } from 'react';
import { type StyleProp, StyleSheet, Text, TouchableOpacity, View, type ViewStyle } from 'react-native';
import { theme } from '../theme';
import { ChoiceMark } from './ChoiceMark';
import { FieldError, FieldFrame, FieldLabel, type FieldProps, shownError } from './FieldParts';

type Value = string | number | boolean;

interface RadioGroupFieldProps extends FieldProps {
  title?: string;
  data: { label: string; value: Value }[];
  value?: Value;
  onChange?: (value: any) => void;
  style?: StyleProp<ViewStyle>;
  /** The surrounding form reads this, together with `initialValue` and `rules`. */
  custom?: boolean;
  initialValue?: Value;
  rules?: unknown[];
}

/** A form row with a few radio options. A class, because the form reads its default properties. */
export class RadioGroupField extends Component<RadioGroupFieldProps> {
  static defaultProps = { custom: true };

  render() {
    const { title, data, value, onChange, style, ...field } = this.props;
    return (
      <FieldFrame last={field.last} style={style}>
        <View style={styles.line}>
          <FieldLabel label={title} required={field.required} />
          <View style={styles.options}>
            {data.map((option) => {
              const checked = option.value === value;
              return (
                <TouchableOpacity
                  key={String(option.value)}
                  accessibilityRole="radio"
                  aria-checked={checked}
                  style={styles.option}
                  onPress={() => onChange?.(option.value)}
                >
                  <ChoiceMark chosen={checked} />
                  <Text style={styles.label}>{option.label}</Text>
                </TouchableOpacity>
              );
            })}
          </View>
        </View>
        <FieldError messages={shownError(field)} />
      </FieldFrame>
    );
  }
}

const styles = StyleSheet.create({
  line: { minHeight: 50, paddingRight: theme.h_spacing_lg, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  options: { flexShrink: 1, flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'flex-end', columnGap: theme.h_spacing_lg },
  option: { flexDirection: 'row', alignItems: 'center', gap: theme.h_spacing_sm, paddingVertical: theme.v_spacing_md },
  label: { fontSize: theme.font_size_subhead, color: theme.color_text_paragraph },
});
