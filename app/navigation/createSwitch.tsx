import { createNavigatorFactory, StackRouter, useNavigationBuilder } from '@react-navigation/native';
import type { ReactNode } from 'react';

type SwitchProps = Pick<Parameters<typeof useNavigationBuilder>[1], 'initialRouteName'> & { children: ReactNode };

/** Shows one screen at a time, without a header, an animation or a way back. */
function SwitchNavigator(props: SwitchProps) {
  const { state, descriptors, NavigationContent } = useNavigationBuilder(StackRouter, props);
  return <NavigationContent>{descriptors[state.routes[state.index].key].render()}</NavigationContent>;
}

export const createSwitch = createNavigatorFactory(SwitchNavigator);
