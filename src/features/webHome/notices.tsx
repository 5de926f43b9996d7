import { Image, StyleSheet } from 'react-native';
import { Loading } from '@/ui/kit/loaders/Loading';
import { Notice } from '@/ui/kit/page/Notice';
import { icons } from '@/ui/pictures';
import { colors, size } from '@/ui/theme';

/** Shows until it's known how far the person is with the learning module. */
export const StatusLoader = () => (
  <Loading style={styles.page}>
    <Image source={icons.userStatusLoaderGif} style={styles.loader} resizeMode="contain" />
  </Loading>
);

/** Says that the person has no access to the learning module that comes before the home page. */
export const NoAccess = () => (
  <Notice
    isFailure
    picture={icons.unauthorisedAccess}
    pictureSize={120}
    title="You need access"
    text="Please contact support or administrator to access this page."
  />
);

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: size[24], backgroundColor: colors.white },
  loader: { width: size[180], height: size[100] },
});
