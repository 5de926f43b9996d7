/*
 * Joins the route tables of attendance and leaves into one service behind bearer access. When two
 * tables share a key, the one spread later replaces the handler but keeps the earlier place, so
 * the order below matters.
 */
import { pathOf, type Service } from '../../http/router';
import { leaveRoutes } from '../leaves';
import { approvalRoutes } from './approvals';
import { correctionRoutes } from './corrections';
import { facePictureRoutes, faceRoutes } from './faces';
import { figureRoutes } from './figures';
import { logRoutes } from './logs';
import { markingRoutes } from './marking';
import { rosterRoutes } from './roster';
import { settingsRoutes } from './settings';
import { siteRoutes } from './sites';

export const attendance: Service = {
  at: pathOf('BASE_TAVREL_URL'),
  access: 'bearer',
  routes: {
    ...settingsRoutes,
    ...siteRoutes,
    ...rosterRoutes,
    ...markingRoutes,
    ...logRoutes,
    ...correctionRoutes,
    ...approvalRoutes,
    ...faceRoutes,
    ...figureRoutes,
    ...leaveRoutes,
    ...facePictureRoutes,
  },
};
