import { View } from 'react-native';
import { ErrorHandler as ErrorView, NoInternetView } from '@/ui/kit';
import { ErrorHandler } from '@/ui/kit/feedback/ErrorHandler';
import { networkError } from '@/ui/kit/feedback/explainFailure';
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
    <Sample name="NoInternetView">
      <View style={{ height: 560 }}>
        <NoInternetView headerText="Payslips" onRetryPress={retry} />
      </View>
    </Sample>
  </>
);
