interface StackRoute {
  key?: string;
  name: string;
  params?: object;
}

interface StackReader<Route extends StackRoute> {
  getState: () => { routes: readonly Route[] } | undefined;
}

/** Position 1 is the route on top of the stack. */
export const getRouteByBackwardPosition = <Route extends StackRoute>(
  navigation: StackReader<Route>,
  position: number,
): Route | null => {
  const routes = navigation.getState()?.routes ?? [];
  return routes[routes.length - position] ?? null;
};

export const getCurrentRoute = <Route extends StackRoute>(navigation: StackReader<Route>) =>
  getRouteByBackwardPosition(navigation, 1);

export const getPreviousRoute = <Route extends StackRoute>(navigation: StackReader<Route>) =>
  getRouteByBackwardPosition(navigation, 2);

export const getRouteByName = <Route extends StackRoute>(
  navigation: StackReader<Route>,
  name: string,
) => navigation.getState()?.routes.find((route) => route.name === name);
