import type { Call } from '../http/call';
import { picture, Refusal, Reply } from '../http/reply';
import { pathOf, type Service } from '../http/router';
import { orgName } from '../organisation/ids';
import { pdfPage } from '../pages/pdf';
import { portraitOf } from '../portraits';

const folder = `${pathOf('REACT_APP_CLOUND_FRONT_URL')}/signed`;

/** The whole address of a document that anybody who has it can read, as services hand them out. */
export const signedAddress = ({ headers }: Call, name: string, ending = 'pdf') =>
  `http://${headers.host}${folder}/${encodeURIComponent(name)}.${ending}?signature=demo`;

/** The same for a file that somebody has sent, by the path under which it is kept. */
export const signedFileAddress = ({ headers }: Call, path: string) => `http://${headers.host}${folder}/${path}?signature=demo`;

/** The same without a query: who saves it takes its ending from the address. */
export const plainFileAddress = ({ headers }: Call, path: string) => `http://${headers.host}${folder}/${path}`;

/** A page with its own name, whatever the document. */
export const signedFiles: Service = {
  at: folder,
  access: 'open',
  routes: {
    'GET /proofs/{index}/{name}': ({ params }, { organisation }) => {
      const proof = organisation.proofs[Number(params.index)];
      if (!proof) throw new Refusal(404, 'There is no such proof');
      return new Reply(200, proof.bytes, { 'Content-Type': proof.type });
    },
    'GET /cards/{empId}.jpg': ({ params }) => picture(portraitOf(params.empId)),
    'GET /{name}.pdf': ({ params }) =>
      new Reply(200, pdfPage([orgName, params.name]), { 'Content-Type': 'application/pdf' }),

    'GET /{name}.doc': ({ params }) =>
      new Reply(200, `{\\rtf1 ${orgName}\\par ${params.name}}`, { 'Content-Type': 'application/msword' }),

    'GET /{path*}': ({ params }, { organisation }) => {
      const file = organisation.leaves.find((leave) => leave.file?.fileUrl === params.path)?.file;
      if (!file) throw new Refusal(404, 'There is no such file');
      const { bytes = pdfPage([orgName, file.fileName]), type = 'application/pdf' } = file;
      return new Reply(200, bytes, { 'Content-Type': type });
    },
  },
};
