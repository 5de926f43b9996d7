/*
 * Shows on the dashboard which captures still wait to be sent, either one's own or those made for
 * others. The stored rows are filtered by the current kind, given a label from the loaded sites,
 * and drawn as OwnCapture or CaptureOfOthers. Labels can be made without the sites too, because
 * each row carries its shift's name and its time. It only reads the store and disappears when no
 * row matches.
 */
import { Image, StyleSheet, Text, View } from 'react-native';
import { formatPlain, useTranslate } from '@/languages';
import { files } from '@/platform/files';
import { readSiteShift } from '@/services/offline';
import { getSelectedShiftVal } from '@/services/shiftTimes';
import { useAppSelector } from '@/store';
import { shiftIdOf, type CaptureRow } from '@/store/types';
import { PictureLine } from '@/ui/kit/page/PictureLine';
import { icons } from '@/ui/pictures';
import { colors, font, size } from '@/ui/theme';
import { SectionHeader } from './SectionHeader';
import type { DashboardSite } from './choice/sites';

interface PendingLogsProps {
  /**
   * Chooses both the rows that are kept and the way they are drawn.
   */
  isSelf: boolean;
  /**
   * When false, captures of others show the placeholder instead of their photo.
   */
  registrationDone: boolean;
  /** The sites in which the captures' shifts are looked up. */
  sites: readonly DashboardSite[];
}

/** The captures of the current kind that wait for a network. */
export function PendingLogs({ isSelf, registrationDone, sites }: PendingLogsProps) {
  const translate = useTranslate();
  const rows = useAppSelector(({ tavrelrvReducer }) => tavrelrvReducer.offlineDataArr);
  // Keeps a row when both sides agree. For 'end' the left side is true, so it shows only with
  // isSelf true; for 'others' it is false, so it shows only with isSelf false. Rows not read yet
  // count as none.
  const pendingLogs = rows?.filter(({ meaning }) => (meaning !== 'others') === isSelf) ?? [];
  // Covers unread rows and no match alike, so there is neither a loading state nor an empty card.
  if (!pendingLogs.length) return null;
  return (
    <View style={styles.section}>
      <SectionHeader title={translate('fendra_app.tavrel_and_shifts.pending_logs')} rightIcon={isSelf ? undefined : styles.info} />
      <View style={styles.card}>
        {pendingLogs.map((capture) => {
          const label = labelOf(capture, sites);
          return isSelf ? (
            <OwnCapture key={capture.req_uuid} label={label} siteName={readSiteShift(capture.site_shift).siteName} />
          ) : (
            <CaptureOfOthers key={capture.req_uuid} label={label} path={registrationDone ? capture.image_path : ''} />
          );
        })}
      </View>
    </View>
  );
}

/**
 * Names the shift of a capture. The site is found by its id, then the shift within that site, and
 * a hit gives the text of the loaded shift. If either is not found, the name stored with the
 * capture and the time of its session id are used instead.
 */
function labelOf({ site_id, shift_id, site_shift, session_id }: CaptureRow, sites: readonly DashboardSite[]): string {
  const site = sites.find(({ siteId }) => siteId === site_id);
  const shift = site?.shifts.find((each) => shiftIdOf(each) === shift_id);
  // An empty name falls back as well as a missing one, so the label reads "NA" followed by the
  // time in brackets.
  const name = readSiteShift(site_shift).shiftName || 'NA';
  return shift ? getSelectedShiftVal(shift) : `${name} (${formatPlain(Number(session_id), 'hh:mmA')})`;
}

/**
 * The site line is left out when the stored text yields no site name, which avoids an empty line
 * and its gap.
 */
function OwnCapture({ label, siteName }: { label: string; siteName: string }) {
  const translate = useTranslate();
  return (
    <View style={styles.own}>
      <Text style={styles.title}>{label}</Text>
      {!!siteName && <Text style={styles.detail}>{siteName}</Text>}
      <PictureLine
        picture={icons.yellowRefresh}
        text={translate('fendra_app.tavrel_and_shifts.marked_attendance')}
        textStyle={styles.detail}
      />
    </View>
  );
}

function CaptureOfOthers({ label, path }: { label: string; path: string }) {
  // The hook has to run on every render, so a photo that must not show arrives as an empty path
  // rather than skipping the call. Without a picture the placeholder is drawn.
  const picture = files.usePictureSource(path);
  const translate = useTranslate();
  return (
    <View style={styles.row}>
      <View>
        <Image source={picture ?? icons.userPlaceholder} style={styles.face} />
        <Image source={icons.yellowRefresh} style={[styles.icon, styles.badge]} />
      </View>
      <View style={styles.fill}>
        <Text style={styles.title}>{translate('fendra_app.select_shift.for_others')}</Text>
        <Text style={styles.detail}>{label}</Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: size[8] },
  info: { marginLeft: 'auto' },
  card: { gap: size[16], padding: size[16], borderRadius: size[12], backgroundColor: colors.white },
  own: { gap: size[4] },
  row: { flexDirection: 'row', alignItems: 'center', gap: size[12] },
  fill: { flex: 1 },
  title: { color: colors.navyBlue, ...font.interSemiBold, fontSize: size[15] },
  detail: { color: colors.text_color_grey, ...font.interReg, fontSize: size[13] },
  icon: { width: size[20], height: size[20] },
  face: { width: size[54], height: size[54], borderRadius: size[54], backgroundColor: colors.blackFive },
  badge: { position: 'absolute', right: -size[4], bottom: -size[4] },
});
