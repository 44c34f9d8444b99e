import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { Icon } from '../../ui/icons';
import { theme } from '../../ui/theme';
import { bindField } from '../bindField';
import { control, type ControlProps } from '../contract';
import { FieldLabel, FieldRow } from '../rows';

const STARS = [1, 2, 3, 4, 5];
const SIZE = 26;

interface RatingProps {
  /** Half stars can be given too. */
  allowHalf?: boolean;
}

interface VkRatingViewProps extends RatingProps {
  label?: string;
  required?: boolean;
  value?: number;
  onChange?: (stars: number) => void;
}

/** Each star has a left and a right half to touch. Without half stars both halves give the whole star. */
export const VkRatingView = ({ label, required, allowHalf, value = 0, onChange }: VkRatingViewProps) => (
  <View style={styles.row}>
    <FieldLabel label={label} required={required} />
    <View style={styles.stars}>
      {STARS.map((star) => (
        <View key={star} style={styles.star}>
          <Icon name="shoucang1" size={SIZE} color={theme.fill_tap} />
          <View style={[styles.filled, { width: SIZE * Math.min(Math.max(value - star + 1, 0), 1) }]}>
            <Icon name="shoucang1" size={SIZE} color={theme.brand_warning} />
          </View>
          <View style={[StyleSheet.absoluteFill, styles.row]}>
            {[allowHalf ? star - 0.5 : star, star].map((stars, half) => (
              <Pressable key={half} accessibilityLabel={`${stars}星`} style={styles.place} onPress={() => onChange?.(stars)} />
            ))}
          </View>
        </View>
      ))}
    </View>
  </View>
);

export const VkRating = control<RatingProps & ControlProps<number, number | string>>(function VkRating(props) {
  const { form, id, initialValue, rules, ...view } = props;
  const [first] = useState(initialValue === undefined ? undefined : Number(initialValue));
  return <FieldRow error={form.getFieldError(id)}>{bindField(form, id, first, rules)(<VkRatingView {...view} />)}</FieldRow>;
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center' },
  stars: { flexDirection: 'row', paddingVertical: theme.v_spacing_md, paddingRight: theme.h_spacing_lg },
  star: { marginLeft: theme.h_spacing_sm },
  filled: { position: 'absolute', overflow: 'hidden' },
  place: { flex: 1, height: '100%' },
});
