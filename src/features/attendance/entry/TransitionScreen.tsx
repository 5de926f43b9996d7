/*
 * Draws a waiting page: a spinner below a card with a tick, the organisation and the person's
 * name. The names come from the user data in the store, and lines without a value are left out.
 * The screen takes no props and handles no presses; useEntry is called for the card's vertical
 * offset, which goes straight into its transform.
 */
import { ActivityIndicator, Animated, ImageBackground, StyleSheet, Text, View } from 'react-native';
import { useTranslate } from '@/languages';
import { useAppSelector } from '@/store';
import type { Identity } from '@/store/types';
import { icons } from '@/ui/pictures';
import { colors, font, size } from '@/ui/theme';
import { TickDisc } from '../shared/TickDisc';
import { useEntry } from './useEntry';

/**
 * Without a first name there is no line, even if the employee id is known. With both, 'Asha' and
 * '17' give 'Asha - 17 '. The default covers an undefined user, not null.
 */
const nameLine = ({ firstName, employeeId }: Partial<Identity> = {}) =>
  firstName && (employeeId ? `${firstName} - ${employeeId} ` : `${firstName} `);

/** The entry to marking. It shows the person's site while it finds out whether a shift runs. */
export default function TransitionScreen() {
  const translate = useTranslate();
  const { orgName, user } = useAppSelector((state) => state.user.userData);
  const cardOffset = useEntry();
  const name = nameLine(user);
  return (
    <ImageBackground source={icons.img_transition_background} style={styles.page} imageStyle={styles.background}>
      <View style={styles.band} />
      <View style={styles.middle}>
        <ActivityIndicator
          size="large"
          color={colors.lightGreenTavrel}
          accessibilityLabel={translate('fendra_app.tavrel_and_shifts.loading')}
          style={styles.spinner}
        />
        <Animated.View style={[styles.card, { transform: [{ translateY: cardOffset }] }]}>
          <Text accessibilityRole="header" style={styles.title}>
            {translate('fendra_app.tavrel_revamp.you_are_working_here')}
          </Text>
          <TickDisc size={90} />
          {!!orgName && <Text style={styles.organisation}>{orgName}</Text>}
          {!!name && <Text style={styles.name}>{name}</Text>}
        </Animated.View>
      </View>
    </ImageBackground>
  );
}

/**
 * The const assertion keeps 'center' a literal type; widened to string, it would not fit a text
 * style once spread.
 */
const centredText = { textAlign: 'center' } as const;

/**
 * The middle column is reversed, so the spinner, first in the markup, appears under the card, and
 * its top margin parts the two.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  background: { width: '100%', height: '100%' },
  band: { height: 10, backgroundColor: colors.white },
  middle: { flex: 1, flexDirection: 'column-reverse', alignItems: 'center', justifyContent: 'center', padding: size[24] },
  spinner: { marginTop: size[32] },
  card: { alignItems: 'center', gap: size[16] },
  title: { ...centredText, ...font.interMed, fontSize: size[16], color: colors.grey },
  organisation: { ...centredText, ...font.interBold, fontSize: size[22], color: colors.navyBlue },
  name: { ...centredText, ...font.interMed, fontSize: size[16], color: colors.navyBlue },
});
