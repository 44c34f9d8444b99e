import { Modal } from '@ant-design/react-native';
import { type Ref, useImperativeHandle, useState } from 'react';
import { Keyboard, Pressable, ScrollView, StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { useDismissal } from '../../ui/dialogs/backKey';
import { theme } from '../../ui/theme';
import { unlessSecondTap } from '../../ui/touch/lastTouch';
import { SvgView } from '../../ui/views/SvgView';
import { labelOf, type Option, valueOf } from '../options';
import { PickRow } from '../rows';
import { useOpening } from '../useOpening';

export interface MultiSelectRef {
  clearSelected(): void;
}

interface VKMultiSelectViewProps {
  ref?: Ref<MultiSelectRef>;
  label?: string;
  required?: boolean;
  placeholder?: string;
  options?: Option[];
  /** Called before an empty sheet would open, for example to load options again that did not load. */
  onNoOptions?: () => unknown;
  value?: Option[];
  onChange?: (chosen: Option[]) => void;
}

const nothing: Option[] = [];

/** A row with what is chosen, and a sheet that opens under it to choose from. */
export function VKMultiSelectView(props: VKMultiSelectViewProps) {
  const { ref, label, required, placeholder, options = nothing, onNoOptions, value, onChange } = props;
  const { height } = useWindowDimensions();
  const [open, setOpen] = useState(false);
  const chosen = value || nothing;
  const close = () => setOpen(false);
  const openSheet = () => {
    // An iPhone's keyboard would cover the sheet.
    Keyboard.dismiss();
    setOpen(true);
  };
  const onPress = useOpening(openSheet, options.length > 0, onNoOptions);
  useDismissal(close, open);
  useImperativeHandle(ref, () => ({ clearSelected: () => onChange?.([]) }));

  const isChosen = (option: Option) => chosen.some((other) => valueOf(other) === valueOf(option));
  const toggle = (option: Option) =>
    onChange?.(isChosen(option) ? chosen.filter((other) => valueOf(other) !== valueOf(option)) : [...chosen, option]);

  return (
    <>
      <PickRow label={label} required={required} text={chosen.map(labelOf).join('、')} placeholder={placeholder} onPress={onPress} />
      <Modal popup visible={open} animationType="slide-up" animateAppear={false} maskClosable onClose={unlessSecondTap(close)}>
        <View style={styles.header}>
          <Text style={styles.title}>{label}</Text>
          <Text style={styles.done} onPress={close}>
            确定
          </Text>
        </View>
        <ScrollView style={{ maxHeight: height / 2 }} contentContainerStyle={{ paddingBottom: FooterHeight }}>
          {options.map((option) => (
            <Pressable
              key={labelOf(option)}
              accessibilityRole="checkbox"
              accessibilityState={{ checked: isChosen(option) }}
              style={styles.option}
              onPress={() => toggle(option)}
            >
              <Text style={styles.text}>{labelOf(option)}</Text>
              <SvgView checked={isChosen(option)} size={20} />
            </Pressable>
          ))}
        </ScrollView>
      </Modal>
    </>
  );
}

const line = { borderBottomWidth: StyleSheet.hairlineWidth, borderBottomColor: theme.border_color_base };

const styles = StyleSheet.create({
  header: { ...line, flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center' },
  title: { padding: theme.h_spacing_lg, color: theme.color_text_caption, fontSize: theme.font_size_subhead },
  done: { padding: theme.h_spacing_lg, color: theme.brand_primary, fontSize: theme.font_size_heading },
  option: {
    ...line,
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 48,
    marginLeft: theme.h_spacing_lg,
    paddingRight: theme.h_spacing_lg,
  },
  text: { flex: 1, paddingVertical: theme.v_spacing_sm, color: theme.color_text_base, fontSize: theme.font_size_heading },
});
