import type { StackNavigationProp } from '@react-navigation/stack';
import { Component } from 'react';
import { screenOf } from './NavigationService';

export interface ScreenProperties<Params> {
  navigation: StackNavigationProp<Record<string, any>>;
  route: { key: string; name: string; params?: Params };
}

/**
 * Base class of the screens. `params` keeps the parameters that the screen was opened with, even if its route gets other ones later. What a
 * caller may leave out is optional in their type.
 */
export class BaseScreen<Params extends object = Record<string, any>, State = object> extends Component<ScreenProperties<Params>, State> {
  readonly params: Params;

  constructor(props: ScreenProperties<Params>) {
    super(props);
    this.params = props.route.params ?? ({} as Params);
  }

  get screen() {
    return screenOf(this.props.route.key);
  }
}
