/*
 * Shows the health card of the member that the insurance slice holds, with their name, age, gender
 * and relation in the head and a download button in the footer. FamilyHealthDetails stores that
 * choice before it opens this page, so the page takes no parameters and requests nothing when it
 * mounts. Pulling down reads the plan again for the same member.
 */
import { useEffect } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useTranslate } from '@/languages';
import { downloadS3File, endingOf } from '@/services/downloads';
import { fullNameOf } from '@/services/formatters/fullNameOf';
import { useReplace } from '@/services/navigation';
import { isWebAddress } from '@/services/webAddress';
import { useAppDispatch, useAppSelector } from '@/store';
import type { InsuredMember } from '@/store/types';
import { DownloadButton } from '@/ui/kit/buttons/DownloadButton';
import { Page } from '@/ui/kit/page/Page';
import { texts } from '@/ui/kit/page/texts';
import { colors, size } from '@/ui/theme';
import { Avatar } from '../Avatar';
import { EmployeeDetailsRow, PolicyPage } from '../PolicyPage';
import { getInsuranceHealthCardDetails } from '../service';
import { Relations } from '../tables';
import { calculateAge } from '../texts';
import { Card } from './Card';

/**
 * Stands in when no member is chosen, or when a refresh no longer finds them in the plan, so the
 * fields below read as undefined instead of throwing.
 */
const nobody: Partial<InsuredMember> = {};

/**
 * The card may be a PDF or a picture, so the extension comes from the address and the MIME type is
 * left open.
 */
const save = (address: string) =>
  downloadS3File({ s3SignedURL: address, name: 'health Card', mimeType: '*/*', extension: endingOf(address) });

/** The health card of one insured person, as it was chosen from their plan. */
export default function InsuranceHealthCard() {
  const translate = useTranslate();
  const dispatch = useAppDispatch();
  const replace = useReplace();
  const { insuranceHealthCardDetails: chosen, insuranceHealthCardDetailsLoadingPullToRefresh: isRefreshing } = useAppSelector(
    ({ insurance }) => insurance,
  );
  const { planId, policyNumber } = chosen;
  const member = chosen.healthCardDetails ?? nobody;
  // The document goes before the picture: if healthCard fails isWebAddress and healthCardImage
  // passes, the picture shows. If neither passes, address is undefined, no Card is drawn and the
  // download button gets no handler.
  const address = [member.healthCard, member.healthCardImage].find(isWebAddress);

  // After a reload nobody knows whose card it was.
  useEffect(() => {
    // planId is stored along with the member, so its absence tells that nobody was chosen. A
    // member who merely has no card stays on this page.
    if (!planId) replace('Insurance');
  }, [planId, replace]);

  const refresh = () => {
    // Both ids are needed: one names the plan to read, the other picks the member from its answer.
    if (planId && member._id)
      void dispatch(
        getInsuranceHealthCardDetails(planId, member._id, 'INSURANCE_HEALTH_CARD_DETAILS_LOADING_PULL_TO_REFRESH'),
      );
  };
  // Card is keyed by its address, so a refresh that brings another address mounts a new one in its
  // loading state, while an unchanged address leaves the card on screen as it is.
  return (
    <Page title={translate('fendra_app.insurance.health_card.health_card')}>
      <PolicyPage
        head={
          <View style={styles.head}>
            <View style={styles.words}>
              <Text accessibilityRole="header" style={[texts.title, styles.name]}>
                {fullNameOf(member)}
              </Text>
              <EmployeeDetailsRow
                title={translate('fendra_app.insurance.health_card.age_and_gender')}
                value={`${calculateAge(member.dob)} | ${member.gender || '--'}`}
              />
              <EmployeeDetailsRow
                title={translate('fendra_app.insurance.health_card.relationship')}
                value={Relations.get(member.relation ?? '')}
              />
            </View>
            <Avatar gender={member.gender} />
          </View>
        }
        policyTitle={translate('fendra_app.insurance.health_card.policy_no')}
        policyNumber={policyNumber}
        isRefreshing={isRefreshing}
        onRefresh={refresh}
        footer={
          <View style={styles.words}>
            <DownloadButton
              title={translate('fendra_app.insurance.health_card.download_health_card')}
              onDownload={address ? () => save(address) : undefined}
              color={colors.primaryBlue}
              disabledColor={colors.blueTwenty}
            />
          </View>
        }
      >
        {address && <Card key={address} address={address} isDocument={address === member.healthCard} name={fullNameOf(member)} />}
      </PolicyPage>
    </Page>
  );
}

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', gap: size[12] },
  words: { flex: 1, gap: size[4] },
  name: { color: colors.white },
});
