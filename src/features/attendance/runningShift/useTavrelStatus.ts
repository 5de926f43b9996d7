/*
 * Holds the state behind the page of a shift and hands the screen its data and press handlers.
 * After the first render the route's parameters decide the way in: a marking already on its way is
 * followed to its outcome, a running shift is restored after a short pause, and without either the
 * page gives way to the TransitionScreen. Further markings go through mark, which looks up the
 * running shift, takes a picture and passes the marking to follow. The outcome then sets the
 * record, the timer and displayState, and an effect shows the alert afterwards.
 */
import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useContext, useEffect, useRef, useState } from 'react';
import { MODULES, useOpenHelp } from '@/features/help';
import { toUtcText } from '@/services/dates';
import { useParams, useReplace } from '@/services/navigation';
import { setStatusBarColor } from '@/services/user';
import { DeviceContext } from '@/session';
import { useAppDispatch, useAppSelector } from '@/store';
import { useRight } from '@/store/selectors';
import { showAlertMessage } from '@/ui/kit/overlays/showAlertMessage';
import { fromHome, whoPresses, type Marking } from '../marking/markings';
import { takePicture } from '../marking/takePicture';
import { alertAfterMarking, noteOnScreen } from '../marking/tellResult';
import type { ChosenForCapture, StatusPageData } from '../marking/types';
import { useHasOwnWaiting } from '../shared/useHasOwnWaiting';
import { openingOf } from './openingOf';
import { endsEarly, getDataWithButtonText, hasStarted, lookOf } from './pageRecords';
import { outcomeOf, type ShiftOutcome } from './shiftOutcome';
import { useLostShift } from './useLostShift';
import { useShiftTimer } from './useShiftTimer';

type DisplayState = 'LOADING' | 'DEFAULT' | 'MODAL_ENDSHIFT' | 'END_SHIFT_SUCCESS';

/**
 * In milliseconds. It delays the restored page and is added to the time shown there: a shift
 * opened with 60,000 elapsed starts its timer at 61,000.
 */
const restorePause = 1000;

const firstFaceOf = ({ capture }: Marking) => capture.facePaths[0];

/** The status bar goes with the page's head. The shell gives it the route's own colour whenever the page is reached. */
function useStatusBar(colours: ReturnType<typeof lookOf> | undefined) {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const current = useAppSelector(({ user }) => user.statusBarColor);
  useEffect(() => {
    // The colours may come as a new array on each render, so the first one is compared. Without
    // that, a dispatch that changes current would run the effect and dispatch again.
    if (colours && isFocused && current[0] !== colours[0]) dispatch(setStatusBarColor({ color: colours }));
  }, [colours, current, isFocused, dispatch]);
}

/** The running shift: shows the marking that starts it, counts its time, and ends it with another one. */
export function useTavrelStatus() {
  const navigation = useNavigation();
  const replace = useReplace();
  const params = useParams<'TavrelStatusScreen'>();
  const { isConnected } = useContext(DeviceContext);
  const userData = useAppSelector(({ user }) => user.userData);
  const hasTavrelSelfPermission = useRight('MARK_ATTENDANCE:SELF');
  const handleHelpIconOnPress = useOpenHelp({ module: MODULES.Attendance });
  const [displayState, setDisplayState] = useState<DisplayState>('LOADING');
  const [sentFace, setSentFace] = useState(() => (params.attendanceData ? firstFaceOf(params.attendanceData) : undefined));
  const [record, setRecord] = useState<StatusPageData>();
  const [marked, setMarked] = useState<{ outcome: ShiftOutcome; marking: Marking }>();
  const { milliseconds, startTimer } = useShiftTimer();
  // A ref, as nothing is drawn from it. mark relies on the opening effect having filled it.
  const chosen = useRef<ChosenForCapture>(undefined);
  const isOpen = useRef(true);

  const follow = (marking: Marking) =>
    outcomeOf(marking).then((outcome) => {
      const isEnd = marking.press.meaning === 'end';
      // The outcome may come after the page has closed or when isOwnerHere no longer holds. It
      // must then touch neither the state nor the navigation.
      if (!isOpen.current || !marking.press.isOwnerHere()) return;
      if (outcome.state === 'started' && !outcome.page) return replace('TransitionScreen');
      if (outcome.state === 'started') startTimer(0);
      // A refused start brings a page of its own to show. A refused end leaves the record alone,
      // so the shift that still runs stays on the page.
      if (outcome.state === 'started' || (outcome.state === 'refused' && !isEnd)) setRecord(outcome.page);
      setDisplayState(outcome.state === 'ended' ? 'END_SHIFT_SUCCESS' : 'DEFAULT');
      setMarked({ outcome, marking });
    });
  // Once the page shows the outcome, so that no sheet of its own covers the alert.
  useEffect(() => {
    if (marked) alertAfterMarking(marked.outcome.results, marked.marking.press.meaning !== 'end');
  }, [marked]);

  useEffect(() => {
    // React's strict mode runs the cleanup and then the effect once more in development. Without
    // this line the ref would stay false and follow would drop its outcomes.
    isOpen.current = true;
    return () => {
      isOpen.current = false;
      noteOnScreen();
    };
  }, []);

  function updateStatusDataFromStorage(running: StatusPageData, elapsed: number) {
    const pause = setTimeout(() => {
      setRecord(running);
      startTimer(elapsed + restorePause);
      setDisplayState('DEFAULT');
    }, restorePause);
    // The opening effect returns this as its own cleanup, so leaving within the pause cancels the
    // restore.
    return () => clearTimeout(pause);
  }

  useEffect(() => {
    const opening = openingOf(params);
    if (!opening) {
      replace('TransitionScreen');
      return;
    }
    if ('marking' in opening) {
      chosen.current = opening.marking.press.chosen;
      void follow(opening.marking);
      return;
    }
    chosen.current = opening.chosen;
    return updateStatusDataFromStorage(opening.running, opening.elapsed);
    // eslint-disable-next-line react-hooks/exhaustive-deps -- a page opens once
  }, []);

  const isOnShow = displayState === 'DEFAULT' || displayState === 'MODAL_ENDSHIFT';
  const shown = record && (hasStarted(record) ? 'running' : 'none');
  const findRunning = useLostShift(isOnShow ? shown : undefined, (running) => {
    // A shift started by this page's capture has that capture's time as its login time. If the two
    // match, the record's error message is left out.
    const isItsOwn = marked && running?.loginTime === toUtcText(marked.marking.capture.capturedAt);
    if (record?.errorMessage && !isItsOwn) showAlertMessage('', record.errorMessage); // why this start doesn't count while a shift runs
    replace('TransitionScreen');
  });

  // The list of what waits follows a little later.
  const isWaiting = useHasOwnWaiting() && marked?.outcome.results[0]?.outcome !== 'accepted';
  const statusPageData = record && getDataWithButtonText(record, isConnected, isWaiting);
  useStatusBar(displayState === 'LOADING' ? undefined : statusPageData && lookOf(statusPageData));

  async function mark() {
    // The shift may have changed since the page was drawn, so what is found now decides whether
    // the picture starts or ends one.
    const { running, isLost } = await findRunning();
    if (isLost) return;
    setDisplayState('DEFAULT');
    const purpose = running ? ({ meaning: 'end', loginTime: running.loginTime } as const) : ({ meaning: 'start' } as const);
    // Without the right to mark oneself the meaning is 'others', even while a shift runs, and no
    // loginTime goes along.
    const marking = await takePicture({
      ...(hasTavrelSelfPermission ? purpose : { meaning: 'others' }),
      ...whoPresses(),
      chosen: chosen.current!,
      terms: fromHome,
    });
    if (!marking) return void findRunning(); // it may have changed under the camera
    setDisplayState('LOADING');
    setSentFace(firstFaceOf(marking));
    await follow(marking);
  }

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
    onShiftEnd: mark,
    onVeryFaceAgain: mark,
    onShiftEndPress() {
      // An early end opens the modal and takes no picture yet. Otherwise mark runs directly.
      if (record && endsEarly(record, milliseconds)) setDisplayState('MODAL_ENDSHIFT');
      else void mark();
    },
    handleHelpIconOnPress,
  };
}
