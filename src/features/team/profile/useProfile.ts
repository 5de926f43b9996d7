/*
 * Gathers one employee's details, attendance summary and, where shown, reportees into a single
 * view state. `load` just dispatches the requests; their answers come back through the store and
 * are picked out there by the same empId, so an answer about someone else isn't taken for this
 * member's.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { getAttendanceSummary } from '@/features/logs';
import { createEvent } from '@/services/events';
import { useParams } from '@/services/navigation';
import { useAppDispatch, useAppSelector } from '@/store';
import { selectOrgConfig, useErrorOf, useIsLoading } from '@/store/selectors';
import { getEmployeeDetails } from '../service/details';
import { getEmployeeList } from '../service/members';
import { useAnswer } from '../shared/useAnswer';
import { useIsChanging } from '../shared/useIsChanging';

/** Everything about the member whom the route names, loaded anew whenever the profile comes into view. */
export function useProfile() {
  const dispatch = useAppDispatch();
  const { empId = '', hasReportees = false, showReportee = false } = useParams<'EmployeeProfile'>();
  const { isHierarchicalViewEnabled = false } = useAppSelector(selectOrgConfig);
  const showsReportees = hasReportees && showReportee && isHierarchicalViewEnabled;

  const load = useCallback(
    (key?: 'refresh') => {
      if (!empId) return;
      void dispatch(getEmployeeDetails({ key, empId, isReporteesCount: showsReportees }));
      void dispatch(getAttendanceSummary({ empId }));
      if (!showsReportees) return;
      void dispatch(getEmployeeList({ key: 'reporteesEmpList', reprteeId: empId, isCallReporteesCountList: false }));
    },
    [dispatch, empId, showsReportees],
  );
  // The effect runs again whenever its callback changes, so both callbacks are memoised; a new
  // function on each render would load again on each render.
  useFocusEffect(
    useCallback(() => {
      if (empId) createEvent('ZV_teams_landed_employee_profile', { employeeId: empId });
      load();
    }, [empId, load]),
  );

  const details = useAnswer('empProfileDetails', { empId });
  const reportees = useAnswer('reporteesList', { reprteeId: empId });
  const isSaving = useIsChanging('UPDATE_EMP_DETAILS_LOAD', empId);
  const isTerminating = useIsChanging('TERMINATE_EMP_LOAD', empId);
  // A save or termination under way counts as loading too, since the details on show are about to
  // be replaced.
  const isLoading = empId !== '' && (details.isLoading || isSaving || isTerminating);
  // The slice holds one summary, whoever it is of; it is handed out below only if its empId
  // matches.
  const summary = useAppSelector(({ logs }) => logs.empAttendanceSummary);
  const isSummaryLoading = useIsLoading('logs', 'empTavrelSummary');
  const summaryFailure = useErrorOf('logs', 'empTavrelSummary');

  const member = details.value;
  // The first truthy entry wins, so a failed read of the details hides a failed summary. With
  // [undefined, undefined, false, true] the result is plain `true`: the tags are unknown, but
  // there is no error to explain.
  const failures = [details.failure, summaryFailure, showsReportees && reportees.failure, member?.areTagsUnknown];
  const failure = !isLoading && (failures.find(Boolean) ?? false);
  return {
    /** Missing until they are there. */
    member,
    isLoading,
    /** Missing where the profile doesn't show them. */
    reportees: showsReportees ? reportees : undefined,
    summary: summary.empId === empId ? summary : undefined,
    isSummaryLoading: isLoading || isSummaryLoading,
    load,
    failure,
  };
}
