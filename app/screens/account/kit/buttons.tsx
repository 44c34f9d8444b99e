import type { ComponentProps } from 'react';
import { Text, TouchableOpacity } from 'react-native';
import { LGButton } from '../../../ui/views/LGButton';
import { ACCOUNT_COLORS, AccountStyles } from './AccountStyles';

interface AccountButtonProps extends Pick<ComponentProps<typeof LGButton>, 'disabled' | 'style' | 'onPress'> {
  title: string;
}

/** Sends what an account screen asks for. */
export const AccountButton = ({ title, ...button }: AccountButtonProps) => (
  <LGButton colors={ACCOUNT_COLORS} style={AccountStyles.loginButton} {...button}>
    {title}
  </LGButton>
);

/** Leads to another account screen. */
export const AccountLink = ({ title, onPress }: { title: string; onPress: () => void }) => (
  <TouchableOpacity onPress={onPress} accessibilityRole="button">
    <Text style={AccountStyles.link}>{title}</Text>
  </TouchableOpacity>
);
