import { StackActions, useNavigation, useRoute } from '@react-navigation/native';
import { useReplace } from '@/services/navigation';

/** Closes the form: the help home below it shows again, or takes its place where there is none yet. */
export function useLeaveForHome() {
  const navigation = useNavigation();
  const replace = useReplace();
  const { key } = useRoute();
  return () => {
    const stack = navigation.getState();
    if (!stack?.routes.some((route) => route.key === key)) return; // the person has already left the form
    if (stack.routes.some(({ name }) => name === 'HelpAndSupport'))
      navigation.dispatch({ ...StackActions.popTo('HelpAndSupport'), target: stack.key });
    else replace('HelpAndSupport');
  };
}
