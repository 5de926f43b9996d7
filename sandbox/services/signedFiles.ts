import type { Call } from '../http/call';
import { Reply } from '../http/reply';
import { pathOf, type Service } from '../http/router';
import { orgName } from '../organisation/ids';
import { pdfPage } from '../pages/pdf';

const folder = `${pathOf('REACT_APP_CLOUND_FRONT_URL')}/signed`;

/** The whole address of a document that anybody who has it can read, as services hand them out. */
export const signedAddress = ({ headers }: Call, name: string) =>
  `http://${headers.host}${folder}/${encodeURIComponent(name)}.pdf?signature=demo`;

/** A page with its own name, whatever the document. */
export const signedFiles: Service = {
  at: folder,
  access: 'open',
  routes: {
    'GET /{name}.pdf': ({ params }) =>
      new Reply(200, pdfPage([orgName, params.name]), { 'Content-Type': 'application/pdf' }),
  },
};
