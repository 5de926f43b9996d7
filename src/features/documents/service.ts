import { config } from '@/platform/config';
import { warn } from '@/platform/warn';
import { addressOf, readList, send } from '@/services/requests';
import type { EmployeeDocument } from './types';

const ess = addressOf(config.BASE_ESS_URL);

/** Whose documents they are. */
interface Owner {
  orgId?: string;
  empId?: string;
}

type ListAnswer = { data?: { documentDetailResponseList?: unknown } | null } | null;

/** Fails when the service doesn't answer with documents, or with none. */
export async function getDocumentsList({ orgId, empId }: Owner): Promise<EmployeeDocument[]> {
  if (!orgId || !empId) throw new Error('It is not known whose documents to ask for');
  const { data: body } = await send<ListAnswer>({ url: ess`/v1/org/${orgId}/employee/${empId}/documents` });
  if (typeof body !== 'object') throw new Error('The answer holds no documents');
  return readList<EmployeeDocument>(body?.data?.documentDetailResponseList ?? [], 'documentId');
}

/** A signed address of the file. */
export async function getDownloadLink({ orgId, empId }: Owner, documentId: string): Promise<string> {
  const url = ess`/v1/org/${orgId}/employee/${empId}/documents/${documentId}/download-link`;
  const { data: body } = await send<{ data?: { downloadLink?: string } }>({ url });
  if (!body?.data?.downloadLink) throw new Error('The document has no link');
  return body.data.downloadLink;
}

/** In milliseconds. The document shows only after the service has been told. */
const viewPatience = 3000;

/** Tells the service that the document was viewed. A failure doesn't keep anybody from reading it. */
export async function markAsViewed({ orgId, empId }: Owner, documentId: string): Promise<void> {
  try {
    await send({ method: 'POST', url: ess`/v1/org/${orgId}/employee/${empId}/documents/${documentId}/view`, timeout: viewPatience });
  } catch (error) {
    warn('A document could not be marked as viewed', error);
  }
}
