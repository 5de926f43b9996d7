import { Image, StyleSheet, Text, View } from 'react-native';
import { icons } from '@/ui/pictures';
import { colors, font, size } from '@/ui/theme';

/** While it isn't known how far the person is with the organisation's module. */
export const StatusLoader = () => (
  <View role="progressbar" style={styles.page}>
    <Image source={icons.userStatusLoaderGif} style={styles.loader} resizeMode="contain" />
  </View>
);

/** The module that comes before the home page isn't there for the person. */
export const NoAccess = () => (
  <View style={styles.page}>
    <Image source={icons.unauthorisedAccess} style={styles.picture} resizeMode="contain" />
    <View role="alert">
      <Text style={styles.title}>You need access</Text>
      <Text style={styles.advice}>Please contact support or administrator to access this page.</Text>
    </View>
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: size[24], backgroundColor: colors.white },
  loader: { width: size[180], height: size[100] },
  picture: { width: 120, height: 120 },
  title: { marginTop: size[16], textAlign: 'center', color: colors.navyBlue, ...font.interSemiBold, fontSize: size[18] },
  advice: { marginTop: size[8], textAlign: 'center', color: colors.grey, ...font.interReg, fontSize: size[14] },
});
