import { FilterButton } from '../ui/filter/FilterButton';
import { AppHeaderButtons } from '../ui/views/AppHeaderButtons';
import { Header } from './ScreenFrame';

interface FilterHeaderProps {
  /** The screen's list. */
  store: { hasFilters: boolean };
  openFilter: () => void;
  title?: string;
}

/** Puts the button that filters a screen's list into its header. Lists in tabs have it by themselves. */
export const FilterHeader = ({ store, openFilter, title }: FilterHeaderProps) => (
  <Header
    {...(title && { title })}
    headerRight={() => (
      <AppHeaderButtons>
        <FilterButton isActive={() => store.hasFilters} onPress={openFilter} />
      </AppHeaderButtons>
    )}
  />
);
