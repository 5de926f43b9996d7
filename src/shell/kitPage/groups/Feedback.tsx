import { View } from 'react-native';
import { ErrorHandler as ErrorView, NoInternetView } from '@/ui/kit';
import { ErrorHandler } from '@/ui/kit/feedback/ErrorHandler';
import { networkError } from '@/ui/kit/feedback/explainFailure';
import { Heading } from '@/ui/kit/page/Heading';
import { Notice } from '@/ui/kit/page/Notice';
import { PictureLine } from '@/ui/kit/page/PictureLine';
import { icons } from '@/ui/pictures';
import { Sample } from '../Sample';

const retry = () => {};

export const Feedback = () => (
  <>
    <Sample name="ErrorHandler of the index: no data">
      <ErrorView onRefresh={retry} />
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
