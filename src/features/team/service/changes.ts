import { setKeyTranslate } from '@/languages';
import { tellChanged } from '@/services/changes';
import { changeEmployee, fetchEmployee, type ReceivedRecord } from '@/services/employees';
import { changedSince, holds, load, sendChange, untilCutOff, type Outcome } from '@/services/requests';
import type { AppThunk, RootState } from '@/store';
import { actionTypes } from '@/store/actionTypes';
import { selectOrgId } from '@/store/selectors';
import type { Day, EmpProfileDetails } from '@/store/types';
import { explainInLines } from '@/ui/kit/feedback/explainFailure';
import { showAlertMessage } from '@/ui/kit/overlays/showAlertMessage';
import { isTerminated } from '../termination/leaverOf';
import { customers, kindsOf } from './ask';
import { reloadDetails, type DetailsQuestion } from './details';

/** Saves have no data kind: the load kind with false ends them. */
const saving = kindsOf('UPDATE_EMP_DETAILS', actionTypes.UPDATE_EMP_DETAILS_LOAD);
const terminating = kindsOf('TERMINATE_EMP', actionTypes.TERMINATE_EMP_LOAD);

type ChangeKind = 'UPDATE_EMP_DETAILS_LOAD' | 'TERMINATE_EMP_LOAD' | 'REGISTER_EMP_FACE_LOAD';

/**
 * The name under which the slice keeps how a change stands. Each employee has their own, as several changes can be on
 * their way.
 */
export const changeOf = (kind: ChangeKind, empId: string) => `${kind} ${empId}`;

interface Change extends DetailsQuestion {
  kinds: typeof saving | typeof terminating;
  sendIt(state: RootState): Promise<unknown>;
  /** What the details say after the change, even when they can't be read again. */
  known?: Partial<EmpProfileDetails>;
  /** What the details say until they are read again, whether or not the change has arrived. */
  meanwhile?: Partial<EmpProfileDetails>;
}

/** Sends a change of one employee, and reads the details again, also after a failure: an earlier try may have arrived. */
const change =
  ({ key = '', kinds, empId, isReporteesCount, sendIt, known, meanwhile }: Change): AppThunk<Promise<Outcome<unknown>>> =>
  (dispatch, getState) =>
    dispatch(
      load({
        key,
        kinds,
        record: changeOf(kinds.load, empId),
        question: empId,
        toPayload: () => false,
        async ask() {
          if (!empId) throw new Error('No employee is named');
          try {
            await sendIt(getState());
          } catch (error) {
            void dispatch(reloadDetails({ empId, isReporteesCount }, meanwhile));
            throw error;
          }
          await dispatch(reloadDetails({ empId, isReporteesCount }, { ...meanwhile, ...known }));
        },
      }),
    );

interface EmployeeUpdate extends DetailsQuestion {
  /** Gives the changed fields, from the record as the service has it. */
  updatedPayload: (record: ReceivedRecord) => ReceivedRecord;
  /** The employee's name, for the notice of a failed save: the screen may have closed by then. */
  name?: string;
}

/** Saves the changed fields in an employee's record. */
export const updateEmployeeDetails =
  ({ key = 'updateEmpDetails', updatedPayload, name = '', ...of }: EmployeeUpdate): AppThunk<Promise<Outcome<unknown>>> =>
  async (dispatch) => {
    const outcome = await dispatch(
      change({
        ...of,
        key,
        kinds: saving,
        meanwhile: { areTagsUnknown: true }, // else the next save would write the old tags back
        sendIt: (state) => changeEmployee({ orgId: selectOrgId(state) ?? '', empId: of.empId }, updatedPayload),
      }),
    );
    if ('error' in outcome) {
      showAlertMessage(name, explainInLines(outcome.error, setKeyTranslate));
    } else tellChanged('team');
    return outcome;
  };

export interface TerminationPayload {
  clientIds: [];
  entityList: [string];
  /** The default site's id, or "". */
  location: string;
  terminationDate: Day;
  terminationReason: string;
  terminationType: string;
}

interface EmployeeTermination extends DetailsQuestion {
  payload: TerminationPayload;
  onCompletion?: (isTerminated: boolean) => void;
}

/** The employee may have resigned while the form was filled in, or a colleague may have been quicker. */
async function checkIsStaying(orgId: string, empId: string, known: Partial<EmpProfileDetails>): Promise<void> {
  const record = await untilCutOff(fetchEmployee(orgId, empId));
  const hasResigned = ['PENDING', 'APPROVED'].includes(record.resignationStatus ?? '');
  const isLeaving = isTerminated(record) ? !holds(record, known) : hasResigned;
  if (isLeaving) throw new Error(changedSince);
}

export const getEmployeeTerminated =
  (termination: EmployeeTermination): AppThunk<Promise<Outcome<unknown>>> =>
  async (dispatch) => {
    const { key = 'employeeTermination', payload, onCompletion, ...of } = termination;
    const { terminationDate, terminationReason, terminationType } = payload;
    const known = { terminationDate, terminationReason, terminationType };
    const outcome = await dispatch(
      change({
        ...of,
        key,
        kinds: terminating,
        known,
        async sendIt(state) {
          const orgId = selectOrgId(state) ?? '';
          await checkIsStaying(orgId, of.empId, known);
          await sendChange(
            { method: 'PUT', url: `${customers(state)}/employee/terminate`, body: payload, hasClient: true },
            { sent: { uuid: of.empId, ...known }, read: () => fetchEmployee(orgId, of.empId) },
          );
        },
      }),
    );
    const isTerminated = 'answer' in outcome;
    if (isTerminated) tellChanged('team', 'separations');
    onCompletion?.(isTerminated);
    return outcome;
  };
