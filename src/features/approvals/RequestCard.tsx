import type { ReactNode } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { texts } from '@/ui/kit/page/texts';
import { colors, size } from '@/ui/theme';
import { DecisionButtons, type Decide } from './DecisionButtons';
import { DecisionMark } from './DecisionMark';
import { Face } from './Face';
import type { Applicant, Decision } from './types';

interface RequestCardProps extends Decide {
  applicant?: Applicant;
  /** Missing while the request waits: it can then be decided here. */
  decision?: Decision;
  /** For a list that holds only decided requests. */
  isFaint?: boolean;
  /** Stands above the applicant. */
  header?: ReactNode;
  /** Says more of the applicant. */
  detail?: ReactNode;
  /** What is asked for. */
  children: ReactNode;
  onOpen: () => void;
}

/** A request in a manager's list. A tap anywhere but on the two buttons opens it. */
export function RequestCard({ applicant = {}, decision, isFaint, header, detail, children, onOpen, ...decide }: RequestCardProps) {
  const { nameInLowerCase: name = '', defaultRoleName, siteName } = applicant;
  return (
    <View style={styles.card}>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={name}
        onPress={onOpen}
        style={({ pressed }) => [StyleSheet.absoluteFill, styles.ground, pressed && styles.pressed]}
      />
      <View style={[styles.passive, styles.content]}>
        {header}
        <View style={styles.person}>
          <Face applicant={applicant} />
          <View style={styles.texts}>
            <Text numberOfLines={1} style={[texts.heading, styles.name, isFaint && styles.faint]}>
              {name}
            </Text>
            <Text numberOfLines={2} style={texts.detail}>
              {defaultRoleName}
            </Text>
            <Text numberOfLines={2} style={[texts.body, isFaint && styles.faint]}>
              {siteName}
            </Text>
            {detail}
          </View>
        </View>
      </View>
      <View style={styles.lower}>
        <View style={[styles.passive, styles.texts]}>{children}</View>
        {decision ? (
          <View style={styles.passive}>
            <DecisionMark decision={decision} />
          </View>
        ) : (
          <DecisionButtons {...decide} />
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    gap: size[12],
    marginHorizontal: size[16],
    marginBottom: size[12],
    padding: size[16],
    borderRadius: size[12],
    backgroundColor: colors.white,
    boxShadow: '0 1px 6px rgba(5, 15, 36, 0.12)',
  },
  ground: { borderRadius: size[12] },
  pressed: { backgroundColor: colors.blueFive },
  // Lets taps through to the card, which opens the request.
  passive: { pointerEvents: 'none' },
  content: { gap: size[8] },
  person: { flexDirection: 'row', gap: size[12] },
  texts: { flex: 1, gap: size[2] },
  name: { textTransform: 'capitalize' },
  faint: { color: colors.text_color_grey },
  lower: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: size[12],
    paddingTop: size[12],
    borderTopWidth: 1,
    borderTopColor: colors.borderColor,
    pointerEvents: 'box-none',
  },
});
