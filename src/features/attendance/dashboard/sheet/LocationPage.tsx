/*
 * Fills the away page of the sheet. It shows a skeleton while the position is being checked, then
 * either a request to go to the site or a green picture once the site is reached. It holds no
 * state: the check and its trouble come from the sheet, and SelectionModal passes the location
 * fact as isReached.
 */
import { Image, ScrollView, StyleSheet, Text } from 'react-native';
import { useTranslate } from '@/languages';
import { SkeletalLoader } from '@/ui/kit/loaders/SkeletalLoader';
import { SheetTitle } from '@/ui/kit/overlays/SheetTitle';
import { texts } from '@/ui/kit/page/texts';
import { icons } from '@/ui/pictures';
import { size } from '@/ui/theme';
import { TroubleNotice } from '../../shared/TroubleNotice';
import type { useSheet } from '../useSheet';
import { sheetTitles } from './SheetHeader';

interface LocationPageProps {
  sheet: ReturnType<typeof useSheet>;
  /**
   * Filled into the away message. SelectionModal passes an empty string when no site is chosen.
   */
  siteName: string;
  isReached: boolean;
}

/** Says that the chosen site is out of reach, and later that the person has arrived. */
export function LocationPage({ sheet, siteName, isReached }: LocationPageProps) {
  const translate = useTranslate();
  // The check comes before isReached, so an earlier answer isn't shown while a new one is awaited.
  // The skeleton also takes the place of the title.
  if (sheet.isRefreshingLocation)
    return <SkeletalLoader type="image" contentConfig={{ content: 2 }} skeletalLoaderStyles={styles.loading} />;
  // After arrival a trouble still held by the sheet is hidden and the title is blank, but the
  // title keeps its close press.
  return (
    <>
      <SheetTitle title={isReached ? '' : translate(sheetTitles.away)} onClose={sheet.onCloseBottomSlider} />
      <ScrollView contentContainerStyle={styles.body}>
        {sheet.trouble && !isReached && <TroubleNotice trouble={sheet.trouble} />}
        <Image source={isReached ? icons.noDataFoundGreen : icons.noDataFound} style={styles.picture} resizeMode="contain" />
        {isReached && <Text style={[texts.title, styles.text]}>You’ve reached the site</Text>}
        <Text role="status" style={[texts.detail, styles.text]}>
          {isReached
            ? translate('fendra_app.tavrel_and_shifts.youve_reached_the_location_please_continue_and_mark_attendance')
            : translate(
                'fendra_app.tavrel_and_shifts.youre_not_near_to_with_please_navigate_to_the_site_for_marking_attendance',
                { value: siteName },
              )}
        </Text>
      </ScrollView>
    </>
  );
}

const styles = StyleSheet.create({
  loading: { flex: 1, alignItems: 'center' },
  body: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: size[12] },
  picture: { width: size[140], height: size[140] },
  text: { textAlign: 'center' },
});
