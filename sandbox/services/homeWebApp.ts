/*
 * Answers for the onboarding module's state and serves the start pages of the web app. Both sides
 * share switches.module: posting to the "finished" route sets it, and the next question about the
 * module then reports "Completed".
 */
import type { Call } from '../http/call';
import { html, Refusal } from '../http/reply';
import { pathOf, type OpenAnswer, type Service } from '../http/router';
import { modulePage, webAppPage, type WebAppUse } from '../pages/webApp';
import { signedAddress } from './signedFiles';

export const learning: Service = {
  at: pathOf('BASE_UPSKILL_URL'),
  access: 'bearer',
  routes: {
    'GET /org/{orgId}/student/{empId}/pwa/v2/{moduleType}/{moduleId}': ({ params }, { switches }) => {
      if (switches.module === 'unavailable') throw new Refusal(404, 'There is no such module for you');
      // Only "unfinished" counts as started. The remaining states, "none" among them, read as
      // completed.
      const status = switches.module === 'unfinished' ? 'started' : 'Completed';
      return {
        userModuleStatus: { distributionId: Number(params.moduleId), status, multiLingual: true, languageSelected: false },
      };
    },
  },
};

/**
 * The Record type demands a path for each use, and the GET routes below are built from these
 * entries.
 */
const paths: Record<WebAppUse, string> = {
  home: pathOf('HOMEPAGE_PWA_ENDPOINT'),
  feeds: pathOf('HOMEPAGE_PWA_FEEDS_ENDPOINT'),
  profile: pathOf('HOMEPAGE_PWA_PROFILE_ENDPOINT'),
};

/**
 * Made for each call, because the addresses depend on the host that the caller used.
 */
const filesOf = (call: Call) => ({
  pdf: signedAddress(call, 'Certificate'),
  picture: `http://${call.headers.host}/sandbox/portraits/emp-imran.jpg`,
});

/**
 * The mere presence of "onboarding" in the query selects the module page, whatever its value.
 */
const pageOf =
  (use: WebAppUse): OpenAnswer =>
  (call) =>
    html(
      call.query.has('onboarding')
        ? modulePage(call.params.rest)
        : webAppPage(use, filesOf(call), `${pathOf('PLATFORM_BASE_URL')}/offers`),
    );

/** The firm's web app: the pages inside it are made by the start pages themselves. */
export const homePages: Service = {
  at: '',
  access: 'open',
  routes: {
    // The switch belongs to the shared world, so the change lasts beyond this call.
    [`POST ${paths.home}/finished`]: (_call, { switches }) => {
      switches.module = 'finished';
      return {};
    },
    ...Object.fromEntries(
      Object.entries(paths).flatMap(([use, path]) =>
        [`GET ${path}/`, `GET ${path}/{rest*}`].map((route) => [route, pageOf(use as WebAppUse)]),
      ),
    ),
  },
};
