import { getPathFromState, getStateFromPath, type LinkingOptions } from '@react-navigation/native';
import { initialRoutes, routeOf, stackRoutes, type StackName } from './routes';
import { reopen } from './reopen';

interface Screens {
  [route: string]: string | { path?: string; initialRouteName?: string; screens?: Screens; parse?: object; stringify?: object };
}
type Config = NonNullable<LinkingOptions<ReactNavigation.RootParamList>['config']>;

function pathOf(route: string): Screens[string] {
  const part = routeOf(route)?.inAddress;
  if (!part) return route;
  const { name, pattern, read, write } = part;
  return { path: `${route}/:${name}(${pattern})?`, parse: { [name]: read }, stringify: { [name]: write } };
}

/** Each route's address is its name below its tab's. */
const stackPaths = (stack: StackName): Screens =>
  Object.fromEntries(
    stackRoutes[stack].map((route) => [
      route,
      route === 'HelpAndSupportStack' ? tabPath('help', 'HelpAndSupportStack') : pathOf(route),
    ]),
  );

const tabPath = (path: string, stack: StackName) => ({
  path,
  initialRouteName: initialRoutes[stack],
  screens: stackPaths(stack),
});

const tabPaths: Screens = {
  Home: tabPath('home', 'AppStack'),
  Feeds: 'feeds',
  MyTeam: tabPath('team', 'TeamStack'),
  Notifications: 'notifications',
  Profile: tabPath('profile', 'ProfileStack'),
};

const screens: Screens = {
  Splash: '',
  AuthStack: { screens: { AppStack: { screens: tabPaths } } },
};

const withoutQuery = (address: string) => address.split('?')[0] ?? '';

/**
 * Lets a browser's back, forward and reload work. Parameters can hold whole records, so they stay out of the
 * address, and none are taken from it, but for the one that a route names.
 */
export const linking: LinkingOptions<ReactNavigation.RootParamList> = {
  prefixes: [],
  getPathFromState: (state, options) => withoutQuery(getPathFromState(state, options)),
  getStateFromPath: (address, options) => getStateFromPath(reopen(withoutQuery(address)), options),
  config: { screens } as Config,
};
