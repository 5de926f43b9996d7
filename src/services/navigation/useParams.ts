import { useRoute } from '@react-navigation/native';

type Routes = ReactNavigation.RootParamList;

const none = {};

/** What this screen was opened with: `const { empId = '' } = useParams<'Logs'>();` */
export const useParams = <Name extends keyof Routes>() => (useRoute().params ?? none) as NonNullable<Routes[Name]>;
