/*
 * Draws the kit's progress ring, shimmer, row loaders and page skeletons, without state. The rows
 * come from a list written here, the skeletons from the keys of the kit's own object, so a new
 * skeleton shows up by itself while a new row type must be added by hand.
 */
import { View } from 'react-native';
import { CircularProgress, ShimmerLoader, SkeletalLoader } from '@/ui/kit';
import { LoaderCard } from '@/ui/kit/lists';
import { Loading } from '@/ui/kit/loaders/Loading';
import { skeletons } from '@/ui/kit/loaders/skeletons';
import { Sample } from '../Sample';

/**
 * "other" matches none of the named types and shows what LoaderCard draws for a type it doesn't
 * know.
 */
const rowTypes = ['EMPLOYEE', 'SITE', 'CHECKBOX', 'RADIO', 'other'];

export const Loaders = () => (
  <>
    <Sample name="CircularProgress">
      <View style={{ flexDirection: 'row', gap: 16 }}>
        {[0, 25, 100].map((percentage) => (
          <CircularProgress key={percentage} size={56} strokeWidth={6} percentage={percentage} />
        ))}
      </View>
    </Sample>
    <Sample name="ShimmerLoader">
      <ShimmerLoader />
    </Sample>
    <Sample name="Loading, which tells screen readers of a loader's own shape">
      <Loading style={{ flexDirection: 'row', gap: 8 }}>
        <ShimmerLoader loaderStyle={{ width: 40, height: 40, borderRadius: 20 }} />
        <ShimmerLoader loaderStyle={{ width: 160, height: 40 }} />
      </Loading>
    </Sample>
    {rowTypes.map((type) => (
      <Sample key={type} name={`LoaderCard ${type}`}>
        <LoaderCard loaderType={type} loaderArray={[1, 2]} />
      </Sample>
    ))}
    {Object.keys(skeletons).map((type) => (
      <Sample key={type} name={`SkeletalLoader ${type}`}>
        <SkeletalLoader type={type} />
      </Sample>
    ))}
  </>
);
