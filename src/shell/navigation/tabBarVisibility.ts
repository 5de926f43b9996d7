import { initialRoutes, routeOf } from './routes';

/** Whether the focused tab shows the bar, by the focused route of its stack. */
export function showsTabBar(tab: string, route: string): boolean {
  if (tab === 'Home') return !routeOf(route)?.hidesTabBar;
  if (tab === 'MyTeam') return route === 'Team' || route === initialRoutes.TeamStack;
  if (tab === 'Profile') return route === initialRoutes.ProfileStack;
  return true;
}
