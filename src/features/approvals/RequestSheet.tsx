/*
 * Lays out one request in full: a head with face, name and ways to call or close, a scrolling
 * middle, and a foot that stays in place below it. Whether there is a decision settles the rest:
 * without one the badge and the two buttons show, with one the comment and the mark do. The
 * handlers of `Decide` aren't touched here but go straight to the buttons.
 */
import type { ReactNode } from 'react';
import { Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import { useTranslate } from '@/languages';
import { DialButton } from '@/ui/kit/buttons/DialButton';
import { PictureButton } from '@/ui/kit/buttons/PictureButton';
import { texts } from '@/ui/kit/page/texts';
import { icons } from '@/ui/pictures';
import { colors, font, size } from '@/ui/theme';
import { DecisionButtons, type Decide } from './DecisionButtons';
import { DecisionMark } from './DecisionMark';
import { Face } from './Face';
import type { Applicant, Decision } from './types';

interface RequestSheetProps extends Decide {
  applicant?: Applicant;
  /**
   * Missing while the request waits. A badge passed along with a decision is ignored, and so is a
   * comment without one.
   */
  decision?: Decision;
  /** Why it was refused. */
  comment?: string;
  /** How long the request has waited; a decided one no longer does. */
  badge?: string;
  /** Says more of the applicant. */
  detail?: ReactNode;
  /** What is asked for. */
  children: ReactNode;
  /**
   * Called by the cross in the head only; closing by a tap outside is up to whatever holds the
   * sheet.
   */
  onClose: () => void;
  /** Shows the picture in full. */
  onPressFace?: () => void;
}

/**
 * Takes the first contact of type MOBILE and ignores the others. If that one has no number, a
 * later MOBILE isn't tried, and the result is undefined, as it is for an applicant without
 * contacts.
 */
const mobileOf = ({ contacts = [] }: Applicant) => contacts.find(({ type }) => type === 'MOBILE')?.contact;

/** All of a request, in the sheet that its card opens. */
export function RequestSheet({ applicant = {}, decision, comment, badge, detail, children, onClose, onPressFace, ...decide }: RequestSheetProps) {
  const translate = useTranslate();
  // Undefined or "" leaves the dial button out of the head; the cross keeps its place, since the
  // texts take up the free width.
  const mobile = mobileOf(applicant);
  return (
    <View style={styles.sheet}>
      {!!badge && !decision && <Text style={styles.badge}>{badge}</Text>}
      <View style={styles.head}>
        <Pressable
          disabled={!onPressFace}
          accessibilityRole={onPressFace && 'button'}
          accessibilityLabel={translate('fendra_app.profile.profile')}
          onPress={onPressFace}
        >
          <Face applicant={applicant} style={styles.face} />
        </Pressable>
        <View style={styles.texts}>
          <Text accessibilityRole="header" numberOfLines={2} style={[texts.title, styles.name]}>
            {applicant.nameInLowerCase}
          </Text>
          <Text numberOfLines={2} style={texts.detail}>
            {applicant.defaultRoleName}
          </Text>
        </View>
        {!!mobile && <DialButton contactNumber={mobile} picture={icons.callRoundBlack} accessibilityRole="link" />}
        <PictureButton picture={icons.close} label={translate('fendra_app.helpAndSupport.close')} onPress={onClose} />
      </View>
      <ScrollView style={styles.scroll} contentContainerStyle={styles.body}>
        <Text style={texts.body}>{applicant.siteName}</Text>
        {detail}
        <View style={styles.card}>{children}</View>
        {!!decision && !!comment && <Text style={[texts.body, styles.centred]}>{comment}</Text>}
      </ScrollView>
      {decision ? <DecisionMark decision={decision} isLarge /> : <DecisionButtons {...decide} isLarge />}
    </View>
  );
}

/**
 * The face is enlarged from 48 to 60 here, with a radius of 30 to keep it round. The scroll area
 * reaches 16 beyond the sheet's content on both sides and its body pads the same 16 back, so the
 * two must change together or the content no longer lines up with the head.
 */
const styles = StyleSheet.create({
  sheet: { flex: 1, gap: size[12] },
  badge: {
    alignSelf: 'flex-start',
    paddingHorizontal: size[10],
    paddingVertical: size[4],
    borderRadius: size[12],
    backgroundColor: colors.orangeTen,
    color: colors.orange,
    ...font.interMed,
    fontSize: size[12],
  },
  head: { flexDirection: 'row', alignItems: 'center', gap: size[12] },
  face: { width: size[60], height: size[60], borderRadius: size[30] },
  texts: { flex: 1 },
  name: { textTransform: 'capitalize' },
  // As wide as the sheet, as it would cut the card's shadow.
  scroll: { marginHorizontal: -size[16] },
  body: { flexGrow: 1, gap: size[12], paddingHorizontal: size[16] },
  card: {
    alignItems: 'center',
    gap: size[8],
    padding: size[16],
    borderRadius: size[12],
    backgroundColor: colors.white,
    boxShadow: '0 1px 8px rgba(5, 15, 36, 0.16)',
  },
  centred: { textAlign: 'center' },
});
