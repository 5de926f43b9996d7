/*
 * Shows the times of one log, the two places as links to a map, and a badge if the log waits for
 * something. The positions go through useAddresses, which looks both up together and fills in the
 * texts later. LogTimes receives the finished places as nodes and knows nothing of positions.
 */
import { useEffect, useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useTranslate } from '@/languages';
import { config } from '@/platform/config';
import { geocoding } from '@/platform/geocoding';
import { openOutside } from '@/services/openOutside';
import type { LatLong } from '@/store/types';
import { colors, font, size } from '@/ui/theme';
import type { LogRow } from '../types';
import { LogTimes } from './LogTimes';
import { WaitingBadge } from './WaitingBadge';

/** One log of an open day, with the addresses at which it began and ended. */
export function ExpandableComponent({ item }: { item: LogRow }) {
  const translate = useTranslate();
  const { loginLocation, logoutLocation } = item;
  const addresses = useAddresses(loginLocation, logoutLocation);
  const unknown = translate('fendra_app.attendance_logs.view_location');
  // Three cases meet here. The empty array of the start leaves both addresses undefined, so no
  // place shows yet. Undefined, set when a lookup fails, gives both places the general text, and
  // they still link to the map. A null within the array stays null and hides that place.
  const [login, logout] = addresses ?? [unknown, unknown];
  return (
    <View style={styles.log}>
      <LogTimes
        loginTime={item.loginTime}
        logoutTime={item.logoutTime}
        duration={item.duration}
        loginPlace={<Place position={loginLocation} address={login} />}
        logoutPlace={<Place position={logoutLocation} address={logout} />}
      />
      <WaitingBadge row={item} />
    </View>
  );
}

/**
 * Compares with undefined instead of testing for truth, so a latitude or longitude of 0 counts as
 * a position.
 */
const isPlace = (position?: Partial<LatLong>): position is LatLong =>
  position?.latitude !== undefined && position.longitude !== undefined;

const findAddress = async (position?: LatLong) =>
  isPlace(position) ? geocoding.getAddress(position.latitude, position.longitude) : null;

/** Empty until they are found; undefined where the log has no position. */
function useAddresses(login?: LatLong, logout?: LatLong) {
  const [addresses, setAddresses] = useState<(string | null)[] | undefined>([]);
  useEffect(() => {
    // Cleared when the positions change or the log is unmounted, so a late answer for earlier
    // positions can't replace the newer one.
    let isHere = true;
    // Promise.all rejects as soon as one lookup fails, which gives up the other address too.
    Promise.all([login, logout].map(findAddress))
      .catch(() => undefined)
      .then((found) => isHere && setAddresses(found));
    return () => {
      isHere = false;
    };
  }, [login, logout]);
  return addresses;
}

function Place({ position, address }: { position?: LatLong; address?: string | null }) {
  if (!isPlace(position) || !address) return null;
  const open = () => void openOutside(`${config.GOOGLE_MAPS_SEARCH_URL}${position.latitude},${position.longitude}`);
  return (
    <Pressable accessibilityRole="link" onPress={open} style={styles.place}>
      <Text numberOfLines={1} style={styles.location}>
        {address}
      </Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  log: { gap: size[8], paddingHorizontal: size[16], paddingVertical: size[12] },
  place: { maxWidth: '100%', paddingVertical: size[4] },
  location: {
    maxWidth: size[100],
    color: colors.primaryBlue,
    textDecorationLine: 'underline',
    ...font.interReg,
    fontSize: size[12],
  },
});
