/*
 * Draws one card of a group's result: its words, its faces and the buttons that fit the outcome.
 * The group's key drives everything: wordsOf finds the texts, getStyles the layout, and a few
 * flags settle the pictures and buttons. The card keeps no state; retrying and going back are left
 * to the functions handed in.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useTranslate, type Translate } from '@/languages';
import type { MarkingImage } from '@/store/types';
import { TextButton } from '@/ui/kit/buttons/TextButton';
import { texts } from '@/ui/kit/page/texts';
import { icons } from '@/ui/pictures';
import { size } from '@/ui/theme';
import { getStyles } from './cardStyles';
import { loginStatusStyles } from './loginStatusStyles';
import { isFailedType, textsOfType } from '../marking/typesContent';
import { FacePhotos, UnknownFaces } from './FacePhotos';
import type { GroupKey } from './groupFaces';
import { RetakeButton } from './RetakeButton';
import { SyncNotice } from './SyncNotice';

interface GroupCardProps {
  type: GroupKey;
  /** Of all cards: one alone spreads over the page. */
  types: readonly GroupKey[];
  /**
   * Only the faces of this card, not of the whole capture; their number chooses between the
   * wording for one and for many.
   */
  images: readonly MarkingImage[];
  siteName?: string;
  onRetry(): void;
  onBackPress(): void;
}

/**
 * These cards show the overlapping faces with a question mark, and offer the camera again.
 */
const unknownFaces: readonly GroupKey[] = ['EMP_NOT_FOUND', 'FACE_NOT_FOUND'];
/**
 * Failed types too, but their faces get no warning badge, and their card has the way back.
 */
const alreadyMarked: readonly GroupKey[] = ['ALREADY_LOGGED_IN', 'ALREADY_LOGGED_OUT'];

/** Whether the card leads back to the dashboard. */
export const hasWayBack = (type: GroupKey) => alreadyMarked.includes(type) || type === 'REFUSED';

/**
 * STORED and REFUSED are keys of the grouping and not types of the service, so typesContent has no
 * words for them. SENDING and MARKED have none either: they come out of textsOfType as empty
 * texts, and the card shows only its pictures.
 */
function wordsOf(type: GroupKey, images: readonly MarkingImage[], translate: Translate) {
  if (type === 'STORED') return { heading: translate('fendra_app.login_status.marked_attendance_status') };
  if (type !== 'REFUSED') return textsOfType(type, translate, images.length);
  // The set names each reason once, in the order of the faces: "Closed", "Closed", "Late" become
  // two lines.
  const reasons = new Set(images.map(({ error }) => error));
  return { heading: translate('fendra_app.login_status.marking_failed'), message: [...reasons].join('\n') };
}

export function GroupCard({ type, types, images, siteName, onRetry, onBackPress }: GroupCardProps) {
  const translate = useTranslate();
  // Needs the keys of all cards, as a lone card is laid out differently from one among several.
  const layout = getStyles(types, type);
  // REFUSED must be asked for by name, since isFailedType says false for whatever the table lacks.
  const hasFailed = type === 'REFUSED' || isFailedType(type);
  // Holds for STORED and MARKED as well as for the two log types: they get the green tick and the
  // site's name. SENDING gets neither, as its outcome is still open.
  const isMarked = !hasFailed && type !== 'SENDING';
  const isUnknown = unknownFaces.includes(type);
  const isAlready = alreadyMarked.includes(type);
  // Partial, because wordsOf leaves out the parts that a stored or refused group doesn't have.
  const { heading, subheading, message }: Partial<ReturnType<typeof textsOfType>> = wordsOf(type, images, translate);
  return (
    <View style={[layout.containerStyle, type !== types[0] && layout.addTopMargin]}>
      <View role={hasFailed ? 'alert' : 'status'} style={styles.words}>
        {!!heading && <Text style={[texts.title, styles.centred]}>{heading}</Text>}
        {!!subheading && (
          <Text style={[texts.label, hasFailed ? loginStatusStyles.redText : loginStatusStyles.greenText]}>{subheading}</Text>
        )}
      </View>
      {isUnknown ? (
        <UnknownFaces images={images} />
      ) : (
        <FacePhotos
          images={images}
          badge={isMarked ? icons.greenRoundTick : hasFailed && !isAlready ? icons.infoTriangleYellow : undefined}
        />
      )}
      {!!message && <Text style={[texts.detail, styles.message, layout.addBottomMargin]}>{message}</Text>}
      {isMarked && (
        <View style={layout.addSiteViewStyles}>
          <Text style={texts.detail}>{translate('fendra_app.login_status.site')}</Text>
          <Text style={[texts.label, styles.centred]}>{siteName}</Text>
        </View>
      )}
      {type === 'STORED' && <SyncNotice />}
      {isUnknown && <RetakeButton onPress={onRetry} style={layout.retakeBtnStyle} />}
      {hasWayBack(type) && (
        <>
          <Pressable accessibilityRole="button" onPress={onRetry} style={layout.reTryBtnStyle}>
            <Text style={loginStatusStyles.retryText}>{translate('fendra_app.login_status.try_again')}</Text>
          </Pressable>
          <TextButton
            text={translate('fendra_app.login_status.back')}
            onPress={onBackPress}
            style={layout.backBtnStyle}
            textStyle={loginStatusStyles.retakeText}
          />
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  words: { gap: size[4], padding: size[16] },
  centred: { textAlign: 'center' },
  message: { textAlign: 'center', paddingHorizontal: size[16], paddingBottom: size[12] },
});
