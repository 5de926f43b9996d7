import { readdirSync, readFileSync } from 'node:fs';
import path from 'node:path';
import ts from 'typescript';
import en_IN from './tables/en_IN';
import { textsByPath } from './texts';

const source = path.join(__dirname, '..');
const folders = ['features', 'shell', 'ui/kit'];

const spokenProps = /(text|title|label|heading|message|placeholder|hint|description)$/i;

/** Texts that are English in every language although a key says the same: file name -> texts. */
const fixedInEnglish: Record<string, readonly string[]> = {
  'CaptureCard.tsx': ['Site', 'Shift'],
  'HomeDashboard.tsx': ['OK'],
  'LanguagePick.tsx': ['Select Language'],
};

const keys = new Map(Array.from(textsByPath(en_IN), ([key, text]) => [text.trim().toLowerCase(), key]));

const screens = folders.flatMap((folder) =>
  readdirSync(path.join(source, folder), { recursive: true, encoding: 'utf8' })
    .filter((file) => file.endsWith('.tsx') && !file.endsWith('.test.tsx'))
    .map((file) => path.join(source, folder, file)),
);

function shownTexts(fileName: string, code: string) {
  const found: string[] = [];
  const collect = (node: ts.Node) => {
    if (ts.isJsxText(node)) found.push(node.text);
    if (ts.isStringLiteralLike(node)) {
      const holder = ts.isJsxExpression(node.parent) ? node.parent.parent : node.parent;
      const isSpoken = ts.isJsxAttribute(holder) ? spokenProps.test(holder.name.getText()) : ts.isJsxElement(holder);
      if (isSpoken) found.push(node.text);
    }
    node.forEachChild(collect);
  };
  collect(ts.createSourceFile(fileName, code, ts.ScriptTarget.Latest, true, ts.ScriptKind.TSX));
  return found.map((text) => text.replace(/\s+/g, ' ').trim());
}

const bareTexts = (fileName: string, code: string) =>
  shownTexts(fileName, code)
    .filter((text) => keys.has(text.toLowerCase()))
    .filter((text) => !fixedInEnglish[path.basename(fileName)]?.includes(text))
    .map((text) => `"${text}" is ${keys.get(text.toLowerCase())}`);

test('finds bare texts', () => {
  const code = `<View title="Cancel" testID="Home"><Text>
    Sunday
  </Text><Text>{'Logout'}</Text><Text>Not in the table</Text></View>`;
  expect(bareTexts('x.tsx', code)).toHaveLength(3);
});

test('every text that has a key is looked up', () => {
  const found = screens.flatMap((file) =>
    bareTexts(file, readFileSync(file, 'utf8')).map((text) => `${path.relative(source, file)}: ${text}`),
  );
  expect(found).toEqual([]);
});
