/*
 * Joins the payroll route tables into one service under a single base path; a route defined twice
 * would be taken from the later table.
 */
import { pathOf, type Service } from '../../http/router';
import { declarationRoutes } from './declarations';
import { payslipRoutes } from './payslips';
import { proofRoutes } from './proofs';
import { salaryRoutes } from './salary';
import { taxReportRoutes } from './taxReport';

export const payroll: Service = {
  at: pathOf('BASE_PAYROLL_URL'),
  access: 'bearer',
  routes: { ...payslipRoutes, ...salaryRoutes, ...proofRoutes, ...declarationRoutes, ...taxReportRoutes },
};
