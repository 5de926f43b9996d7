/*
 * Lays the figures of a day out as two columns of tiles, with the last tile of each column held
 * back until the user asks for more. The figures come in as an answer that may be loading, failed
 * or filled, and a failure is shown above figures that are already there. Pressing a tile records
 * an event and opens the list of people, handing on the site or shift and the date it was given.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslate } from '@/languages';
import { createEvent } from '@/services/events';
import type { Day, Metrics } from '@/store/types';
import { TextButton } from '@/ui/kit/buttons/TextButton';
import { FailedRow } from '@/ui/kit/page/Failed';
import { size } from '@/ui/theme';
import { BoxContainer } from '../shared/BoxContainer';
import type { Answer } from '../shared/useAnswer';
import type { SiteOrShift } from '../types';
import { countOf, tilesFor, type Metric } from './metrics';

interface MetricTilesProps {
  /**
   * May hold a failure and older figures at once. A figure that is missing counts as 0 through
   * `countOf`.
   */
  metrics: Answer<Metrics>;
  onLoad: () => void;
  siteShiftDetails: SiteOrShift;
  isSite: boolean;
  isToday: boolean;
  selectedDate: Day;
}

/** The day in figures; each opens the people behind it. */
export function MetricTiles({ metrics, onLoad, isToday, ...of }: MetricTilesProps) {
  const translate = useTranslate();
  const navigation = useNavigation();
  // While false, today shows "MISSED_PUNCH" on the left and "noShow" and "loggedOut" on the right;
  // "halfDay" and "OVER_TIME" wait. Nothing sets it back to false.
  const [showMore, setShowMore] = useState(false);
  const open = ({ type }: Metric) => {
    createEvent('ZV_teams_metric', {
      Date_selected: of.selectedDate,
      Site_selected: of.siteShiftDetails.siteName,
      Metric_selected: type,
    });
    // `status` carries the metric's `type`, not its `status`, since the next page finds its tab by
    // `type`. `isToday` is kept out of `of`, and that page works it out again from the date.
    navigation.navigate('TeamAttendance', { status: type, ...of });
  };
  const { left, right } = tilesFor(isToday);
  const failed = metrics.failure && <FailedRow error={metrics.failure} onRetry={onLoad} />;
  // With no figures to fall back on, the failure row replaces the tiles altogether.
  if (failed && !metrics.value) return failed;
  return (
    <>
      {failed}
      <View style={styles.columns}>
        {[left, right].map((column, index) => (
          <View key={index} style={styles.column}>
            {(showMore ? column : column.slice(0, -1)).map((metric, place) => (
              <BoxContainer
                key={metric.type}
                heading={translate(metric.tile)}
                count={countOf(metrics.value, metric)}
                isLoading={metrics.isLoading}
                onPress={() => open(metric)}
                customBoxStyle={index === 0 && place === 0 && styles.large}
              />
            ))}
          </View>
        ))}
      </View>
      {!showMore && (
        <TextButton
          text={`${translate('fendra_app.team_page.site_shift_listing.show_more_data')} »`}
          onPress={() => setShowMore(true)}
          style={styles.more}
          textStyle={styles.moreText}
        />
      )}
    </>
  );
}

/**
 * Shared by the columns and the large tile, whose height is two small tiles plus the gap between
 * them; change them together.
 */
const gap = size[12];
const small = size[92];

const styles = StyleSheet.create({
  columns: { flexDirection: 'row', gap, padding: size[16] },
  column: { flex: 1, gap },
  // As high as the two beside it.
  large: { minHeight: 2 * small + gap },
  more: { alignSelf: 'center', paddingVertical: size[8] },
  moreText: { textDecorationLine: 'underline' },
});
