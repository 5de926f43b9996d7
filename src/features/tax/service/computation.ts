/*
 * Reads the tax computation of a year and client, and downloads its detailed sheet. The two calls
 * differ in failure: getITComputations rejects and leaves it to the caller, while downloadPayslip
 * catches it and tells the user itself.
 */
import { readAmounts } from '@/features/payroll';
import { config } from '@/platform/config';
import { downloadS3PDFFile, tellFailedDownload } from '@/services/downloads';
import { addressOf, send } from '@/services/requests';

const reports = addressOf(`${config.BASE_PAYROLL_URL}/v1/tax-report`);

export interface TaxLine {
  displayName: string;
  value?: number;
}

/** So far, and for the whole year. */
export interface TaxLines {
  ytd?: TaxLine[];
  projected?: TaxLine[];
}

export interface TaxComputationSummary {
  metaData?: { lastUpdatedOn?: string };
  earnings?: TaxLines;
  deductions?: TaxLines;
}

/**
 * An empty answer becomes an empty summary, and null entries are dropped: a ytd of null and one
 * line comes out as that line alone.
 */
export async function getITComputations(year: string, clientId: string | number): Promise<TaxComputationSummary> {
  const { data } = await send<unknown>({ url: reports`/${year}/summary?clientId=${clientId}` });
  return readAmounts(data || {});
}

/** Saves the detailed sheet of the computation. The name is a given one. */
export async function downloadPayslip(year: string, clientId: string | number): Promise<void> {
  try {
    const { data } = await send<{ url: string }>({ url: reports`/${year}/documents?clientId=${clientId}` });
    // The service answers with an address first, and the file is fetched from there.
    await downloadS3PDFFile({ signedUrl: data.url, filename: 'IT_Computation' });
  } catch (error) {
    tellFailedDownload(error);
  }
}
