import { pathOf, type Service } from '../../http/router';
import { declarationRoutes } from './declarations';
import { proofRoutes } from './proofs';
import { taxReportRoutes } from './taxReport';

export const payroll: Service = {
  at: pathOf('BASE_PAYROLL_URL'),
  access: 'bearer',
  routes: { ...proofRoutes, ...declarationRoutes, ...taxReportRoutes },
};
