import { StyleSheet, View } from 'react-native';
import { LoaderCard } from '@/ui/kit/loaders/LoaderCard';
import { ShimmerLoader } from '@/ui/kit/loaders/ShimmerLoader';
import { size } from '@/ui/theme';

export const FacesLoader = () => <ShimmerLoader loaderStyle={styles.strip} />;

export const TasksLoader = () => (
  <View>
    <ShimmerLoader loaderStyle={styles.title} />
    <ShimmerLoader loaderStyle={styles.tasks} />
  </View>
);

export const HomeLoader = () => (
  <View style={styles.page}>
    <FacesLoader />
    <TasksLoader />
    <ShimmerLoader loaderStyle={styles.title} />
    <LoaderCard loaderType="SITE" loaderArray={Array.from({ length: 6 })} containerStyle={styles.sites} />
  </View>
);

const styles = StyleSheet.create({
  page: { paddingTop: size[24] },
  strip: { width: '60%', height: size[40], margin: size[8], marginHorizontal: size[16] },
  title: { width: '40%', height: size[24], marginTop: size[16], marginHorizontal: size[16] },
  tasks: { height: size[160], borderRadius: size[12], margin: size[16] },
  sites: { padding: size[16] },
});
