import { useAppSelector } from '@/store';
import { changeOf } from '../service/changes';

/** Whether a change of this employee is being saved, whichever screen has sent it. */
export const useIsChanging = (change: Parameters<typeof changeOf>[0], empId: string) =>
  useAppSelector(({ team }) => team.questions[changeOf(change, empId)]?.state === 'asked');
