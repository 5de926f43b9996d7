import { getPathFromState, getStateFromPath, type LinkingOptions } from '@react-navigation/native';
import { initialRoutes, routeOf, stackRoutes, type StackName } from './routes';
import { reopen } from './reopen';

interface Screens {
  [route: string]: string | { path?: string; initialRouteName?: string; screens?: Screens; parse?: object };
}
type Config = NonNullable<LinkingOptions<ReactNavigation.RootParamList>['config']>;

function pathOf(route: string): Screens[string] {
  const flag = routeOf(route)?.flag;
  return flag ? { path: route, parse: { [flag]: (text: string) => text === 'true' } } : route;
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

const flagOf = (path: string) => routeOf(path.split('/').at(-1) ?? '')?.flag;

/** Leaves all parameters out of the address but the route's flag. */
function toAddress(pathWithParameters: string): string {
  const [path = '/', parameters = ''] = pathWithParameters.split('?');
  const flag = flagOf(path);
  return flag && parameters.split('&').includes(`${flag}=true`) ? `${path}/${flag}` : path;
}

function toPath(address: string): string {
  const path = address.split('?')[0] ?? '';
  const [, before = '', last] = /^(.*)\/(.*)$/.exec(path) ?? [];
  return last && flagOf(before) === last ? `${reopen(before)}?${last}=true` : reopen(path);
}

/**
 * Lets a browser's back, forward and reload work. Parameters can hold whole records, so they stay out of the
 * address, and none are taken from it.
 */
export const linking: LinkingOptions<ReactNavigation.RootParamList> = {
  prefixes: [],
  getPathFromState: (state, options) => toAddress(getPathFromState(state, options)),
  getStateFromPath: (address, options) => getStateFromPath(toPath(address), options),
  config: { screens } as Config,
};
