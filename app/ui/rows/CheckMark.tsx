import { Image } from 'react-native';

/** Whether all, some or none of a group are picked. */
export type CheckState = 'all' | 'half' | '';

const pictures = {
  all: require('../../images/multi_selected.png'),
  half: require('../../images/half_selected.png'),
  '': require('../../images/unSelected.png'),
};

/** The box before something of which many can be picked. */
export const CheckMark = ({ state }: { state: CheckState }) => <Image source={pictures[state]} style={{ width: 15, height: 15 }} />;
