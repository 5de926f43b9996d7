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
  const parts = path.split('/').filter(Boolean);
  const hasParameter = !!routeOf(parts.at(-2) ?? '')?.inAddress;
  const place = parts.length - (hasParameter ? 2 : 1);
  const [tab = '', route = ''] = [parts[0], parts[place]];
  const opened = isOfMember(tab, route) ? (lists[route] ?? initialRoutes.TeamStack) : (routeOf(route)?.reopensAs ?? route);
  parts.splice(place, 1, opened);
  return `/${parts.join('/')}`;
}
