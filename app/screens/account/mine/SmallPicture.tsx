import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import { theme } from '../../../ui/theme';

type Drawing = ComponentType<{ size: number; color: string; strokeWidth: number }>;

const pictures = {
  logout: require('@tabler/icons-react-native/IconLogout').default,
  mail: require('@tabler/icons-react-native/IconMail').default,
  phone: require('@tabler/icons-react-native/IconPhone').default,
  qrCode: require('@tabler/icons-react-native/IconQrcode').default,
  settings: require('@tabler/icons-react-native/IconSettings').default,
  wallet: require('@tabler/icons-react-native/IconWallet').default,
} satisfies Record<string, Drawing>;

interface SmallPictureProps {
  name: keyof typeof pictures;
  color?: string;
  size?: number;
  /** A picture before the text of a list row. */
  inRow?: boolean;
}

export function SmallPicture({ name, color = theme.brand_primary, size = 22, inRow }: SmallPictureProps) {
  const Picture: Drawing = pictures[name];
  return (
    <View style={inRow && styles.inRow}>
      <Picture size={size} color={color} strokeWidth={1.75} />
    </View>
  );
}

const styles = StyleSheet.create({ inRow: { marginRight: theme.h_spacing_md } });
