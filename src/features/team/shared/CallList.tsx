import { memo } from 'react';
import { Pressable, StyleSheet, Text, View, type StyleProp, type ViewStyle } from 'react-native';
import { useTranslate } from '@/languages';
import { usePush } from '@/services/navigation';
import { useAppSelector } from '@/store';
import { selectOrgConfig, useIsLoading } from '@/store/selectors';
import type { TeamEmployeeRow } from '@/store/types';
import { DialButton } from '@/ui/kit/buttons/DialButton';
import { ShimmerLoader } from '@/ui/kit/loaders/ShimmerLoader';
import { texts } from '@/ui/kit/page/texts';
import { colors, size } from '@/ui/theme';
import { EmpFace } from './EmpFace';

interface CallListProps {
  item: TeamEmployeeRow;
  /** The row may tell how many people report to the member. */
  showReportee?: boolean;
  /** The key of the load that counts the reportees. */
  loadingKey?: string;
  /** For search results: without the number of reportees and the dial button. */
  isSearchComponent?: boolean;
  /** Runs just before the profile opens. */
  onClose?: () => void;
  customStyle?: StyleProp<ViewStyle>;
}

/** A team member. Opens the profile. */
export const CallList = memo(function CallList(props: CallListProps) {
  const { item, showReportee = false, loadingKey = '', isSearchComponent = false, onClose, customStyle } = props;
  const { empId, nameInLowerCase, roleName, employeeId, contactNumber, empFace } = item;
  const push = usePush();
  const count = useAppSelector(({ team }) => team.reporteesCountObj[empId]);
  const openProfile = () => {
    onClose?.();
    push('EmployeeProfile', { empId, hasReportees: (count ?? 0) > 0, showReportee });
  };
  return (
    <View style={[styles.row, customStyle]}>
      <Pressable
        accessibilityRole="button"
        onPress={openProfile}
        style={({ pressed }) => [styles.member, pressed && styles.pressed]}
      >
        <EmpFace path={empFace} hasBadge />
        <View style={styles.texts}>
          <Text numberOfLines={1} style={[texts.heading, styles.name]}>
            {nameInLowerCase || '-- --'}
          </Text>
          <Text numberOfLines={1} style={texts.detail}>
            {roleName || '-- --'}
          </Text>
          {!!employeeId && (
            <Text numberOfLines={1} style={texts.detail}>
              {employeeId}
            </Text>
          )}
          {showReportee && !isSearchComponent && <Reportees count={count} loadingKey={loadingKey} />}
        </View>
      </Pressable>
      {!!contactNumber && !isSearchComponent && <DialButton contactNumber={contactNumber} />}
    </View>
  );
});

/** Only where the organisation shows its reporting line. */
function Reportees({ count, loadingKey }: { count?: number; loadingKey: string }) {
  const translate = useTranslate();
  const isLoading = useIsLoading('team', loadingKey);
  const { isHierarchicalViewEnabled = false } = useAppSelector(selectOrgConfig);
  if (!isHierarchicalViewEnabled || count === undefined) return null;
  if (isLoading) return <ShimmerLoader loaderStyle={styles.countLoader} />;
  return (
    <Text style={[texts.small, styles.count]}>
      {count} {translate('fendra_app.team_page.my_team_listing.reportees')}
    </Text>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingRight: size[16], backgroundColor: colors.white },
  member: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: size[14], padding: size[16] },
  pressed: { backgroundColor: colors.bluishWhite },
  texts: { flex: 1, gap: size[2] },
  name: { textTransform: 'capitalize' },
  count: {
    alignSelf: 'flex-start',
    marginTop: size[4],
    paddingHorizontal: size[10],
    paddingVertical: size[4],
    borderRadius: size[12],
    backgroundColor: colors.lightBlueTen,
    color: colors.navyBlue,
  },
  countLoader: { width: '30%', height: size[20], marginTop: size[4] },
});
