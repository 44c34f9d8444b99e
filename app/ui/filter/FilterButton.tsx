import { observer } from 'mobx-react';
import { theme } from '../theme';
import { Item } from '../views/AppHeaderButtons';

interface FilterButtonProps {
  /** Asked while it draws, so that the button follows the list without a new header. */
  isActive: () => boolean;
  onPress: () => void;
}

/** The header button that opens a list's filter, one of the `AppHeaderButtons`. It is blue while something is filtered. */
export const FilterButton = observer(({ isActive, onPress }: FilterButtonProps) => (
  <Item title="筛选" iconName="Pathfuzhi" color={isActive() ? theme.brand_primary : undefined} onPress={onPress} />
));
