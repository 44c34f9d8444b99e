import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, Text } from 'react-native';
import { now } from '../../services/utils/days';
import { theme } from '../../ui/theme';
import { VkDate } from '../controls/VkDate';
import { DynamicForm } from '../DynamicForm';
import { suite, type SuiteProps } from './suite';

export interface AdjustmentValue {
  adjustmentTime: string;
}

const earliest = () => now().subtract(7, 'day').startOf('minute');

function AdjustmentView({ initialValue, userId, getRepairCount, onChange }: SuiteProps<AdjustmentValue> & { userId: string }) {
  const [count, setCount] = useState(0);
  const load = useEffectEvent(() => getRepairCount?.(userId).then(setCount, () => {}));
  useEffect(() => void load(), []);
  return (
    <DynamicForm>
      <VkDate
        id="VkDate"
        label="补卡时间"
        type="datetime"
        required
        placeholder="请选择"
        initialValue={initialValue?.adjustmentTime || undefined}
        minDate={earliest}
        maxDate={now}
        onChange={(date) => onChange?.(date ? { adjustmentTime: date.toISOString() } : undefined)}
      />
      <Text style={styles.hint}>本月已申请{count}次补卡</Text>
    </DynamicForm>
  );
}

/** An application to correct a punch that was missed. */
export const Adjustment = suite(AdjustmentView);

const styles = StyleSheet.create({
  hint: {
    paddingHorizontal: theme.h_spacing_lg,
    paddingVertical: theme.v_spacing_md,
    color: theme.color_text_caption,
    fontSize: theme.font_size_caption_sm,
  },
});
