import { Image } from 'react-native';

/** The ring before a choice, filled while it is the chosen one. */
export function ChoiceMark({ chosen }: { chosen?: boolean }) {
  return (
    <Image
      source={chosen ? require('../../images/selected.png') : require('../../images/unSelected.png')}
      style={{ width: 15, height: 15 }}
    />
  );
}
