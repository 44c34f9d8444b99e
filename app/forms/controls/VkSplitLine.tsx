import { StyleSheet, Text } from 'react-native';
import Svg, { Line } from 'react-native-svg';
import { theme } from '../../ui/theme';
import { bindField } from '../bindField';
import { control, type ControlProps } from '../contract';
import { FieldRow } from '../rows';

interface VkSplitLineProps extends Pick<ControlProps<string>, 'id' | 'label' | 'initialValue'> {
  lineType?: string;
}

const THIN = { stroke: '#000', strokeWidth: 1 };

/** The template's "solid" means the thick line. */
const strokes: Record<string, object> = {
  dotted: { stroke: '#ddd', strokeWidth: 1, strokeDasharray: '4 10' },
  solid: { stroke: '#000', strokeWidth: 2.5 },
};

const SplitLine = ({ label, lineType }: { label: string; lineType: string }) => (
  <>
    {!!label && <Text style={styles.label}>{label}</Text>}
    {lineType !== 'none' && (
      <Svg width="100%" height={10}>
        <Line x1="0" y1="5" x2="100%" y2="5" {...(strokes[lineType] ?? THIN)} />
      </Svg>
    )}
  </>
);

/** A line between the rows of a form. */
export const VkSplitLine = control<VkSplitLineProps>(function VkSplitLine(props) {
  const { form, id, initialValue, label = '分割线', lineType = 'dotted' } = props;
  return (
    <FieldRow error={form.getFieldError(id)} last>
      {bindField(form, id, initialValue)(<SplitLine label={label} lineType={lineType} />)}
    </FieldRow>
  );
});

const styles = StyleSheet.create({ label: { paddingTop: theme.v_spacing_md, color: '#222', fontSize: 18 } });
