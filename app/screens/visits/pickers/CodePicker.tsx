import { useRoute } from '@react-navigation/native';
import { type ReactNode, useState } from 'react';
import { ScrollView } from 'react-native';
import { HeaderButton } from '../../../navigation/HeaderButton';
import { screenOf } from '../../../navigation/NavigationService';
import { handBack } from '../../../navigation/sendAndClose';
import { notice } from '../../../services/notices/notice';
import { ChoiceRow } from './pickerParts';

interface CodePickerProps {
  names: Record<number, string>;
  /** Chosen at the start. */
  value?: number;
  /** The message when nothing is chosen. */
  missing: string;
  onConfirm: (code: number) => void;
  /** Beside the name of the chosen one. */
  renderMore?: (code: number) => ReactNode;
}

/** Chooses one of a few names that never change. */
export function CodePicker({ names, value, missing, onConfirm, renderMore }: CodePickerProps) {
  const [chosen, choose] = useState(value);
  const { key } = useRoute();
  const confirm = () => {
    if (!chosen) return notice.text(missing);
    handBack(screenOf(key), () => onConfirm(chosen));
  };
  return (
    <>
      <HeaderButton title="确定" onPress={confirm} />
      <ScrollView keyboardShouldPersistTaps="handled" automaticallyAdjustKeyboardInsets>
        {Object.entries(names).map(([key, name]) => {
          const code = Number(key);
          return (
            <ChoiceRow key={code} name={name} isChosen={code === chosen} onPress={() => choose(code)}>
              {code === chosen && renderMore?.(code)}
            </ChoiceRow>
          );
        })}
      </ScrollView>
    </>
  );
}
