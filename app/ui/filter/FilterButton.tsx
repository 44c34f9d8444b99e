import { observer } from 'mobx-react';
import { theme } from '../theme';
import { Item } from '../views/AppHeaderButtons';

interface FilterButtonProps {
  /** Read while the button draws, so that it turns blue without setting the header again. */
  isActive: () => boolean;
  onPress: () => void;
}

/** The header button that opens a list's filter, one of the `AppHeaderButtons`. It is blue while something is filtered. */
export const FilterButton = observer(({ isActive, onPress }: FilterButtonProps) => (
  <Item title="筛选" iconName="Pathfuzhi" color={isActive() ? theme.brand_primary : undefined} onPress={onPress} />
));
