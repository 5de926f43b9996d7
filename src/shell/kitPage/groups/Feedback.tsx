/*
 * Draws the kit's ways of telling a user that something failed, is awaited, is empty or is worth
 * noting, each in a named Sample. The failures are made up by props: networkError for a lost
 * connection, an object with the service's own words, a plain string, or no error at all for the
 * general case. Retry and refresh handlers do nothing, so a sample stays in its state after a
 * press. Nothing here loads data or keeps state.
 */
import { View } from 'react-native';
import { NoInternetView } from '@/ui/kit';
import { CountBadge } from '@/ui/kit/feedback/CountBadge';
import { Error as NoData } from '@/ui/kit/feedback/Error';
import { ErrorHandler } from '@/ui/kit/feedback/ErrorHandler';
import { networkError } from '@/ui/kit/feedback/explainFailure';
import { RetryText } from '@/ui/kit/feedback/RetryText';
import { FailedPage, FailedRow } from '@/ui/kit/page/Failed';
import { Heading } from '@/ui/kit/page/Heading';
import { Notice } from '@/ui/kit/page/Notice';
import { PictureLine } from '@/ui/kit/page/PictureLine';
import { Refusal } from '@/ui/kit/page/Refusal';
import { ScreenFailed, ScreenWaiting } from '@/ui/kit/page/ScreenStates';
import { icons } from '@/ui/pictures';
import { Sample } from '../Sample';

/**
 * Stands in for both onRetry and onRefresh as well as plain presses; the samples have no request
 * to repeat.
 */
const retry = () => {};

/**
 * The kit's Error is imported as NoData, which keeps JavaScript's global Error usable under its
 * own name in this module. Pieces meant for a whole screen sit in a View of fixed height, 420 for
 * most, so that a layout that fills its parent has a definite size to fill. CountBadge is drawn
 * with 3 and 1240 to compare a short count with a long one.
 */
export const Feedback = () => (
  <>
    <Sample name="Error, the ErrorHandler of the index: no data">
      <NoData onRefresh={retry} />
    </Sample>
    <Sample name="Full-screen ErrorHandler">
      <View style={{ height: 420 }}>
        <ErrorHandler onRefresh={retry} />
      </View>
    </Sample>
    <Sample name="Full-screen ErrorHandler without a connection">
      <View style={{ height: 420 }}>
        <ErrorHandler error={networkError} onRefresh={retry} />
      </View>
    </Sample>
    <Sample name="FailedPage with what the service has said">
      <View style={{ height: 420 }}>
        <FailedPage error={{ said: 'Payslips are being prepared. They come tonight.' }} onRetry={retry} />
      </View>
    </Sample>
    <Sample name="FailedRow">
      <FailedRow error={networkError} onRetry={retry} />
    </Sample>
    <Sample name="Refusal">
      <Refusal failure="A request for this day is already waiting" />
    </Sample>
    <Sample name="RetryText">
      <RetryText text="Try again" onPress={retry} />
    </Sample>
    <Sample name="ScreenWaiting and ScreenFailed, for a screen whose code is loaded">
      <View style={{ height: 120 }}>
        <ScreenWaiting />
      </View>
      <View style={{ height: 420 }}>
        <ScreenFailed onRetry={retry} />
      </View>
    </Sample>
    <Sample name="CountBadge">
      <View style={{ flexDirection: 'row', gap: 8 }}>
        <CountBadge count={3} />
        <CountBadge count={1240} />
      </View>
    </Sample>
    <Sample name="Heading">
      <Heading picture={icons.company} title="About the company" />
    </Sample>
    <Sample name="PictureLine">
      <PictureLine picture={icons.infoBlue} text="Payslips come on the first working day" />
    </Sample>
    <Sample name="Notice">
      <Notice picture={icons.successLogsApproved} title="Leave approved" text="It shows among the logs." />
    </Sample>
    <Sample name="NoInternetView">
      <View style={{ height: 560 }}>
        <NoInternetView headerText="Payslips" onRetryPress={retry} />
      </View>
    </Sample>
  </>
);
