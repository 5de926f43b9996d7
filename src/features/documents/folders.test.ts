/*
 * Pins down how the folder helpers treat untidy input: parts of a name split by colons, a missing
 * category or name, scripts other than Latin, and times that can't be read. Plain objects stand
 * for documents, so nothing is requested.
 */
import { baseNameOf, folderNameOf, getReceivedDate, getUniqueDateString, toFolders } from './folders';

const document = (documentId: string, category: string, name: string) => ({ documentId, category, name });

test('documents lie in a folder for each category, in the order of the answer', () => {
  const [march, safety, april] = [
    document('1', 'SALARY', 'Salary: March : Payslip'),
    document('2', 'OTHERS', 'Safety card'),
    document('3', 'SALARY', 'Salary:April'),
  ];
  // Document 4 has neither category nor name: it joins OTHERS, and its empty short name is left
  // out of desc.
  expect(toFolders([march, safety, april, { documentId: '4' }])).toEqual([
    { title: 'SALARY', desc: 'March, April', list: [march, april] },
    { title: 'OTHERS', desc: 'Safety card', list: [safety, { documentId: '4' }] },
  ]);
});

test.each([
  ['SALARY', 'My Salary'],
  ['HEALTH_CARDS', 'My HEALTH CARDS'],
])('the folder of %s is called "%s"', (title, name) => expect(folderNameOf({ title, desc: '', list: [] })).toBe(name));

test.each([
  ['Salary: Offer: Offer Letter 2024', 'OfferLetter7'],
  ['वेतन पर्ची', '7'],
  ['../../etc/passwd', 'etcpasswd7'],
  [undefined, '7'],
])('"%s" is saved as %s', (name, fileName) => expect(baseNameOf({ documentId: '1', name }, '7')).toBe(fileName));

test('days and times have no leading zeros in a file name, and two digits on screen', () => {
  // Months count from 0, so this is 5 March, 09:07:02, and the parts 2024, 3, 5, 9, 7, 2 join to
  // 202435972.
  jest.useFakeTimers({ now: new Date(2024, 2, 5, 9, 7, 2) });
  expect(getUniqueDateString()).toBe('202435972');
  expect(getReceivedDate(new Date().toISOString())).toBe('received on 05 Mar 2024');
  expect([undefined, 'soon'].map(getReceivedDate)).toEqual(['', '']);
  jest.useRealTimers();
});
