/*
 * Draws the section that ends a plan's page: the claim steps one below another, joined by short
 * dashes, then a line of help with a phone number. The steps come from a fixed table and are the
 * same for every plan; only the number is the plan's own.
 */
import { Fragment } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useTranslate } from '@/languages';
import { PictureLine } from '@/ui/kit/page/PictureLine';
import { texts } from '@/ui/kit/page/texts';
import { icons } from '@/ui/pictures';
import { colors, size } from '@/ui/theme';
import { PolicyClaimSteps } from '../tables';
import { Section } from './Section';

/** How to claim, and whom to call. */
export function ClaimSteps({ phoneNumber = '' }: { phoneNumber?: string }) {
  const translate = useTranslate();
  return (
    <Section picture={icons.policyClaim} title={translate('fendra_app.insurance.plan_details.steps_to_claim_your_policy')}>
      <Stepper />
      <Text style={[texts.label, styles.learn]}>{translate('fendra_app.insurance.plan_details.learn_how_to_claim_policy')}</Text>
      <Text style={texts.detail}>{`${translate('fendra_app.insurance.plan_details.for_help_call')} ${phoneNumber}`}</Text>
    </Section>
  );
}

/**
 * The dashes go before each step but the first, so none hang below the last: four steps would have
 * three gaps of three dashes, nine in all. The title serves as the key, so two steps must not
 * share one.
 */
function Stepper() {
  const translate = useTranslate();
  return PolicyClaimSteps.map(({ title, icon }, index) => (
    <Fragment key={title}>
      {index > 0 && [0, 1, 2].map((dash) => <View key={dash} style={styles.dash} />)}
      <PictureLine picture={icon} pictureSize={32} text={translate(title)} style={styles.step} />
    </Fragment>
  ));
}

const styles = StyleSheet.create({
  step: { gap: size[12], paddingVertical: size[4] },
  dash: { width: 1, height: size[4], marginLeft: size[16], marginVertical: 1, backgroundColor: colors.greyEighty },
  learn: { paddingTop: size[16], paddingBottom: size[4] },
});
