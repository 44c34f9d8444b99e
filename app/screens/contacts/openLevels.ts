import type { ScreenProperties } from '../../navigation/BaseScreen';

/**
 * Parameters of the levels of a tree that lead to this screen, from the first to its own: each level is one more screen
 * of the same route.
 */
export function openLevels<Params extends object>({ navigation, route }: ScreenProperties<Params>) {
  const { routes } = navigation.getState();
  const own = routes.findIndex(({ key }) => key === route.key);
  return routes.slice(0, own + 1).flatMap(({ name, params }) => (name === route.name ? [params as Params] : []));
}
