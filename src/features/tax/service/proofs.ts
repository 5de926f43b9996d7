import { config } from '@/platform/config';
import type { PickedDocument } from '@/platform/documentPicker';
import { files } from '@/platform/files';
import { tellChanged } from '@/services/changes';
import { addressOf, readList, request, send } from '@/services/requests';
import { actionTypes } from '@/store/actionTypes';
import type { DeclaredTaxItem } from '@/store/types';

const declarations = addressOf(`${config.BASE_PAYROLL_URL}/v1/investment-declarations`);

type LoadKind = typeof actionTypes.DECLARED_TAX_LOADING | typeof actionTypes.DECLARED_TAX_PULL_TO_REFRESH;

/** What was declared for a year, with the proofs of each item. */
export const getDeclaratedTaxData = (load: LoadKind, year: string, clientId: string | number) =>
  request({
    key: 'declaredTax',
    kinds: { load, data: actionTypes.DECLARED_TAX, error: actionTypes.DECLARED_TAX_ERROR },
    url: declarations`/declared-taxes/${year}?clientId=${clientId}`,
    failure: 'message',
    record: 'declaredTaxData',
    question: year,
    toPayload: ({ declaration }: { declaration?: unknown }) => ({ declaration: readList<DeclaredTaxItem>(declaration, 'internalName') }),
  });

interface Proof {
  year: string;
  clientId: string | number;
  /** `internalName` of the item that the document proves. */
  item: string;
  document: PickedDocument;
}

/** Hands in one more proof of an item. Fails as the service does. */
export async function uploadProofs({ year, clientId, item, document }: Proof): Promise<void> {
  const body = new FormData();
  body.append(item, await files.toFormPart(document.uri, document));
  try {
    await send({
      method: 'POST',
      url: declarations`/bulk-file-upload/${year}?clientId=${clientId}`,
      hasClient: true,
      body,
    });
  } finally {
    // Also after a failure: a proof whose answer was lost may have arrived, and shouldn't be handed in twice.
    tellChanged('declaration');
  }
}
