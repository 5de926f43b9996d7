/*
 * Looks for texts written straight into the code although the English tables have a key for them.
 * Source files are parsed into syntax trees, the texts in them are kept if their place shows them
 * to a person, and those are compared with the English texts regardless of case. What
 * `fixedInEnglish` doesn't excuse for its file is reported with a key. The small samples test the
 * finder itself, so that an empty result for the real files means something.
 */
import { readdirSync, readFileSync } from 'node:fs';
import path from 'node:path';
import ts from 'typescript';
import messages from './messages/en_IN';
import en_IN from './tables/en_IN';
import { textsByPath } from './texts';

const source = path.join(__dirname, '..');
const folders = ['features', 'shell', 'ui/kit', 'services', 'session'];

/** Texts that are English in every language although a key says the same: file name -> texts. */
const fixedInEnglish: Record<string, readonly string[]> = {
  'CaptureCard.tsx': ['Site', 'Shift'],
  'Computation.tsx': ['Deductions (-)', 'Total'],
  'DeclaredApproved.tsx': ['Approved'],
  'DeclaredItem.tsx': ['Approved'],
  'HelpAndSupport.tsx': ['Queries'],
  'HomeDashboard.tsx': ['OK'],
  'HraDetails.tsx': ['Others'],
  'ReApplyOptionalLeave.tsx': ['Status'],
  'holidayTexts.ts': ['Approved', 'Pending', 'Declined'],
  'useHolidayActions.ts': ['apply'], // a route's parameter
  'LanguagePick.tsx': ['Select Language'],
  'MetroChoice.tsx': ['Yes', 'No'],
  'mandatoryVersion.ts': ['Cancel', 'Update'],
  'PreviousLogs.tsx': ['Log', 'Update'],
  'Dashboard.tsx': ['ok'],
  'ClearanceFormPage.tsx': ['Submit'],
  'GuidelinesPage.tsx': ['Cancel', 'Confirm'],
  'ResignSection.tsx': ['Status'],
  'WithdrawalQuestion.tsx': ['Yes', 'No'],
  'DayField.tsx': ['Select'],
  'cardRows.ts': ['Supervisor'],
  'sectionLook.ts': ['Approved', 'Rejected'],
  'ApproveRequestConfirmationBS.tsx': ['Yes', 'No'],
  'RequestPopup.tsx': ['Yes', 'Done', 'Cancel'],
  'ResignationForm.tsx': ['Submit'],
  'contactFields.ts': ['Contact Number', 'Enter your Email id'],
  'SeparationRequestTile.tsx': ['Approved', 'Rejected', 'Terminated', 'View'],
  'SeparationRequests.tsx': ['Pending', 'Approved'],
  'SiteBlock.tsx': ['My'],
  'TerminateEmployee.tsx': ['Yes', 'Cancel'],
  'noticePeriod.ts': ['day', 'days', 'left'],
  'tellResult.ts': ['ERROR'],
  'signInPage.ts': ['Login'], // nobody's language is known yet
  'typesContent.ts': ['Login failed'],
};

/**
 * Turned round: text -> key, in lower case. Where two keys share a text, the later one is named in
 * the report; any of them is enough to find the text.
 */
const keys = new Map(Array.from(textsByPath({ ...messages, ...en_IN }), ([key, text]) => [text.trim().toLowerCase(), key]));

/**
 * The listing holds paths relative to each folder, so `^kitPage` leaves out such files only
 * directly in a folder, not deeper down.
 */
const files = folders.flatMap((folder) =>
  readdirSync(path.join(source, folder), { recursive: true, encoding: 'utf8' })
    .filter((file) => /\.tsx?$/.test(file) && !/\.test\.|\.d\.ts$|^kitPage/.test(file))
    .map((file) => path.join(source, folder, file)),
);

/** Attributes and fields whose text a person reads or hears, and functions that show their texts. */
const spokenNames = /(text|title|label|heading|header|message|placeholder|hint|description|valuetext)$/i;
const speakers = /(^|\.)(alert|toast|showAlertMessage)$/;

/**
 * `===` isn't among them: in `route === 'Home'` the text is compared, not shown, and the climb in
 * `isShown` ends there.
 */
const joins = [
  ts.SyntaxKind.AmpersandAmpersandToken,
  ts.SyntaxKind.BarBarToken,
  ts.SyntaxKind.QuestionQuestionToken,
  ts.SyntaxKind.PlusToken,
];

const isOnTheWay = (node: ts.Node) =>
  ts.isConditionalExpression(node) ||
  ts.isParenthesizedExpression(node) ||
  ts.isTemplateSpan(node) ||
  ts.isTemplateExpression(node) ||
  ts.isJsxExpression(node) ||
  (ts.isBinaryExpression(node) && joins.includes(node.operatorToken.kind));

/**
 * Climbs from a text through what passes its value on, and judges the first node that doesn't. In
 * `{isOut ? 'Login' : name || 'Profile'}`, 'Profile' goes up by `||`, the conditional and the
 * braces to the `Text` element, so it's shown.
 */
function isShown(text: ts.Node) {
  let holder = text.parent;
  while (isOnTheWay(holder)) holder = holder.parent;
  if (ts.isJsxElement(holder) || ts.isJsxFragment(holder)) return true;
  if (ts.isJsxAttribute(holder) || ts.isPropertyAssignment(holder)) return spokenNames.test(holder.name.getText());
  return ts.isCallExpression(holder) && speakers.test(holder.expression.getText());
}

const isText = (node: ts.Node): node is ts.JsxText | ts.LiteralLikeNode =>
  ts.isJsxText(node) || ts.isStringLiteralLike(node) || ts.isTemplateHead(node) || ts.isTemplateMiddleOrTemplateTail(node);

function shownTexts(fileName: string, code: string) {
  const found: string[] = [];
  const collect = (node: ts.Node) => {
    // Line breaks and indents of JSX go: "\n  Sunday\n" becomes "Sunday", as the table has it.
    if (isText(node) && isShown(node)) found.push(node.text.replace(/\s+/g, ' ').trim());
    node.forEachChild(collect);
  };
  // In a plain .ts file `<Type>value` is a cast, which the TSX grammar would take for a tag.
  const kind = fileName.endsWith('x') ? ts.ScriptKind.TSX : ts.ScriptKind.TS;
  // `true` gives the nodes their parents; without them `isShown` can't climb.
  collect(ts.createSourceFile(fileName, code, ts.ScriptTarget.Latest, true, kind));
  return found;
}

/**
 * The key is found regardless of case, but the exception has to match exactly, and goes by the
 * file's name without its folder.
 */
const bareTexts = (fileName: string, code: string) =>
  shownTexts(fileName, code)
    .filter((text) => keys.has(text.toLowerCase()))
    .filter((text) => !fixedInEnglish[path.basename(fileName)]?.includes(text))
    .map((text) => `"${text}" is ${keys.get(text.toLowerCase())}`);

test.each([
  ['<Text>\n  Sunday\n</Text>', 1],
  ["<Text>{'Logout'}</Text>", 1],
  ["<Text>{isOut ? 'Login' : name || 'Profile'}</Text>", 2],
  ['<Text>{`Sunday ${date}`}</Text>', 1],
  ['<Pressable aria-label="Cancel" accessibilityHint={`Settings`} />', 2],
  ["const action = { text: 'Cancel' }", 1],
  ["dialogs.alert('Cancel', isOut ? 'Logout' : '')", 2],
  ['<View testID="Home">Not in the table</View>', 0],
  ["<Text>{route === 'Home' && translate('fendra_app.cancel')}</Text>", 0],
])('in %s the bare texts are found', (code, count) => {
  // The name's ending has the sample read as TSX, and no exceptions stand under it.
  expect(bareTexts('x.tsx', code)).toHaveLength(count);
});

test('every text that has a key is looked up', () => {
  const found = files.flatMap((file) =>
    bareTexts(file, readFileSync(file, 'utf8')).map((text) => `${path.relative(source, file)}: ${text}`),
  );
  // Compared with an empty list, not by length, so that a failure prints the file, text and key.
  expect(found).toEqual([]);
});
