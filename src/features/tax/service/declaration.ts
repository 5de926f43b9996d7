import { config } from '@/platform/config';
import { addressOf, load, readRecord, request, send, sendChange, untilCutOff, type Outcome } from '@/services/requests';
import type { AppThunk, RootState } from '@/store';
import { actionTypes } from '@/store/actionTypes';
import type { Edit, OldRegimeEligibility, Regime, TaxDeclarationRecord } from '@/store/types';
import { editDraft, emptyDraft, heldBody, renewDraft, toBody } from '../draft/draft';

const declarations = addressOf(`${config.BASE_PAYROLL_URL}/v1/investment-declarations`);

interface Asked<Key> {
  clientId: string | number;
  key?: Key;
}

interface OfYear<Key> extends Asked<Key> {
  /** Such as "2024-2025". */
  year: string;
}

const declarationUrl = ({ year, clientId }: OfYear<string>) => declarations`/${year}?clientId=${clientId}`;

/** Keeps the answer as it is: here an amount of null differs from a missing one. */
const readDeclaration = (answer: TaxDeclarationRecord) => readRecord(answer) && answer;

const fetchDeclaration = async (of: OfYear<string>) =>
  readDeclaration((await send<TaxDeclarationRecord>({ url: declarationUrl(of) })).data);

/** The failure is a word of the service, such as "tax.declaration.does.not.exist". */
export const getITDeclarationData = ({
  year,
  clientId,
  key = 'payrollItDeclaration',
}: OfYear<'payrollItDeclaration' | 'payrollItDeclarationRefresh'>) =>
  request({
    transaction: 'IT declaration',
    key,
    kinds: {
      load: actionTypes.PAYROLL_IT_DECLARATION_LOADING,
      data: actionTypes.PAYROLL_IT_DECLARATION,
      error: actionTypes.PAYROLL_IT_DECLARATION_ERROR,
    },
    url: declarationUrl({ year, clientId }),
    failure: 'errorType',
    record: 'itDeclarationData',
    question: year,
    toPayload: readDeclaration,
  });

export const getOldRegimeEligibility = ({
  clientId,
  key = 'payrollEligibility',
}: Asked<'payrollEligibility' | 'payrollEligibilityRefresh'>) =>
  request({
    key,
    kinds: {
      load: actionTypes.PAYROLL_ELIGIBILITY_LOAD,
      data: actionTypes.PAYROLL_ELIGIBILITY_DATA,
      error: actionTypes.PAYROLL_ELIGIBILITY_ERROR,
    },
    url: declarations`/eligibility?clientId=${clientId}`,
    failure: 'message',
    record: 'oldRegimeEligibility',
    toPayload: (answer: OldRegimeEligibility | null) => readRecord(answer || {}),
  });

const enableSaveButton = (isEnabled: boolean) => ({
  type: actionTypes.ENABLE_TAX_DECLARATION_SAVE_BUTTON,
  payload: isEnabled,
});

/** Keeps an edit until it is saved or discarded. */
export const updateTaxDeclarationStates =
  (edit: Edit): AppThunk =>
  (dispatch, getState) => {
    const { taxDeclarationUpdatedData: draft, itDeclarationData } = getState().payroll;
    const declaration = itDeclarationData.declaration ?? {};
    dispatch({ type: actionTypes.UPDATE_TAX_DECLARATION_STATE, payload: editDraft(draft, declaration, edit) });
    if (!getState().payroll.enableSaveButton) dispatch(enableSaveButton(true));
  };

/** Unsaved edits are gone with the screen, and once they are saved. */
export const setTaxDeclarationDataEmpty =
  (year: string, isSaveOn = false): AppThunk =>
  (dispatch) => {
    dispatch({ type: actionTypes.UPDATE_TAX_DECLARATION_STATE, payload: emptyDraft(year) });
    dispatch(enableSaveButton(isSaveOn));
  };

/** The same for those of another year. Where there were none, the new year can be saved at once. */
export const changeDraftYear =
  (year: string): AppThunk =>
  (dispatch, getState) => {
    const { declaration } = getState().payroll.taxDeclarationUpdatedData;
    dispatch(setTaxDeclarationDataEmpty(year, Object.keys(declaration).length === 0));
  };

/** Whether the slice still holds this year. If another one was chosen during the call, its record and edits stay. */
const isHeld = (year: string, { payroll }: RootState) => payroll.itDeclarationYear === year;

/** How long a save counts as just done, in milliseconds. */
const successTime = 2000;
let successEnd: ReturnType<typeof setTimeout>;

/** Sends the edits, laid over the record as it is by then. They stay when that fails. */
export const setTaxDeclarationData =
  ({ year, clientId, key = 'setItDeclaration' }: OfYear<'setItDeclaration'>): AppThunk<Promise<Outcome<unknown>>> =>
  async (dispatch, getState) => {
    clearTimeout(successEnd);
    const success = actionTypes.PAYROLL_SET_TAX_DECLARATION_SUCCESS;
    const draft = getState().payroll.taxDeclarationUpdatedData;
    const readHeld = async () => (await fetchDeclaration({ year, clientId })).declaration ?? {};
    const outcome = await dispatch(
      load({
        key,
        kinds: {
          load: actionTypes.PAYROLL_SET_TAX_DECLARATION_LOAD,
          data: success,
          error: actionTypes.PAYROLL_SET_TAX_DECLARATION_ERROR,
        },
        async ask() {
          const renewed = renewDraft(draft, await untilCutOff(readHeld()));
          const body = toBody(renewed, year);
          const read = async () => heldBody(renewed, await readHeld(), year);
          return sendChange({ method: 'PUT', url: declarationUrl({ year, clientId }), body }, { sent: body, read });
        },
        failure: 'message',
        toPayload: () => true,
      }),
    );
    if ('error' in outcome) return outcome;
    const now = getState().payroll.taxDeclarationUpdatedData;
    // Somebody on a slow network has gone on typing: the next save sends what this one has sent, and more.
    const hasGrown = now.id === draft.id && now !== draft;
    if (isHeld(year, getState()) && !hasGrown) {
      void dispatch(getITDeclarationData({ year, clientId }));
      dispatch(setTaxDeclarationDataEmpty(year));
    }
    successEnd = setTimeout(() => dispatch({ type: success, payload: false, key }), successTime);
    return outcome;
  };

/** Chooses the regime of a year that has no declaration yet, which creates it. */
export const updateRegime =
  ({ year, clientId, taxRegime, key = 'updateRegime' }: OfYear<'updateRegime'> & { taxRegime: Regime }): AppThunk<Promise<Outcome<unknown>>> =>
  async (dispatch, getState) => {
    const outcome = await dispatch(
      request({
        key,
        kinds: {
          load: actionTypes.SELECT_REGIME_LOADING,
          data: actionTypes.SELECT_REGIME,
          error: actionTypes.SELECT_REGIME_ERROR,
        },
        method: 'PUT',
        url: declarationUrl({ year, clientId }),
        hasClient: true,
        body: { taxRegime, financialYear: year },
        proof: {
          sent: { selectedRegimeName: { internalName: taxRegime } },
          read: () => fetchDeclaration({ year, clientId }),
        },
        failure: 'message',
      }),
    );
    if (!('error' in outcome) && isHeld(year, getState())) void dispatch(getITDeclarationData({ year, clientId }));
    return outcome;
  };
