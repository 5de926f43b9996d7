import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useContext, useEffect, useMemo, useRef, useState } from 'react';
import { MODULES, useOpenHelp } from '@/features/help';
import { setLocaleString } from '@/languages';
import type { CaptureEvent } from '@/platform/camera';
import { useParams, useReplace } from '@/services/navigation';
import { setStatusBarColor } from '@/services/user';
import { DeviceContext } from '@/session';
import { useAppDispatch, useAppSelector } from '@/store';
import { useRight } from '@/store/selectors';
import { showAlertMessage } from '@/ui/kit/overlays/showAlertMessage';
import { openCamera, useCapture } from '../marking/camera';
import { readCapture } from '../marking/capture';
import { readLoginTime } from '../marking/openSession';
import type { ChosenForCapture, StatusPageData, StatusScreenParams } from '../marking/types';
import { markShift, type ShiftOutcome } from './markShift';
import { openingOf } from './openingOf';
import { endsEarly, getDataWithButtonText, hasStarted, lookOf } from './pageRecords';
import { alertAfterMarking } from './shiftAlerts';
import { useLostShift } from './useLostShift';
import { useShiftTimer } from './useShiftTimer';

type DisplayState = 'LOADING' | 'DEFAULT' | 'MODAL_ENDSHIFT' | 'END_SHIFT_SUCCESS';

const restorePause = 1000;

const firstFaceIn = (event: CaptureEvent) => readCapture(event)?.facePaths[0];
const firstFaceOf = ({ attendanceData }: StatusScreenParams) =>
  attendanceData ? firstFaceIn(JSON.parse(attendanceData)) : undefined;

/** The status bar goes with the page's head. The shell gives it the route's own colour whenever the page is reached. */
function useStatusBar(colours: ReturnType<typeof lookOf> | undefined) {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const current = useAppSelector(({ user }) => user.statusBarColor);
  useEffect(() => {
    if (colours && isFocused && current[0] !== colours[0]) dispatch(setStatusBarColor({ color: colours }));
  }, [colours, current, isFocused, dispatch]);
}

/** The running shift: sends the capture that starts it, counts its time, and ends it with another capture. */
export function useTavrelStatus() {
  const navigation = useNavigation();
  const replace = useReplace();
  const params = useParams<'TavrelStatusScreen'>();
  const { isConnected } = useContext(DeviceContext);
  const userData = useAppSelector(({ user }) => user.userData);
  const hasTavrelSelfPermission = useRight('MARK_ATTENDANCE:SELF');
  const handleHelpIconOnPress = useOpenHelp({ module: MODULES.Attendance });
  const [displayState, setDisplayState] = useState<DisplayState>('LOADING');
  const [sentFace, setSentFace] = useState(() => firstFaceOf(params));
  const [record, setRecord] = useState<StatusPageData>();
  const [marked, setMarked] = useState<{ outcome: ShiftOutcome; isEnd: boolean }>();
  const { milliseconds, startTimer } = useShiftTimer();
  const chosen = useRef<ChosenForCapture>(undefined);
  const isEndingShift = useRef(false);

  async function init(event: CaptureEvent, isEnd: boolean) {
    const outcome = await markShift(event, chosen.current!, isEnd);
    if (!outcome) return;
    if (outcome.state === 'started') startTimer(0);
    if (outcome.state === 'started' || (outcome.state === 'refused' && !isEnd)) setRecord(outcome.page);
    setDisplayState(outcome.state === 'ended' ? 'END_SHIFT_SUCCESS' : 'DEFAULT');
    setMarked({ outcome, isEnd });
    // The service has refused the start with it.
    if (isEnd && outcome.state === 'refused' && !(await readLoginTime())) replace('TransitionScreen');
  }
  // Once the page shows the outcome, so that no sheet of its own covers the alert.
  useEffect(() => {
    if (marked) alertAfterMarking(marked.outcome, marked.isEnd);
  }, [marked]);

  useCapture((event) => {
    setDisplayState('LOADING');
    setSentFace(firstFaceIn(event));
    void init(event, isEndingShift.current);
  });

  function updateStatusDataFromStorage(running: StatusPageData, elapsed: number) {
    const pause = setTimeout(() => {
      setRecord(running);
      startTimer(elapsed + restorePause);
      setDisplayState('DEFAULT');
    }, restorePause);
    return () => clearTimeout(pause);
  }

  useEffect(() => {
    const opening = openingOf(params);
    if (!opening) {
      replace('TransitionScreen');
      return;
    }
    chosen.current = opening.chosen;
    if ('running' in opening) return updateStatusDataFromStorage(opening.running, opening.elapsed);
    void init(opening.event, false);
    // eslint-disable-next-line react-hooks/exhaustive-deps -- a page opens once
  }, []);

  const isOnShow = displayState === 'DEFAULT' || displayState === 'MODAL_ENDSHIFT';
  const isLost = useLostShift(isOnShow && Boolean(record && hasStarted(record)), (isRefused) => {
    if (isRefused) showAlertMessage('', setLocaleString('fendra_app.tavrel_revamp.rejected_logs_text'));
    replace('TransitionScreen');
  });

  const statusPageData = useMemo(
    () => record && (hasStarted(record) ? getDataWithButtonText(record, isConnected) : record),
    [record, isConnected],
  );
  useStatusBar(displayState === 'LOADING' ? undefined : statusPageData && lookOf(statusPageData));

  function onStartEndShiftPress(isEnd: boolean) {
    const { selectedShiftId: shiftId, selectedSiteId: siteId } = chosen.current!;
    setDisplayState('DEFAULT');
    isEndingShift.current = isEnd;
    void openCamera({ shiftId, siteId, isMarkingOthers: !hasTavrelSelfPermission });
  }
  const onShiftEnd = async () => {
    if (!(await isLost())) onStartEndShiftPress(true);
  };

  return {
    navigation,
    displayState,
    setDisplayState,
    /** Path of the face that was last on its way. */
    sentFace,
    statusPageData,
    milliseconds,
    userData,
    isConnected,
    onShiftEnd,
    onVeryFaceAgain: () => onStartEndShiftPress(false),
    onShiftEndPress() {
      if (record && endsEarly(record, milliseconds)) setDisplayState('MODAL_ENDSHIFT');
      else void onShiftEnd();
    },
    handleHelpIconOnPress,
  };
}
