/**
 * Builds the lint rules as layers: where entries that match a file set the same rule, the last one
 * replaces the options of those before it. That's why the shared selectors are a list of their
 * own, spread into both entries that set no-restricted-syntax. The general rules come first and
 * those for services, session and store last.
 */
const { defineConfig, globalIgnores } = require('eslint/config');
const expo = require('eslint-config-expo/flat');

/**
 * The third selector catches fontFamily: FontFamily.interBold, but not FontFamily[name], since
 * computed=false matches only access with a dot.
 */
const restrictedSyntax = [
  {
    selector: "JSXAttribute[name.name='accessibilityState']",
    message: 'It has no effect in a browser: use aria-checked, aria-selected and the like.',
  },
  {
    selector: "JSXAttribute[name.name='hitSlop']",
    message: 'It has no effect in a browser: use SmallPressable.',
  },
  {
    selector: "Property[key.name='fontFamily'] > MemberExpression[object.name='FontFamily'][computed=false]",
    message: 'A family without its weight comes out thin in Hindi and Arabic: write ...font.interBold.',
  },
];

// If the last entry left out ...restrictedSyntax, services would lose the three shared bans and
// keep only the one on format. Moved above the general entry, it would lose its own.
module.exports = defineConfig([
  globalIgnores(['dist/**', 'node_modules/**', 'android/**', '.expo/**', '.cache/**', 'public/**']),
  expo,
  {
    files: ['src/**/*.ts', 'src/**/*.tsx'],
    rules: { '@typescript-eslint/no-explicit-any': 'error' },
  },
  {
    files: ['src/**/*.ts', 'src/**/*.tsx'],
    ignores: ['src/platform/**'],
    rules: {
      'no-restricted-imports': [
        'error',
        {
          name: 'react-native',
          importNames: ['Platform'],
          message: 'What differs between phones and browsers has a file for each: x.native.ts and x.web.ts.',
        },
      ],
    },
  },
  {
    rules: {
      'import/no-unresolved': 'off',
      'import/namespace': 'off',
      'import/export': 'off',
      'import/no-named-as-default': 'off',
      'import/no-named-as-default-member': 'off',
      'no-restricted-syntax': ['error', ...restrictedSyntax],
    },
  },
  {
    files: ['src/features/**/*{s,S}ervice.ts', 'src/features/**/service/*.ts', 'src/session/**', 'src/store/**'],
    rules: {
      'no-restricted-syntax': [
        'error',
        ...restrictedSyntax,
        {
          selector: "CallExpression[callee.property.name='format']",
          message: "It writes in the person's language: what is sent or stored takes toDay, toUtcText or formatPlain.",
        },
      ],
    },
  },
]);
