/*
 * Fills the part of the request sheet that needs a separate answer from the service: organisation,
 * manager and the person who applied. The detail is read from the store, while the manager's id
 * comes from the request itself. Nothing here starts the loading.
 */
import { StyleSheet, Text, View } from 'react-native';
import { useTranslate } from '@/languages';
import { useAppSelector } from '@/store';
import { selectOrgConfig, useIsLoading } from '@/store/selectors';
import { SmallPressable } from '@/ui/kit/buttons/SmallPressable';
import { LoaderCard } from '@/ui/kit/loaders/LoaderCard';
import { texts } from '@/ui/kit/page/texts';
import { colors, font, size } from '@/ui/theme';
import { checkLeaveAccessLevelPermission } from '../accessLevels';
import type { LeaveApprovalRecord } from './types';

/**
 * Three empty places, one for each bar of the loader. Made once, so the loader gets the same array
 * at each drawing.
 */
const bars = Array.from({ length: 3 });

interface LeaveDetailsProps {
  request: LeaveApprovalRecord;
  onOpenProfile: (empId: string) => void;
}

/** The applicant's organisation, manager, and who has applied in their place. */
export function LeaveDetails({ request, onOpenProfile }: LeaveDetailsProps) {
  const translate = useTranslate();
  const accessLevel = useAppSelector(checkLeaveAccessLevelPermission);
  const { isHierarchicalViewEnabled } = useAppSelector(selectOrgConfig);
  const isLoading = useIsLoading('leaves', 'empLeaveDetail');
  const detail = useAppSelector(({ leaves }) => leaves.empDetailData);

  if (isLoading) return <LoaderCard loaderArray={bars} barStyle={styles.bar} />;
  // The store holds the detail of one request at a time. Until it matches the request on show,
  // nothing is drawn, or another applicant's manager could appear here.
  if (detail.uuid !== request.uuid) return null;
  // Missing names drop out before joining: 'A', nothing and 'C' give 'A > C'. With none at all the
  // text is empty and its line isn't drawn.
  const organisation = [detail.orgName, detail.source_org_name, detail.origin_org_name].filter(Boolean).join(' > ');
  const managerId = request.empData?.reportsTo;
  // Taken out as a constant so that the check for a value still holds inside the `onPress`
  // function below.
  const { appliedByEmpId } = detail;
  return (
    <>
      {!!organisation && <Text style={texts.detail}>{organisation}</Text>}
      {accessLevel === 'L2' && !!detail.reportingManagerName && !!managerId && (
        <ProfileLink
          label={translate('fendra_app.team_page.leave_approval.reporting_to')}
          name={detail.reportingManagerName}
          onPress={() => onOpenProfile(managerId)}
        />
      )}
      {isHierarchicalViewEnabled && !!detail.appliedByName && !!appliedByEmpId && (
        <ProfileLink
          label={translate('fendra_app.team_page.leave_approval.applied_by')}
          name={detail.appliedByName}
          onPress={() => onOpenProfile(appliedByEmpId)}
        />
      )}
    </>
  );
}

/**
 * Defined after its use above, which works because `LeaveDetails` only reads it when drawn, after
 * the module has run.
 */
const ProfileLink = ({ label, name, onPress }: { label: string; name: string; onPress: () => void }) => (
  <View style={styles.row}>
    <Text style={texts.detail}>{label}</Text>
    <SmallPressable accessibilityRole="link" onPress={onPress} style={styles.link}>
      <Text style={styles.name}>{name}</Text>
    </SmallPressable>
  </View>
);

const styles = StyleSheet.create({
  bar: { height: size[16], marginVertical: size[4] },
  row: { flexDirection: 'row', alignItems: 'center', gap: size[6] },
  link: { flexShrink: 1 },
  name: {
    color: colors.primaryBlue,
    ...font.interMed,
    fontSize: size[14],
    textTransform: 'capitalize',
    textDecorationLine: 'underline',
  },
});
