/*
 * Stands in for the addresses the app reaches outside its own services, such as the probe, remote
 * config, geocoding, map tiles and web pages. The mount path is empty, so each route carries its
 * full path. The answers are made on the spot; the analytics route alone stores something, in
 * received.
 */
import { html, picture, Reply } from '../http/reply';
import { pathOf, type Service } from '../http/router';
import { mapTile } from '../pages/mapTile';
import { placePage, platformPage, storePage } from '../pages/simple';
import { placeAsked } from './asked';

/** What the app asks or opens beside its services. */
export const outside: Service = {
  at: '',
  access: 'open',
  routes: {
    [`GET ${pathOf('PROBE_URL')}`]: () => new Reply(204, '', { 'Cache-Control': 'no-store' }),
    [`GET ${pathOf('REMOTE_CONFIG_URL')}`]: (_call, { switches }) => switches.remoteConfig,
    [`POST ${pathOf('ANALYTICS_URL')}`]: (call, { received }) => {
      received.analytics.push(call.json());
      return new Reply(204);
    },
    [`GET ${pathOf('GEOCODE_URL')}`]: (call) => {
      const { latitude, longitude } = placeAsked(call, 'lat', 'lng');
      // The same place always gets the same house number, from 1 to 90. For 12.97 and 77.59 the
      // product is 1006342 after scaling and rounding, the remainder is 52 and the house 53.
      // Without abs a negative product would give a negative remainder.
      const house = Math.round(Math.abs(latitude * longitude * 1000)) % 90 + 1;
      return { results: [{ formatted_address: `${house} Lake Road, Bengaluru, Karnataka 560001, India` }] };
    },
    [`GET ${pathOf('MAP_TILES_URL')}`]: ({ params: { z, x, y } }) =>
      picture(mapTile(Number(z), Number(x), Number(y)), 'image/svg+xml', 86400),
    [`GET ${pathOf('GOOGLE_MAPS_SEARCH_URL')}`]: ({ query }) => html(placePage(query.get('q') ?? '')),
    [`GET ${pathOf('PLATFORM_BASE_URL')}/{page*}`]: ({ params }) => html(platformPage(params.page)),
    [`GET ${pathOf('PLAYSTORE_URL')}`]: () => html(storePage()),
  },
};
