import { formatPlain, setLocaleString } from '@/languages';
import { dayjs } from '@/services/dates';
import type { DocumentFolder, EmployeeDocument } from './types';

/** A name without parts is its own short name. */
const shortNameOf = ({ name = '' }: EmployeeDocument) => (name.split(':')[1] ?? name).trim();

/** One folder a category, in the order in which they first occur. */
export function toFolders(documents: readonly EmployeeDocument[]): DocumentFolder[] {
  const folders = new Map<string, EmployeeDocument[]>();
  for (const document of documents) {
    const { category = 'OTHERS' } = document;
    folders.set(category, [...(folders.get(category) ?? []), document]);
  }
  return Array.from(folders, ([title, list]) => ({ title, desc: list.map(shortNameOf).filter(Boolean).join(', '), list }));
}

const namedCategories = ['ONBOARDING', 'SALARY', 'CERTIFICATES', 'OTHERS'] as const;

/** "My Salary"; a category that the app has no word for goes by its own name. */
export function folderNameOf({ title }: DocumentFolder): string {
  const category = namedCategories.find((each) => each === title);
  const name = category ? setLocaleString(`fendra_app.document_center.${category}`) : title.replace(/_/g, ' ');
  return `${setLocaleString('fendra_app.document_center.my')} ${name}`;
}

/** English in every language; "" for an unreadable time. */
export function getReceivedDate(time?: string): string {
  const day = dayjs(time ?? NaN);
  return day.isValid() ? `received on ${formatPlain(day, 'DD MMM YYYY')}` : '';
}

/** Tells the files of one visit from those of another. */
export const getUniqueDateString = () => formatPlain(Date.now(), 'YYYYMDHms');

/** What the document is saved as, without its ending: the letters of the last part of its name, and the visit. */
export const baseNameOf = ({ name = '' }: EmployeeDocument, uniqueString: string) =>
  (name.split(':').at(-1) ?? '').replace(/[^A-Za-z]/g, '') + uniqueString;
