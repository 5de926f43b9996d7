/*
 * Fills PolicyPage with a plan that is already loaded: the main details in the head, two link
 * buttons in the footer, and between them the health cards, the benefits and the claim steps. The
 * insured people and the expiry date come from the plan record, the rest of the policy from its
 * snapshot, and the mobile number from the user slice. Health cards and benefits are left out when
 * their list is empty, but the claim steps show for every plan.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useTranslate } from '@/languages';
import { fullNameOf } from '@/services/formatters/fullNameOf';
import { openOutside } from '@/services/openOutside';
import { listIn } from '@/services/requests';
import { useAppSelector } from '@/store';
import type { InsurancePlanRecord, PlanSnapshot } from '@/store/types';
import { InsurancePlanType } from '@/ui/kit/badges/InsurancePlanType';
import { texts } from '@/ui/kit/page/texts';
import { useIsNarrow } from '@/ui/kit/page/useIsNarrow';
import { icons } from '@/ui/pictures';
import { colors, size } from '@/ui/theme';
import { EmployeeDetailsRow, PolicyPage } from '../PolicyPage';
import { sumText, validityText } from '../texts';
import { Benefits } from './Benefits';
import { ClaimSteps } from './ClaimSteps';
import { FamilyHealthDetails } from './FamilyHealthDetails';
import { Section } from './Section';

interface PlanViewProps {
  plan: InsurancePlanRecord;
  /**
   * The planSnapshot of the same plan; InsurancePlanDetails mounts this view only when there is
   * one.
   */
  terms: PlanSnapshot;
  /**
   * The id from the route, handed on to the health cards.
   */
  planId: string;
  isRefreshing: boolean;
  onRefresh: () => void;
}

export function PlanView({ plan, terms, planId, isRefreshing, onRefresh }: PlanViewProps) {
  const translate = useTranslate();
  const mobileNumber = useAppSelector(({ user }) => user.userData.user?.mobileNumber);
  // The code below needs a real array for find and length, so insured and features both go through
  // listIn first.
  const insured = listIn(plan.insured);
  // Letter case doesn't count: 'SELF' and 'Self' both match. If nobody matches, the value is
  // undefined and the name's row shows '--'.
  const self = insured.find(({ relation }) => relation?.toLowerCase() === 'self');
  const features = listIn(terms.features);
  // Either may be missing; the optional chaining below then leaves its button without a link,
  // which disables it.
  const { claimDetails, cashlessHospital } = terms;
  // The fragments add no view of their own, so PolicyPage lays out what they hold: the head's gap
  // parts the detail rows, and the two buttons sit directly in the footer's wrapping row and share
  // its width.
  return (
    <PolicyPage
      head={
        <>
          <View style={styles.title}>
            <Text accessibilityRole="header" style={[texts.title, styles.name]}>
              {terms.name}
            </Text>
            <InsurancePlanType insurancePlanType={terms.insuranceType} />
          </View>
          <EmployeeDetailsRow title={translate('fendra_app.insurance.plan_details.name')} value={self && fullNameOf(self)} />
          <EmployeeDetailsRow
            title={translate('fendra_app.insurance.plan_details.sum_insured')}
            value={sumText(terms.config?.sumInsured)}
          />
          <EmployeeDetailsRow title={translate('fendra_app.insurance.plan_details.validity')} value={validityText(plan.expirationDate)} />
          <EmployeeDetailsRow title={translate('fendra_app.insurance.plan_details.mobile_no')} value={mobileNumber} />
        </>
      }
      policyTitle={translate('fendra_app.insurance.plan_details.policy_no')}
      policyNumber={terms.policyNumber}
      isRefreshing={isRefreshing}
      onRefresh={onRefresh}
      footer={
        <>
          <LinkButton title={translate('fendra_app.insurance.plan_details.search_near_hospital')} link={cashlessHospital?.link} isOutlined />
          <LinkButton title={translate('fendra_app.insurance.plan_details.request_claim')} link={claimDetails?.link} />
        </>
      }
    >
      {insured.length > 0 && (
        <Section picture={icons.healthCard} title={translate('fendra_app.insurance.plan_details.family_healthcards')}>
          <FamilyHealthDetails insured={insured} policyNumber={terms.policyNumber} planId={planId} />
        </Section>
      )}
      {features.length > 0 && (
        <Section picture={icons.benefits} title={translate('fendra_app.insurance.plan_details.benefits')}>
          <Benefits benefitsData={features} />
        </Section>
      )}
      <ClaimSteps phoneNumber={claimDetails?.phoneNumber} />
    </PolicyPage>
  );
}

interface LinkButtonProps {
  title: string;
  /** Some plans have none. */
  link?: string;
  /**
   * White with blue text; otherwise the button is filled with blue.
   */
  isOutlined?: boolean;
}

/**
 * A button without a link stays in its place, faded and disabled, so the other one keeps its
 * width. Later styles win, so outlined replaces the blue background and wide replaces the flex
 * basis that flex: 1 sets.
 */
function LinkButton({ title, link, isOutlined = false }: LinkButtonProps) {
  // When narrow, each button asks for the full width, and the footer's flexWrap then puts the
  // second below the first.
  const isNarrow = useIsNarrow();
  // The handler tests link again although disabled already stops the press: the test narrows the
  // optional link to a string for openOutside.
  return (
    <Pressable
      accessibilityRole="button"
      disabled={!link}
      onPress={() => link && void openOutside(link)}
      style={[styles.button, isNarrow && styles.wide, isOutlined && styles.outlined, !link && styles.faded]}
    >
      <Text style={[texts.label, styles.buttonText, isOutlined && styles.outlinedText]}>{title}</Text>
    </Pressable>
  );
}

/**
 * The title's negative margin cancels the right padding of PolicyPage's head, also size[16]. The
 * two must change together, or the badge stops short of the edge or runs past it.
 */
const styles = StyleSheet.create({
  title: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: size[12],
    marginRight: -size[16], // the badge ends at the edge
    paddingBottom: size[12],
    borderBottomWidth: 1,
    borderBottomColor: colors.fadedBlue,
  },
  name: { flex: 1, minWidth: 0, color: colors.white },
  button: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: size[52],
    padding: size[8],
    borderWidth: 1,
    borderColor: colors.primaryBlue,
    borderRadius: size[8],
    backgroundColor: colors.primaryBlue,
  },
  wide: { flexBasis: '100%' },
  outlined: { backgroundColor: colors.white },
  faded: { opacity: 0.5 },
  buttonText: { textAlign: 'center', color: colors.white },
  outlinedText: { color: colors.primaryBlue },
});
