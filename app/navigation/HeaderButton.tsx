import type { ComponentProps } from 'react';
import { AppHeaderButtons, Item } from '../ui/views/AppHeaderButtons';
import { Header } from './ScreenFrame';

/** Puts a single button at the right of a screen's header. */
export const HeaderButton = (button: ComponentProps<typeof Item>) => (
  <Header
    headerRight={() => (
      <AppHeaderButtons>
        <Item {...button} />
      </AppHeaderButtons>
    )}
  />
);
