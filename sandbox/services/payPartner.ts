/*
 * Plays a payroll partner in two parts. payProduct tells the app where the partner's pages are,
 * and the payPartner service answers at those addresses. Signing on redirects to the address in
 * next, and a page links to its own PDF under the same folder.
 */
import type { PartnerProduct, ProductList } from '../../src/store/types';
import type { Switches } from '../control/switches';
import type { Call } from '../http/call';
import { html, Reply } from '../http/reply';
import { pathOf, type Service } from '../http/router';
import { partnerPage } from '../pages/payPartner';
import { pdfPage } from '../pages/pdf';

/**
 * Both the mount path and the start of the links handed out, so the two can't drift apart.
 */
const folder = `${pathOf('PLATFORM_BASE_URL')}/pay-partner`;

/**
 * The braces around orgId and empId have no dollar sign, so they stay in the address as
 * placeholders for the receiver to fill.
 */
const pagesOf = (host: string): Record<'menu' | 'page', PartnerProduct> => ({
  page: { redirectURL: `${host}/pages/Earnings` },
  menu: {
    thirdPartyAppConfig: {
      pages: [
        { type: 'PAYSLIP_VIEW', sourcePath: `${host}/pages/Payslips?org={orgId}&employee={empId}` },
        { type: 'IT_DECLARATION', sourcePath: `${host}/pages/Declaration?org={orgId}&employee={empId}` },
      ],
      ssoConfig: { appId: 'pay-partner', samlReplyURL: `${host}/sign-on`, protocol: 'saml' },
      containerConfig: {
        props: {
          section: [
            { targetPageType: 'PAYSLIP_VIEW', label: 'Payslips' },
            { targetPageType: 'IT_DECLARATION', label: 'Tax declaration' },
            { targetPageType: 'REIMBURSEMENTS', label: 'Reimbursements (no page)' },
          ],
        },
      },
    },
  },
});

/**
 * The switch value is also the key of the shape to send, page or menu. The links use the host the
 * request came to, so they lead back to this server.
 */
export const payProduct = ({ headers }: Call, partner: Switches['payPartner']): ProductList =>
  partner === 'none' ? {} : { SALARY: pagesOf(`http://${headers.host}${folder}`)[partner] };

/** A partner's web pages, as a switch puts them in place of the app's own. */
export const payPartner: Service = {
  at: folder,
  access: 'open',
  routes: {
    'POST /sign-on': ({ query }) => new Reply(303, '', { Location: query.get('next') ?? '' }),
    'GET /pages/{title}': ({ params }) => html(partnerPage(params.title, `${folder}/download-pdf/${params.title}`)),
    'GET /download-pdf/{title}': ({ params }) =>
      new Reply(200, pdfPage(['Pay partner', params.title]), { 'Content-Type': 'application/pdf' }),
  },
};
