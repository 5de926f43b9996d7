import { initialRoutes, routeOf, stackRoutes, type RouteName } from './routes';

const isIn = (stack: readonly string[], route: string) => stack.includes(route);

/**
 * Some pages show the signed-in person in one tab and a team member in the team's tab. A reload there doesn't know the
 * member, so it opens the team's home, or a list of its own.
 */
const isOfMember = (tab: string, route: string) =>
  tab === 'team' &&
  isIn(stackRoutes.TeamStack, route) &&
  (isIn(stackRoutes.AppStack, route) || isIn(stackRoutes.ProfileStack, route));

const lists: Partial<Record<string, RouteName>> = { SeparationRequest: 'SeparationRequests' };

/**
 * What a reload of an address opens: the page itself, or the one before it where parameters are missing that it can't
 * do without.
 */
export function reopen(path: string): string {
  const [tab = '', ...rest] = path.split('/').filter(Boolean);
  const route = rest.at(-1) ?? '';
  const opened = isOfMember(tab, route) ? (lists[route] ?? initialRoutes.TeamStack) : (routeOf(route)?.reopensAs ?? route);
  return path.slice(0, path.length - route.length) + opened;
}
