// Lowest first: a folder may import its own layer's folder and those below it.
const layers = [
  ['platform'],
  ['languages', 'ui/theme', 'ui/pictures'],
  ['store'],
  ['session'],
  ['services'],
  ['ui/kit'],
  ['features'],
  ['shell'],
];

const pathOf = (folders) => `^src/(${folders.join('|')})/`;

const screensTable = '^src/shell/navigation/screens\\.tsx$';

const downwardsOnly = layers.slice(0, -1).map((folders, level) => ({
  name: `${folders[0]}-imports-downwards`,
  severity: 'error',
  from: { path: pathOf(folders) },
  to: { path: pathOf(layers.slice(level + 1).flat()) },
}));

module.exports = {
  forbidden: [
    ...downwardsOnly,
    { name: 'no-cycles', severity: 'error', from: {}, to: { circular: true } },
    {
      name: 'features-meet-at-their-index',
      severity: 'error',
      from: { path: '^src/features/([^/]+)/' },
      to: { path: '^src/features/([^/]+)/.+', pathNot: ['^src/features/$1/', '^src/features/[^/]+/index\\.tsx?$'] },
    },
    {
      // What one of these gathers comes whole, with the first screen that asks for any of it.
      name: 'kit-pieces-by-their-own-file',
      severity: 'error',
      from: { pathNot: '^src/shell/kitPage/' },
      to: { path: ['^src/ui/kit/index\\.tsx?$', '^src/ui/kit/.+/index\\.tsx?$'] },
    },
    {
      // `startUp.ts` holds what runs at every start: an index would bring everything else along.
      name: 'shell-uses-features-by-index-startUp-or-screen',
      severity: 'error',
      from: { path: '^src/shell/', pathNot: screensTable },
      to: { path: '^src/features/', pathNot: '^src/features/[^/]+/(index|startUp)\\.tsx?$' },
    },
    {
      name: 'screens-table-names-screens',
      severity: 'error',
      from: { path: screensTable },
      to: { path: '^src/features/', pathNot: ['/[A-Z]\\w*\\.tsx$', '/screens\\.ts$', '^src/features/[^/]+/index\\.tsx?$'] },
    },
    {
      name: 'app-is-free-of-tools',
      severity: 'error',
      from: { path: '^src/', pathNot: '\\.test\\.tsx?$' },
      to: { path: '^(sandbox|e2e|scripts)/' },
    },
  ],
  options: {
    doNotFollow: { path: 'node_modules' },
    tsPreCompilationDeps: true,
    tsConfig: { fileName: 'tsconfig.json' },
    enhancedResolveOptions: {
      extensions: ['.native.tsx', '.native.ts', '.tsx', '.ts', '.js', '.json'],
    },
  },
};
