/*
 * Lays out the marking screen: a map band on top, the cards of the choice in the middle and the
 * button to the camera below, with one sheet for all the pickers. All state comes from
 * `useTavrel`, and the components here only draw it and call back into it. `displayState` steers
 * the whole: LOADING swaps the cards and the button for a loader, DEFAULT shows them with the
 * sheet closed, and a press on a card sets a modal state that opens the sheet.
 */
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { useTranslate } from '@/languages';
import { cut } from '@/services/formatters';
import { SmallPressable } from '@/ui/kit/buttons/SmallPressable';
import { PullToRefresh } from '@/ui/kit/lists/PullToRefresh';
import { LoaderCard } from '@/ui/kit/loaders/LoaderCard';
import { BottomSlider } from '@/ui/kit/overlays/BottomSlider';
import { Vector } from '@/ui/pictures/vector';
import { colors, font, size } from '@/ui/theme';
import type { PickerKind } from '../marking/types';
import { circle } from '../shared/circle';
import { CloseButton } from '../shared/CloseButton';
import { shapes } from '../shared/shapes';
import { MapBand } from './MapBand';
import { pickerTitles } from './picker/PickerHeader';
import { SiteShiftModal } from './picker/SiteShiftModal';
import { SiteShiftComponent } from './SiteShiftComponent';
import { TroubleNotice } from '../shared/TroubleNotice';
import { useTavrel, type OpenSheet } from './useTavrel';
import { VerifyBar } from './VerifyBar';

/**
 * Taken from the hook's own return type, so that Cards and Sheet can be given the whole result by
 * spreading it, and a field changed in the hook shows up here as a type error.
 */
type Tavrel = ReturnType<typeof useTavrel>;

/**
 * The shift's sheet has no entry: Sheet falls back to 'SHIFT' for whatever isn't found here. A new
 * kind of sheet needs its own entry, or it would show the list of shifts.
 */
const pickerKinds: Partial<Record<OpenSheet, PickerKind>> = { SITE_MODAL: 'SITE', ROLE_MODAL: 'ROLE' };

/** Site, shift and role of the shift to start, and the way to the camera. */
export default function TavrelScreen() {
  const translate = useTranslate();
  const tavrel = useTavrel();
  const { displayState, setDisplayState, choice, trouble, siteArray } = tavrel;
  // The map is unmounted while loading and mounted afresh afterwards, so the phone's place is read
  // again after each load that ends with a placed site.
  const isLoading = displayState === 'LOADING';
  // A translation key, not yet words. It's translated below only when there is one, so that a
  // working day passes undefined on to the bar.
  const dayOff = choice.site?.weekOffHolidayMessage;
  // Trouble hides the cards only when there is nothing to show. Offline with 3 sites still in the
  // list gives the notice and the cards under it; offline with none gives the notice alone,
  // without the button to the camera.
  const hasCards = !trouble || siteArray.length > 0;
  return (
    <View style={styles.screen}>
      <View style={styles.top}>
        {!isLoading && <MapBand site={choice.site} onCalloutPress={tavrel.goToSitePress} />}
        <CloseButton arrow="back" style={styles.back} />
      </View>
      {isLoading ? (
        <LoaderCard loaderArray={[1, 2]} containerStyle={styles.content} barStyle={styles.loadingBar} />
      ) : (
        <>
          <ScrollView
            style={styles.middle}
            contentContainerStyle={styles.content}
            refreshControl={<PullToRefresh refreshing={false} onRefresh={tavrel.onRefresh} />}
          >
            {trouble && <TroubleNotice trouble={trouble} onRetry={tavrel.retry} />}
            {hasCards && <Cards {...tavrel} />}
          </ScrollView>
          {hasCards && (
            <VerifyBar
              {...tavrel.readiness}
              dayOffNote={dayOff && translate(dayOff)}
              onPress={tavrel.onVerifyFaceClick}
            />
          )}
        </>
      )}
      <Sheet {...tavrel} onClose={() => setDisplayState('DEFAULT')} />
    </View>
  );
}

function Cards({ choice: { site, shift, role }, siteArray, shiftArray, setDisplayState }: Tavrel) {
  const translate = useTranslate();
  // Adding and changing open the same sheet, so one function serves both buttons of the card.
  const openSites = () => setDisplayState('SITE_MODAL');
  const openShifts = () => setDisplayState('SHIFT_MODAL');
  const change = translate('fendra_app.team_page.regularisation_approvals.change');
  // A shift counts as chosen by its `siteId`, not by an id of its own. The errors differ as well:
  // the site's is a translation key and is translated here, while the shift's error and warning
  // are shown as they are. An empty list takes away the add button, since its sheet would have
  // nothing to offer.
  return (
    <>
      {role?.roleId && (
        <SmallPressable accessibilityRole="button" onPress={() => setDisplayState('ROLE_MODAL')} style={styles.role}>
          <Vector shapes={shapes.role} size={20} color={colors.navyBlue} />
          <Text style={styles.roleName}>{role.roleName}</Text>
          <Vector shapes={shapes.down} size={20} color={colors.navyBlue} />
        </SmallPressable>
      )}
      <SiteShiftComponent
        isSite
        headerText={translate('fendra_app.tavrel_revamp.you_are_working_here')}
        title={site?.siteName}
        desc={cut(site?.address ?? '', 40)}
        buttonText={change}
        isSiteShiftSelected={Boolean(site?.siteId)}
        errorMessage={site?.errorMessage && translate(site.errorMessage)}
        showAddButton={siteArray.length > 0}
        onAddPress={openSites}
        onChangePress={openSites}
      />
      <SiteShiftComponent
        headerText={translate('fendra_app.tavrel_revamp.your_shift')}
        title={shift.shiftName}
        desc={shift.title}
        buttonText={change}
        isSiteShiftSelected={Boolean(shift.siteId)}
        errorMessage={shift.errorMessage}
        warningMessage={shift.warningMessage}
        showAddButton={shiftArray.length > 0}
        onAddPress={openShifts}
        onChangePress={openShifts}
      />
    </>
  );
}

/**
 * Stays mounted in every state, also while loading; `isOpen` alone tells the slider whether to
 * show.
 */
function Sheet({ onClose, displayState, keyboardOpen, ...tavrel }: Tavrel & { onClose(): void }) {
  const translate = useTranslate();
  const isOpen = displayState !== 'LOADING' && displayState !== 'DEFAULT';
  // SITE_MODAL gives 'SITE' and ROLE_MODAL gives 'ROLE'. SHIFT_MODAL finds no entry and becomes
  // 'SHIFT', and so does a closed sheet, because the picker inside needs a kind even then.
  const type = (isOpen && pickerKinds[displayState]) || 'SHIFT';
  // The sheet gets lower, 0.6 instead of 0.7, while the keyboard is open. A press outside closes
  // it in the same way as its own closing does.
  return (
    <BottomSlider
      isPotrait
      isOpen={isOpen}
      sliderHeight={keyboardOpen ? 0.6 : 0.7}
      hasFields
      hasOwnScroll
      onClose={onClose}
      outerPress={onClose}
      label={isOpen ? translate(pickerTitles[type]) : undefined}
    >
      <SiteShiftModal
        type={type}
        siteData={tavrel.siteArray}
        shiftData={tavrel.shiftArray}
        roleData={tavrel.roleArray}
        onConfirmPress={tavrel.updateSiteShiftArray}
        updateRoleArray={tavrel.updateRoleArray}
        sitePages={tavrel.sitePages}
      />
    </BottomSlider>
  );
}

/**
 * The map band takes 36% of the height and the bar below at least 18%, which leaves the scrolled
 * middle at most 46%. Longer content scrolls there and doesn't push the button off the screen.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  top: { height: '36%', backgroundColor: colors.white_grey },
  back: {
    position: 'absolute',
    top: 12,
    left: 12,
    ...circle(44),
    boxShadow: '0 1px 6px rgba(5, 15, 36, 0.25)',
  },
  middle: { flex: 1 },
  content: { gap: size[12], paddingVertical: size[16], paddingHorizontal: 20 },
  loadingBar: { height: 80 },
  role: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', gap: size[8], paddingVertical: size[4] },
  roleName: { flexShrink: 1, color: colors.navyBlue, ...font.interSemiBold, fontSize: size[16] },
});
