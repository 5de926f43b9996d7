/*
 * Puts the save button under the declaration and says what keeps it from saving. The draft in the
 * store is checked together with the held declaration, and the button is valid when the store's
 * flag is set and no fault is found. Saving dispatches the year and the client without the draft,
 * and a blocking spinner covers the screen while that request is loading.
 */
import { useMemo } from 'react';
import { Text } from 'react-native';
import { useTranslate } from '@/languages';
import { useAppDispatch, useAppSelector } from '@/store';
import { useIsLoading } from '@/store/selectors';
import type { Declaration } from '@/store/types';
import { BlockingSpinner } from '@/ui/kit/loaders/BlockingSpinner';
import { SubmitBar } from '@/ui/kit/page/SubmitBar';
import { texts } from '@/ui/kit/page/texts';
import { colors, size } from '@/ui/theme';
import { findFaults, type Fault } from '../draft/checks';
import { setTaxDeclarationData } from '../service/declaration';
import { sectionTitles } from './sectionTitles';

interface SaveBarProps {
  year: string;
  clientId: string | number;
  held: Declaration;
}

/** Saves all sections at once, when nothing in any of them is wrong. */
export function SaveBar({ year, clientId, held }: SaveBarProps) {
  const translate = useTranslate();
  const dispatch = useAppDispatch();
  const draft = useAppSelector(({ payroll }) => payroll.taxDeclarationUpdatedData);
  const enableSaveButton = useAppSelector(({ payroll }) => payroll.enableSaveButton);
  const showModalLoader = useIsLoading('payroll', 'setItDeclaration');
  // Looks for faults again just when the draft or the held object is another one, so held must
  // keep its identity between renders.
  const faults = useMemo(() => findFaults(draft, held), [draft, held]);
  // While enableSaveButton is false the button is off and the faults stay unsaid as well.
  return (
    <>
      <SubmitBar
        submitText={translate('fendra_app.tax_declaration.save')}
        isValid={enableSaveButton && faults.length === 0}
        onSubmit={() => dispatch(setTaxDeclarationData({ year, clientId }))}
        note={enableSaveButton && faults.length > 0 && <Faults faults={faults} />}
      />
      <BlockingSpinner isShown={showModalLoader} dim={colors.modalBg} boxStyle={{ borderRadius: size[10], padding: size[24] }} />
    </>
  );
}

/** Names the sections in which something is missing or wrong, as they may be closed. */
function Faults({ faults }: { faults: readonly Fault[] }) {
  const translate = useTranslate();
  // Faults a and b in one section and c in another read "Title: a, b. Title: c". Three lines are
  // shown at most.
  const said = faults.map((fault) => `${translate(sectionTitles[fault.section])}: ${fault.texts.join(', ')}`);
  return (
    <Text role="alert" numberOfLines={3} style={texts.error}>
      {said.join('. ')}
    </Text>
  );
}
