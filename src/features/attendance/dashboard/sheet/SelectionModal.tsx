/*
 * Shows the bottom sheet in which site, shift and role are picked. The page held by the sheet
 * state drives everything: it opens the slider, sets its height and label, and selects the
 * content. Picks go straight from the pages to the sheet's handlers, while the button below them
 * confirms with onContinue or opens the map.
 */
import { StyleSheet, View } from 'react-native';
import { useTranslate } from '@/languages';
import { Button } from '@/ui/kit/buttons/Button';
import { BottomSlider } from '@/ui/kit/overlays/BottomSlider';
import { font, size } from '@/ui/theme';
import { dashboardStyles } from '../dashboardStyles';
import { mustChooseShift } from '../choice/sites';
import type { SheetPage } from '../useSheet';
import { LocationPage } from './LocationPage';
import { RefreshLink } from './RefreshLink';
import { RoleList } from './RoleList';
import { ShiftPage } from './ShiftPage';
import { SheetHeader, sheetTitles } from './SheetHeader';
import { SitePage } from './SitePage';
import type { SelectionModalProps } from './types';

/**
 * The Record type makes a new SheetPage fail to compile until it has a height here.
 */
const heights: Record<SheetPage, number> = { role: 0.4, site: 0.6, away: 0.6, shift: 0.68 };

/** Site, shift and role of the next marking. */
export function SelectionModal(props: SelectionModalProps) {
  const translate = useTranslate();
  const { sheet } = props;
  // An undefined page closes the slider and unmounts Content, so local state of a page, such as
  // the shift search result, is dropped with it.
  const { page } = sheet;
  return (
    <BottomSlider
      isOpen={page !== undefined}
      isPotrait
      sliderHeight={page && heights[page]}
      hasFields
      hasOwnScroll
      label={page && translate(sheetTitles[page])}
      onClose={sheet.onCloseBottomSlider}
      outerPress={sheet.onCloseBottomSlider}
    >
      {page && <Content {...props} page={page} />}
    </BottomSlider>
  );
}

/**
 * The away page brings its own title, so SheetHeader is left out there. The button and the link
 * stay below whichever page is shown.
 */
function Content({ page, ...props }: SelectionModalProps & { page: SheetPage }) {
  const { sheet, facts, isLoadingSites } = props;
  return (
    <View style={styles.sheet}>
      {page === 'away' ? (
        <LocationPage sheet={sheet} siteName={facts.choice.site?.siteName ?? ''} isReached={facts.isValidLocation} />
      ) : (
        <>
          <SheetHeader page={page} isLoading={isLoadingSites} onClose={sheet.onCloseBottomSlider} />
          {page === 'site' && <SitePage {...props} />}
          {page === 'shift' && <ShiftPage {...props} />}
          {page === 'role' && <RoleList roles={props.roles} chosenId={props.role?.roleId} onPick={sheet.onRoleSelect} />}
        </>
      )}
      <ConfirmButton {...props} page={page} />
      {(page === 'site' || page === 'away') && <RefreshLink {...props} page={page} />}
    </View>
  );
}

/** What has been picked must be something that can be marked. */
function getDisabledSliderBtn(page: SheetPage, { sheet, facts, isLoadingSites }: SelectionModalProps): boolean {
  const { choice, isSelf, currrentLoginTime, isSiteAssigned } = facts;
  // An empty shiftKey means that no shift is picked. Where mustChooseShift holds for the site, the
  // button works all the same.
  const isChosen = choice.shiftKey !== '' || mustChooseShift(choice.site);
  // With one's own shift running, site and shift can't be confirmed anew, but the role can.
  // Marking others isn't locked.
  const isLocked = isSelf && currrentLoginTime !== '' && page !== 'role';
  // A shiftKey equal to the site's id doesn't stand for a shift. With siteId 's1' and shiftKey
  // 's1' the button is disabled on the shift page, yet this rule lets it pass on the site page.
  const isWithoutShifts = page === 'shift' && choice.shiftKey === choice.site?.siteId;
  const isBusy = sheet.isRefreshingLocation || isLoadingSites;
  return !choice.site || !isChosen || isLocked || !isSiteAssigned || isWithoutShifts || isBusy;
}

function ConfirmButton({ page, ...props }: SelectionModalProps & { page: SheetPage }) {
  const translate = useTranslate();
  const { sheet, facts } = props;
  // During a position check the button reads as continue and is disabled as busy. Leading to the
  // map is also subject to the rules of getDisabledSliderBtn.
  const isAway = page === 'away' && !facts.isValidLocation && !sheet.isRefreshingLocation;
  const isDisabled = getDisabledSliderBtn(page, props);
  return (
    <Button
      title={translate(isAway ? 'fendra_app.tavrel_and_shifts.navigate_to_site' : 'fendra_app.tavrel_and_shifts.continue')}
      disabled={isDisabled}
      onPress={isAway ? sheet.openGoogleMaps : sheet.onContinue}
      buttonWrapper={[dashboardStyles.continueButton, isDisabled && dashboardStyles.disabledButton]}
      titleStyles={font.interSemiBold}
    />
  );
}

const styles = StyleSheet.create({ sheet: { flex: 1, gap: size[8] } });
