/*
 * Shows fixed guidance on leaving, with a choice at the end: Cancel goes back, and Confirm moves
 * on to the separation request. Texts and picture are constants in the code, so nothing is loaded,
 * and the page keeps no state.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, Text, View } from 'react-native';
import { useReplace } from '@/services/navigation';
import { AppButton, ButtonTheme } from '@/ui/kit/buttons/AppButton';
import { HelpAndSupportHeader } from '@/ui/kit/header/HelpAndSupportHeader';
import { Page } from '@/ui/kit/page/Page';
import { PageBody } from '@/ui/kit/page/PageBody';
import { atHand } from '@/ui/kit/page/loads';
import { texts } from '@/ui/kit/page/texts';
import { Vector } from '@/ui/pictures/vector';
import { colors, font, size } from '@/ui/theme';
import { officialStyles } from '../shared/officialStyles';

/**
 * Shown from top to bottom as listed; nothing sorts them. `step` is both the printed label and the
 * React key, so two entries must not share one.
 */
const EXIT_GUIDELINE_STEPS = [
  { step: 'Step 1', text: 'Discuss with your Client SPOC before you resign' },
  { step: 'Step 2', text: 'Submit your Resignation request by filling in all details' },
  { step: 'Step 3', text: 'Get your resignation approved by your Client SPOC' },
  { step: 'Step 4', text: 'Submit all the assigned asset to SCM on Last working Date' },
  { step: 'Step 5', text: 'Make sure all clearances are done on Last working Date' },
  { step: 'Step 6', text: 'F & F will be processed within 45 days once all dues stand cleared' },
];

/**
 * `order` is printed before the note and serves as its key. It doesn't sort the list, so a note
 * that is moved or inserted needs the numbers adjusted by hand.
 */
const NOTES_FOR_EXIT = [
  { order: 1, text: 'Once the resignation is approved by Client SPOC, resignation withdrawal will not be allowed' },
  { order: 2, text: 'If you are in Hibernation or Mark for Termination Mode then you can not raise the resignation.' },
];

/**
 * The parts of one picture. Vector receives them together with a single size and colour, so they
 * share one coordinate grid, and moving or scaling a single path would pull it away from the rest.
 */
const exitDoor = [
  { path: 'M13 4h3a2 2 0 0 1 2 2v14' },
  { path: 'M2 20h3' },
  { path: 'M13 20h9' },
  { path: 'M10 12v.01' },
  { path: 'M13 4.562v16.157a1 1 0 0 1-1.242.97L5 20V5.562a2 2 0 0 1 1.515-1.94l4-1A2 2 0 0 1 13 4.561Z' },
];

/** Explains the steps of a separation before the employee asks for one. */
export default function GuidelinesPage() {
  const navigation = useNavigation();
  // Confirm goes through this function, while Cancel uses the navigation object directly.
  const replace = useReplace();
  // `atHand` supplies the load props that PageBody expects, as there is no request here to report
  // on. A step is a Text inside a Text, which makes the bold label and the sentence one paragraph
  // that wraps as a whole; two Texts side by side would wrap apart. The buttons stand outside
  // PageBody, so they stay in place when the guidance scrolls.
  return (
    <Page header={<HelpAndSupportHeader title="Separation request" headerContaionerStyle={styles.header} />}>
      <PageBody {...atHand} contentStyle={styles.content}>
        <View style={styles.box}>
          <View style={styles.heading}>
            <Vector shapes={exitDoor} size={size[56]} color={colors.primaryBlue} />
            <Text accessibilityRole="header" style={texts.title}>
              Exit Guidelines
            </Text>
          </View>
          <Text style={texts.label}>Follow these steps for a seamless separation</Text>
          {EXIT_GUIDELINE_STEPS.map(({ step, text }) => (
            <Text key={step} style={texts.body}>
              <Text style={styles.step}>{step}</Text> : {text}
            </Text>
          ))}
        </View>
        <Text accessibilityRole="header" style={texts.heading}>
          Notes
        </Text>
        {NOTES_FOR_EXIT.map(({ order, text }) => (
          <View key={order} style={styles.note}>
            <Text style={texts.body}>{order}. </Text>
            <Text style={[texts.body, styles.fill]}>{text}</Text>
          </View>
        ))}
      </PageBody>
      <View style={[officialStyles.bar, styles.bar]}>
        <View style={styles.fill}>
          <AppButton text="Cancel" theme={ButtonTheme.LIGHT} onClick={navigation.goBack} />
        </View>
        <View style={styles.fill}>
          <AppButton text="Confirm" onClick={() => replace('SeparationRequest')} />
        </View>
      </View>
    </Page>
  );
}

/**
 * `fill` does two jobs: it gives both buttons an equal share of the bar, and it holds a note's
 * text to the width left beside its number, so that a long note wraps instead of running off the
 * row. `bar` comes after officialStyles.bar in the list, so its row direction and zero side
 * padding win.
 */
const styles = StyleSheet.create({
  header: { backgroundColor: colors.lightGreyFour },
  content: { gap: size[12], padding: size[16] },
  box: { gap: size[12], padding: size[16], borderWidth: 1, borderColor: colors.borderGrey, borderRadius: size[12] },
  heading: { alignItems: 'center', gap: size[8] },
  step: { ...font.interSemiBold },
  note: { flexDirection: 'row' },
  fill: { flex: 1 },
  bar: { flexDirection: 'row', paddingHorizontal: 0 },
});
