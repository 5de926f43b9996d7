/*
 * Turns the lengths of two lists in the store into up to two banners, each leading to the page of
 * its list. It reads no table itself: useStoredCaptures has to run somewhere for the counts to
 * follow the phone's storage.
 */
import { useNavigation } from '@react-navigation/native';
import { View } from 'react-native';
import { shallowEqual } from 'react-redux';
import { useTranslate, type TranslationKey } from '@/languages';
import { useAppSelector } from '@/store';
import { colors } from '@/ui/theme';
import { TavrelOfflineComp } from './TavrelOfflineComp';

/**
 * The order here is the order on the screen. The literal types let rows index the reducer and
 * route go to navigate.
 */
const banners = [
  {
    rows: 'offlineDataArrLogs',
    gradientColor: colors.redgrad,
    title: 'fendra_app.team_page.regularisation_approvals.update',
    desc: 'fendra_app.tavrel_revamp.rejected_logs_text',
    route: 'LogsRejectedPage',
  },
  {
    rows: 'offlineDataArr',
    gradientColor: colors.yellowgrad,
    title: 'fendra_app.tavrel_revamp.records',
    desc: 'fendra_app.tavrel_revamp.yet_to_be_synced',
    route: 'OfflineDBScreen',
  },
] as const satisfies { title: TranslationKey; desc: TranslationKey; [field: string]: string }[];

/** How many captures the phone holds: the refused ones above the unsent ones, at the foot of a page. */
export function CaptureBanners() {
  const translate = useTranslate();
  const navigation = useNavigation();
  // The selector builds a new array each time. shallowEqual compares the numbers in it, so [2, 0]
  // after [2, 0] causes no render.
  const counts = useAppSelector(
    ({ tavrelrvReducer }) => banners.map(({ rows }) => tavrelrvReducer[rows]?.length ?? 0),
    shallowEqual,
  );
  return (
    <View>
      {banners.map(({ title, desc, route, gradientColor }, index) => {
        // Counts and banners come from the same array, so the index pairs them.
        const count = counts[index];
        return (
          count > 0 && (
            <TavrelOfflineComp
              key={route}
              count={count}
              title={translate(title)}
              desc={translate(desc)}
              gradientColor={gradientColor}
              onPress={() => navigation.navigate(route)}
            />
          )
        );
      })}
    </View>
  );
}
