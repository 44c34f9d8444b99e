import { Icon } from '../../../ui/icons';
import type { UserData } from './api';

const ICONS = ['studentGirl', 'studentBoy'] as const;

/** Draws nothing if the gender isn't set. */
export const GenderIcon = ({ gender }: Pick<UserData, 'gender'>) => {
  const name = ICONS[gender ?? -1];
  return name ? <Icon name={name} size={20} style={{ marginLeft: 6 }} /> : null;
};
