interface Screen {
  navigation: { getState: () => { routes: { key: string; name: string; params?: object }[] } };
  route: { key: string; name: string };
}

/** The parameters of all open levels of a tree, from the first to this one. Each level is a screen of the same route. */
export function openLevels<Level extends object>({ navigation, route }: Screen) {
  const { routes } = navigation.getState();
  const own = routes.findIndex(({ key }) => key === route.key);
  return routes.slice(0, own + 1).flatMap(({ name, params }) => (name === route.name ? [params as Level] : []));
}
