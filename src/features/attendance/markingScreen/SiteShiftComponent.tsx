/*
 * Shows one card for either a site or a shift, with a header that is the same in both states and a
 * body that depends on whether something is chosen. The full props go on to Chosen or to Missing,
 * and each of these reads just the ones it needs. The card holds no state: presses go out through
 * the callbacks, and the owner answers with new props.
 */
import { StyleSheet, Text, View } from 'react-native';
import { useTranslate } from '@/languages';
import { SmallPressable } from '@/ui/kit/buttons/SmallPressable';
import { TextButton } from '@/ui/kit/buttons/TextButton';
import { texts } from '@/ui/kit/page/texts';
import { Vector } from '@/ui/pictures/vector';
import { colors, font, size } from '@/ui/theme';
import { shapes } from '../shared/shapes';

interface SiteShiftProps {
  headerText?: string;
  title?: string;
  desc?: string;
  buttonText?: string;
  /** A site's card; a shift's otherwise. */
  isSite?: boolean;
  /**
   * Decides the body by itself. A title given without it isn't shown, since Missing doesn't read
   * the title.
   */
  isSiteShiftSelected?: boolean;
  warningMessage?: string;
  errorMessage?: string;
  /**
   * Matters only while nothing is chosen. Left out it counts as true, so an owner with an empty
   * list has to pass false to hide the button.
   */
  showAddButton?: boolean;
  onAddPress?: () => void;
  onChangePress?: () => void;
}

/** The card of the chosen site or shift, or a place to add one. */
export function SiteShiftComponent(props: SiteShiftProps) {
  // These defaults hold for this function alone. The spreads below pass the props on as they came,
  // which is why Chosen and Missing set defaults of their own.
  const { headerText = '', isSite = false, isSiteShiftSelected = false } = props;
  return (
    <View style={styles.card}>
      <View style={styles.row}>
        <Vector shapes={isSite ? shapes.place : shapes.shift} size={20} color={colors.greenTextColor} />
        <Text accessibilityRole="header" style={styles.header}>
          {headerText}
        </Text>
      </View>
      {isSiteShiftSelected ? <Chosen {...props} /> : <Missing {...props} />}
    </View>
  );
}

/**
 * The accessibility label joins the button's text and the title, so that a screen reader can tell
 * the site's button from the shift's: "Change" and "North" give "Change North". Without a title
 * the trim takes off the space that is left over.
 */
function Chosen({ title, desc, buttonText = '', warningMessage, errorMessage, onChangePress }: SiteShiftProps) {
  // The `!!` turns an empty string into false, because React Native doesn't accept bare text
  // outside a Text. A warning stands above the title and an error at the end, and both can show at
  // once.
  return (
    <>
      {!!warningMessage && <Text style={styles.warning}>{warningMessage}</Text>}
      <View style={styles.row}>
        <Text style={styles.title}>{title}</Text>
        <TextButton
          text={buttonText}
          accessibilityLabel={`${buttonText} ${title ?? ''}`.trim()}
          onPress={onChangePress}
          style={styles.change}
          textStyle={styles.changeText}
        />
      </View>
      {!!desc && <Text style={styles.desc}>{desc}</Text>}
      {!!errorMessage && <Text style={styles.error}>{errorMessage}</Text>}
    </>
  );
}

function Missing({ isSite = false, warningMessage, errorMessage, showAddButton = true, onAddPress }: SiteShiftProps) {
  const translate = useTranslate();
  // An error colours the dashed border in any case, but its words appear only when there is no
  // warning.
  return (
    <>
      <View style={[styles.box, !!errorMessage && styles.boxInError]}>
        <Text style={styles.boxText}>
          {translate(isSite ? 'fendra_app.tavrel_revamp.add_your_site' : 'fendra_app.tavrel_revamp.add_your_shift')}
        </Text>
        {showAddButton && (
          <SmallPressable
            accessibilityRole="button"
            onPress={onAddPress}
            style={[styles.change, styles.add]}
          >
            <Vector shapes={shapes.plus} size={16} color={colors.orange} />
            <Text style={[texts.link, styles.changeText]}>{translate('fendra_app.tavrel_revamp.add')}</Text>
          </SmallPressable>
        )}
      </View>
      {!!errorMessage && !warningMessage && <Text style={styles.error}>{errorMessage}</Text>}
    </>
  );
}

/**
 * In the title's row the button has `flexShrink: 0` and the title takes the remaining width, so a
 * long name wraps instead of squeezing the button. `boxInError` has to follow `box` in the style
 * array to replace its border colour.
 */
const styles = StyleSheet.create({
  card: {
    gap: size[6],
    padding: size[14],
    borderWidth: 1,
    borderRadius: size[12],
    borderColor: colors.borderColor,
    backgroundColor: colors.white,
  },
  // A press just below the button counts for the button, not for the next line.
  row: { flexDirection: 'row', alignItems: 'center', gap: size[8], zIndex: 1 },
  header: { flexShrink: 1, color: colors.grey, ...font.interMed, fontSize: size[13] },
  title: { flex: 7, color: colors.navyBlue, ...font.interBold, fontSize: size[18] },
  change: { flexShrink: 0, paddingVertical: size[4], paddingHorizontal: size[8] },
  changeText: { color: colors.orange },
  desc: { color: colors.text_color_grey, ...font.interReg, fontSize: size[14] },
  warning: { color: colors.warningTextColor, ...font.interMed, fontSize: size[14] },
  error: { color: colors.negativeDark500, ...font.interMed, fontSize: size[13] },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: size[8],
    minHeight: size[52],
    padding: size[12],
    borderWidth: 1,
    borderStyle: 'dashed',
    borderRadius: size[8],
    borderColor: colors.blackFifty,
  },
  boxInError: { borderColor: colors.negativeDark500 },
  boxText: { flexShrink: 1, color: colors.grey, ...font.interMed, fontSize: size[14] },
  add: { flexDirection: 'row', alignItems: 'center', gap: size[4] },
});
