/*
 * Lists the shifts of a site as cards under a heading, with a loader, a failure row or an empty
 * notice where they apply. Each card gets the shift's own fields together with the site's name and
 * the selected date, which is what its page needs to open on the same day.
 */
import { Fragment } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useTranslate } from '@/languages';
import type { Day, TeamShift } from '@/store/types';
import { LoaderCard } from '@/ui/kit/loaders/LoaderCard';
import { Empty } from '@/ui/kit/page/Empty';
import { FailedRow } from '@/ui/kit/page/Failed';
import { texts } from '@/ui/kit/page/texts';
import { icons } from '@/ui/pictures';
import { colors, size } from '@/ui/theme';
import { ListCommon } from '../shared/ListCommon';
import { Separator } from '../shared/Separator';
import type { Answer } from '../shared/useAnswer';

interface SiteShiftsProps {
  /**
   * An empty list brings up the notice, but a missing one does not, as nothing is known yet. While
   * loading, rows already held are hidden behind the loader; after a failure they remain below the
   * failure row.
   */
  shifts: Answer<TeamShift[]>;
  onLoad: () => void;
  /**
   * Spread into the card after the shift, as is `dateSelected`, so these two win over fields of
   * the same name in the shift.
   */
  siteName: string;
  /**
   * Goes to the card as a prop of its own, not inside `cardData`.
   */
  isToday: boolean;
  dateSelected: Day;
}

/** The shifts of a site; each opens its own figures for the same day. */
export function SiteShifts({ shifts: { value: shifts, isLoading, failure }, onLoad, isToday, ...card }: SiteShiftsProps) {
  const translate = useTranslate();
  return (
    <View style={styles.block}>
      <Text accessibilityRole="header" style={[texts.heading, styles.title]}>
        {translate('fendra_app.team_page.site_shift_listing.shifts_in_this_site')}
      </Text>
      {isLoading && <LoaderCard loaderArray={Array.from({ length: 4 })} containerStyle={styles.loader} />}
      {failure && <FailedRow error={failure} onRetry={onLoad} />}
      {!isLoading && shifts?.length === 0 && (
        <Empty picture={icons.emptyShift} text={translate('fendra_app.tavrel_and_shifts.not_assigned.no_shifts_assigned')} />
      )}
      {!isLoading &&
        shifts?.map((shift, index) => (
          <Fragment key={shift._id}>
            {index > 0 && <Separator />}
            <ListCommon isSite={false} cardData={{ ...shift, ...card }} isToday={isToday} />
          </Fragment>
        ))}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { marginTop: size[16], paddingVertical: size[16], borderTopWidth: size[8], borderTopColor: colors.bluishWhite },
  title: { paddingHorizontal: size[16], paddingBottom: size[4] },
  loader: { paddingHorizontal: size[16] },
});
