import { html } from '../http/reply';
import { pathOf, type Service } from '../http/router';
import { homePage } from '../pages/simple';

export const learning: Service = {
  at: pathOf('BASE_UPSKILL_URL'),
  access: 'bearer',
  routes: {
    'GET /org/{orgId}/student/{empId}/pwa/v2/{moduleType}/{moduleId}': () => ({
      userModuleStatus: { distributionId: 42, status: 'completed', multiLingual: false, languageSelected: true },
    }),
  },
};

const pages = (['HOMEPAGE_PWA_ENDPOINT', 'HOMEPAGE_PWA_FEEDS_ENDPOINT', 'HOMEPAGE_PWA_PROFILE_ENDPOINT'] as const).map(pathOf);

/** One page serves as home, feeds, profile and onboarding. */
export const homePages: Service = {
  at: '',
  access: 'open',
  routes: Object.fromEntries(
    pages.flatMap((path) => [`GET ${path}/`, `GET ${path}/{rest*}`]).map((route) => [route, () => html(homePage())]),
  ),
};
