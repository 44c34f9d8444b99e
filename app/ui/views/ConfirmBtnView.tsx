import type { StyleProp, ViewStyle } from 'react-native';
import { LGButton } from './LGButton';

interface ConfirmBtnViewProps {
  /** How many are chosen. */
  checkPerson?: number;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
}

/** Ends a choice. */
export const ConfirmBtnView = ({ checkPerson, onPress, style }: ConfirmBtnViewProps) => (
  <LGButton colors={['#1aaaF3', '#45C9FF']} style={style} onPress={onPress}>
    {checkPerson ? `确定(${checkPerson})` : '确定'}
  </LGButton>
);
