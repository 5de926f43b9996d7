/*
 * Shows the tax sheet of the financial year that today falls in, with its download. The day gives
 * the year, the year and the payroll client decide what is loaded, and the same year goes into the
 * heading and the download. An empty summary fills in until one has come, and the page body is
 * told whether to show loading, an error or the empty picture.
 */
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { useHelpIcon } from '@/features/help';
import { InfoStrip } from '@/features/payroll';
import { useTranslate } from '@/languages';
import { dayjs, readDate } from '@/services/dates';
import { useToday } from '@/services/dates/useToday';
import { useAppSelector } from '@/store';
import { selectPayrollClientId } from '@/store/selectors';
import { DownloadButton } from '@/ui/kit/buttons/DownloadButton';
import { Empty } from '@/ui/kit/page/Empty';
import { Heading } from '@/ui/kit/page/Heading';
import { Page } from '@/ui/kit/page/Page';
import { PageBody } from '@/ui/kit/page/PageBody';
import { usePages } from '@/ui/kit/page/usePages';
import { icons } from '@/ui/pictures';
import { size } from '@/ui/theme';
import { getCurrentFinancialYear } from '../financialYears';
import { downloadPayslip, getITComputations, type TaxComputationSummary } from '../service/computation';
import { Computation } from './Computation';

const noSheet = 'There are no IT computation sheet available! You will be able to view only after first payroll';

/**
 * Looks at whether there are lines, not at their amounts: a line of 0 counts as content, while {}
 * or empty lists don't.
 */
const isEmpty = ({ earnings, deductions }: TaxComputationSummary) =>
  [earnings, deductions].every((lines) => !lines?.ytd?.length && !lines?.projected?.length);

/** The tax of the current financial year, as the payroll works it out. */
export default function ITComputation() {
  useTranslate(); // names the month again in another language
  const help = useHelpIcon({ page: 'IT computation' });
  const clientId = useAppSelector(selectPayrollClientId);
  // Worked out at each drawing from useToday, so a page left open moves on from 2026-2027 to
  // 2027-2028 on 1 April.
  const year = getCurrentFinancialYear(dayjs(useToday()).toDate()).value;
  const { rows: [summary = {}], isLoading, error, onLoad } = usePages(async () => ({
    rows: [await getITComputations(year, clientId)],
    hasMore: false,
  }));
  // Loads again when the year or the client changes; without the year here, old figures could stay
  // under the new heading.
  useEffect(() => onLoad(), [onLoad, clientId, year]);
  const updated = readDate(summary.metaData?.lastUpdatedOn);

  return (
    <Page title="IT computation" {...help}>
      <PageBody
        isLoading={isLoading}
        error={error}
        onLoad={onLoad}
        isEmpty={isEmpty(summary)}
        empty={<Empty picture={icons.noItComputation} text={noSheet} />}
        contentStyle={styles.content}
      >
        {updated && <InfoStrip text={`Last updated in ${updated.format('MMMM')}`} />}
        <Heading picture={icons.bag} title={`Fiscal Year ${year} IT computation`} />
        <Computation {...summary} />
        <DownloadButton title="Download detailed view" onDownload={() => downloadPayslip(year, clientId)} />
      </PageBody>
    </Page>
  );
}

const styles = StyleSheet.create({ content: { gap: size[16], padding: size[16] } });
