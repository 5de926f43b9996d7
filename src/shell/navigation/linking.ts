import { getPathFromState, getStateFromPath, type LinkingOptions } from '@react-navigation/native';
import { initialRoutes, stackRoutes, type StackName } from './routes';
import { reopen } from './reopen';

interface Screens {
  [route: string]: string | { path?: string; initialRouteName?: string; screens: Screens };
}
type Config = NonNullable<LinkingOptions<ReactNavigation.RootParamList>['config']>;

/** Each route's address is its name below its tab's. */
const stackPaths = (stack: StackName): Screens =>
  Object.fromEntries(
    stackRoutes[stack].map((route) => [
      route,
      route === 'HelpAndSupportStack' ? tabPath('help', 'HelpAndSupportStack') : route,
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
  WebPage: 'sign-in',
  AuthStack: { screens: { AppStack: { screens: tabPaths } } },
};

/**
 * Lets a browser's back, forward and reload work. Parameters can hold whole records, so they stay out of the
 * address, and none are taken from it.
 */
export const linking: LinkingOptions<ReactNavigation.RootParamList> = {
  prefixes: [],
  getPathFromState: (state, options) => getPathFromState(state, options).split('?')[0] ?? '/',
  getStateFromPath: (address, options) => getStateFromPath(reopen(address), options),
  config: { screens } as Config,
};
