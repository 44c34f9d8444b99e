import { List } from '@ant-design/react-native';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { AvatarView } from '../../ui/views';
import { SvgView } from '../../ui/views/SvgView';

interface MemberRowProps {
  avatar?: string;
  name: string;
  extra?: ReactNode;
  /** Whether the member is picked, in a list where members can be. */
  checked?: boolean;
  disabled?: boolean;
  onPress?: () => void;
}

export function MemberRow({ avatar, name, extra, checked, disabled, onPress }: MemberRowProps) {
  const thumb = (
    <View style={styles.thumb}>
      {checked !== undefined && <SvgView checked={checked} size={18} />}
      <AvatarView uri={avatar} name={name} size={34} inThumb />
    </View>
  );
  return (
    <List.Item
      accessibilityRole={checked === undefined ? undefined : 'checkbox'}
      aria-checked={checked}
      thumb={thumb}
      extra={extra}
      disabled={disabled}
      style={disabled && styles.disabled}
      onPress={onPress}
    >
      {name}
    </List.Item>
  );
}

const styles = StyleSheet.create({
  thumb: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  disabled: { opacity: 0.5 },
});
