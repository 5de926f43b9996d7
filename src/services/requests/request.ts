import type { AppThunk, PayloadOf } from '@/store';
import { load, type Fits, type Load, type LoadKinds, type LoadOptions, type Outcome } from './load';
import { send, type Call } from './send';
import { sendChange, type Proof } from './sendChange';

export interface Request<Kinds extends LoadKinds, Answer> extends Call, LoadOptions<Kinds, Answer> {
  /** Of a change: a weak network can lose its answer. */
  proof?: Proof;
}

/** A load that takes one call: most features' whole service is made of these. The outcome holds the answer's body. */
export const request = <Kinds extends LoadKinds, Answer = PayloadOf<Kinds['data']>>(
  options: Request<Kinds, Answer> & Fits<Kinds, Answer>,
): AppThunk<Promise<Outcome<Answer>>> => {
  const { key, kinds, toPayload, failure, tenure, record, question, isFurtherPage, proof, ...call } = options;
  return load({
    name: call.transaction,
    ask: async () => (proof ? ((await sendChange<Answer>(call, proof)) as Answer) : (await send<Answer>(call)).data),
    key, kinds, toPayload, failure, tenure, record, question, isFurtherPage,
  } as Load<Kinds, Answer> & Fits<Kinds, Answer>);
};
