import { getPathFromState, type LinkingOptions, type PathConfigMap } from '@react-navigation/native';
import { initialRoutes, stackRoutes, type StackName } from './routes';

type Screens = PathConfigMap<Record<string, unknown>>;

/** Each route's address is its name below its tab's. */
const stackPaths = (stack: StackName): Screens =>
  Object.fromEntries(
    stackRoutes[stack].map((route) => [
      route,
      route === 'HelpAndSupportStack' ? { path: 'help', screens: stackPaths('HelpAndSupportStack') } : route,
    ]),
  );

const tabPath = (path: string, stack: StackName) => ({
  path,
  initialRouteName: initialRoutes[stack],
  screens: stackPaths(stack),
});

/**
 * Lets a browser's back, forward and reload work. Parameters can hold whole records, so they stay out of the
 * address, and every screen does without them after a reload.
 */
export const linking: LinkingOptions<ReactNavigation.RootParamList> = {
  prefixes: [],
  getPathFromState: (state, options) => getPathFromState(state, options).split('?')[0] ?? '/',
  config: {
    screens: {
      Splash: '',
      WebPage: 'sign-in',
      AuthStack: {
        screens: {
          AppStack: {
            screens: {
              Home: tabPath('home', 'AppStack'),
              Feeds: 'feeds',
              MyTeam: tabPath('team', 'TeamStack'),
              Notifications: 'notifications',
              Profile: tabPath('profile', 'ProfileStack'),
            },
          },
        },
      },
    },
  },
};
