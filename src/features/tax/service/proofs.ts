import { config } from '@/platform/config';
import type { PickedDocument } from '@/platform/documentPicker';
import { files } from '@/platform/files';
import { tellChanged } from '@/services/changes';
import { addressOf, listIn, readList, request, send, sendChange } from '@/services/requests';
import { actionTypes } from '@/store/actionTypes';
import type { DeclaredTaxes, DeclaredTaxItem } from '@/store/types';

const declarations = addressOf(`${config.BASE_PAYROLL_URL}/v1/investment-declarations`);

type LoadKind = typeof actionTypes.DECLARED_TAX_LOADING | typeof actionTypes.DECLARED_TAX_PULL_TO_REFRESH;

const declaredTaxes = (year: string, clientId: string | number) => declarations`/declared-taxes/${year}?clientId=${clientId}`;

const readItems = ({ declaration }: DeclaredTaxes) => readList<DeclaredTaxItem>(declaration, 'internalName');

/** What was declared for a year, with the proofs of each item. */
export const getDeclaratedTaxData = (load: LoadKind, year: string, clientId: string | number) =>
  request({
    key: 'declaredTax',
    kinds: { load, data: actionTypes.DECLARED_TAX, error: actionTypes.DECLARED_TAX_ERROR },
    url: declaredTaxes(year, clientId),
    failure: 'message',
    record: 'declaredTaxData',
    question: year,
    toPayload: (answer: DeclaredTaxes) => ({ declaration: readItems(answer) }),
  });

interface Upload {
  year: string;
  clientId: string | number;
  /** The item that the document proves. */
  item: DeclaredTaxItem;
  document: PickedDocument;
}

const countProofs = ({ fileURI }: DeclaredTaxItem) => listIn(fileURI).length;

/** Hands in one more proof of an item. Fails as the service does. */
export async function uploadProofs({ year, clientId, item, document }: Upload): Promise<void> {
  const body = new FormData();
  body.append(item.internalName, await files.toFormPart(document.uri, document));
  try {
    await sendChange(
      { method: 'POST', url: declarations`/bulk-file-upload/${year}?clientId=${clientId}`, hasClient: true, body },
      {
        sent: { internalName: item.internalName, sectionName: item.sectionName, hasMore: true },
        async read() {
          const items = readItems((await send<DeclaredTaxes>({ url: declaredTaxes(year, clientId) })).data);
          return items.map((found) => ({ ...found, hasMore: countProofs(found) > countProofs(item) }));
        },
        takesRefusal: true,
      },
    );
  } finally {
    // Also after a failure: a proof whose answer was lost may have arrived, and shouldn't be handed in twice.
    tellChanged('declaration');
  }
}
