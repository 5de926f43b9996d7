import { setKeyTranslate } from '@/languages';
import { config } from '@/platform/config';
import { dialogs } from '@/platform/dialogs';
import { links } from '@/platform/links';

export const mapLink = (address = ''): string =>
  config.GOOGLE_MAPS_NAVIGATION_URL + encodeURIComponent(address).replaceAll('%20', '+');

/** Shows the way to an address in a map outside the app. */
export const openMap = (address?: string): Promise<void> =>
  links
    .open(mapLink(address))
    .catch(() => dialogs.toast(setKeyTranslate('fendra_app.team_page.regularisation_approvals.something_went_wrong')));
