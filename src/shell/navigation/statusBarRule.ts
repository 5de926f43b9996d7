import { STATUS_BAR_COLORS } from '@/ui/theme';
import { routeOf } from './routes';

const rootRoutes: Record<string, keyof typeof STATUS_BAR_COLORS> = {
  Splash: 'WHITE',
  WebPage: 'WHITE',
  Feeds: 'GRADIENT_PINK',
};

/** The colour set of a route. "Home" has none: its screen chooses for itself. */
export const statusBarOf = (route: string) =>
  route === 'Home' ? undefined : STATUS_BAR_COLORS[rootRoutes[route] ?? routeOf(route)?.statusBar ?? 'PRIMARY'];
