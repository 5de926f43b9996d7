/*
 * Shows the tax declaration of one financial year and lets it be changed. The year comes from the
 * navigation params; useDeclaration answers for it with the record, the rights and the loading
 * state, which decide between the regime choice and the details. The same held object goes to the
 * details, the save bar and the calendar. The details ask for a calendar through setDateField, and
 * it lies over the page until it is closed.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { useHelpIcon } from '@/features/help';
import { useTranslate } from '@/languages';
import { useParams } from '@/services/navigation';
import { useAppDispatch } from '@/store';
import { Error } from '@/ui/kit/feedback/Error';
import { SkeletalLoader } from '@/ui/kit/loaders/SkeletalLoader';
import { AboveKeyboard } from '@/ui/kit/page/AboveKeyboard';
import { Page } from '@/ui/kit/page/Page';
import { PageBody } from '@/ui/kit/page/PageBody';
import { getCurrentFinancialYear, type FinancialYear } from '../financialYears';
import { changeDraftYear, updateRegime } from '../service/declaration';
import { DeclarationDetails } from './DeclarationDetails';
import { ProofBanner } from './ProofBanner';
import { RegimeChooser } from './RegimeChooser';
import { SaveBar } from './SaveBar';
import { TaxDeclarationDateSelection, type DateField } from './TaxDeclarationDateSelection';
import { useDeclaration } from './useDeclaration';
import { YearRow } from './YearRow';

/**
 * One object for all renders: a literal {} in the component would be new each time and make the
 * save bar's useMemo search for faults again.
 */
const noDeclaration = {};

/** The income-tax declaration of a financial year. */
export default function ITDeclaration() {
  const translate = useTranslate();
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const help = useHelpIcon({ page: 'Tax declaration' });
  // Read once, so the default year stays the same if a new financial year begins while the page is
  // open.
  const [firstYear] = useState(() => getCurrentFinancialYear());
  const { selectedFinancialYear = firstYear } = useParams<'ITDeclaration'>();
  const [dateField, setDateField] = useState<DateField>();
  const year = selectedFinancialYear.value;
  const { clientId, record, eligibility, canEditDeclaration, needsRegime, hasNoRegime, loads } = useDeclaration(year);
  const held = record.declaration ?? noDeclaration;
  // The save bar stands outside PageBody, so it has to be kept back separately while loading,
  // after an error and where there is no regime.
  const isShown = !loads.isLoading && !loads.error && !needsRegime && !hasNoRegime;

  // Choosing the year already shown changes nothing. For another one the params and the draft's
  // year move together, and key={year} below mounts the form anew, so no local state carries over.
  const selectYear = (chosen: FinancialYear) => {
    if (chosen.value === year) return;
    navigation.setParams({ selectedFinancialYear: chosen });
    dispatch(changeDraftYear(chosen.value));
  };
  return (
    <Page title={translate('fendra_app.tax_declaration.tax_declaration')} {...help}>
      <AboveKeyboard>
        <PageBody
          {...loads}
          header={
            <>
              <YearRow year={selectedFinancialYear} onSelect={selectYear} />
              {record.isProofSubmissionOpen && (
                <ProofBanner submitProofs={() => navigation.navigate('ProofSubmission', { clientId, selectedFinancialYear })} />
              )}
            </>
          }
          placeholder={<SkeletalLoader type="shiftDetailsCard" />}
          isEmpty={hasNoRegime}
          empty={<Error />}
        >
          {needsRegime ? (
            <RegimeChooser key={year} onSave={(taxRegime) => dispatch(updateRegime({ year, clientId, taxRegime }))} />
          ) : (
            <DeclarationDetails
              key={year}
              year={selectedFinancialYear}
              record={record}
              held={held}
              eligibility={eligibility}
              canEditDeclaration={canEditDeclaration}
              onCalendarOpen={setDateField}
            />
          )}
        </PageBody>
        {isShown && canEditDeclaration && <SaveBar year={year} clientId={clientId} held={held} />}
      </AboveKeyboard>
      {dateField && <TaxDeclarationDateSelection of={dateField} held={held} onClose={() => setDateField(undefined)} />}
    </Page>
  );
}
