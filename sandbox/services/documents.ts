/*
 * Lists the caller's documents, hands out download links and accepts the notice that one was
 * viewed. All three routes work from documentsOf for the caller and the day the organisation was
 * seeded, so the empId in the path has no influence.
 */
import type { EmployeeDocument } from '../../src/features/documents/types';
import { Refusal } from '../http/reply';
import { pathOf, type Service } from '../http/router';
import { documentsOf } from '../organisation/documents';
import type { Employee } from '../organisation/types';
import { signedAddress } from './signedFiles';

/**
 * The search covers only the caller's own documents, so the id of someone else's is refused like
 * an unknown one.
 */
function find(me: Employee, today: string, documentId: string): EmployeeDocument {
  const document = documentsOf(me, today).find((each) => each.documentId === documentId);
  if (!document) throw new Refusal(404, 'There is no such document');
  return document;
}

const folder = '/v1/org/{orgId}/employee/{empId}/documents';

export const documents: Service = {
  at: pathOf('BASE_ESS_URL'),
  access: 'bearer',
  routes: {
    [`GET ${folder}`]: (_call, { organisation }, me) => ({
      data: { documentDetailResponseList: documentsOf(me, organisation.seededOn) },
    }),
    [`GET ${folder}/{documentId}/download-link`]: (call, { organisation }, me) => {
      const { name = '', documentType } = find(me, organisation.seededOn, call.params.documentId);
      // The file takes the part after the last ": ", so "Letter: Offer" becomes "Offer". A name
      // without that separator is used whole.
      const downloadLink = signedAddress(call, name.split(': ').at(-1) ?? '', documentType === 'DOC' ? 'doc' : 'pdf');
      return { data: { downloadLink } };
    },
    [`POST ${folder}/{documentId}/view`]: (call, { organisation }, me) => {
      // Called for its refusal alone: an unknown id gets 404, and a view leaves no trace.
      find(me, organisation.seededOn, call.params.documentId);
      return {};
    },
  },
};
