import reactHooks from 'eslint-plugin-react-hooks';
import tseslint from 'typescript-eslint';

/** Imports point one way: a lower layer never takes anything from a higher one. */
const layers = ['native', 'stores', 'services', 'ui', 'im', 'forms', 'crm', 'screens'];
const above = (layer) => [...layers.slice(layers.indexOf(layer) + 1).map((name) => `**/${name}/**`), '!**/services/crm/**'];

/** What browsers and Node have, and the phones' script engine lacks. */
const lacking = {
  "MemberExpression[property.name='toSorted']": 'toSorted',
  "MemberExpression[object.name=/^(Object|Map)$/][property.name='groupBy']": 'groupBy',
  "MemberExpression[object.name='Promise'][property.name='withResolvers']": 'Promise.withResolvers',
  "MemberExpression[object.name='Intl'][property.name!=/^(Collator|DateTimeFormat|NumberFormat)$/]": 'this part of Intl',
  'MemberExpression[property.name=/^(map|filter|take|drop|flatMap|reduce|toArray|forEach|some|every|find)$/] > CallExpression.object[callee.object.name!=/^(Object|React)$/][callee.property.name=/^(values|keys|entries|matchAll)$/]':
    'methods of iterators: spread it into an array first',
  "NewExpression[callee.name='Date'] > Literal:first-child[value=/^(?!.{4}-.{2}-.{2}(T|$))/]": 'reading of dates but ISO 8601',
};

export default tseslint.config(
  { ignores: ['node_modules', 'dist', '.expo', 'android', 'ios', 'test-results'] },
  ...tseslint.configs.recommended,
  // Screens are required when their route is first opened.
  { rules: { '@typescript-eslint/no-require-imports': 'off' } },
  {
    files: ['app/**/*.{ts,tsx}'],
    plugins: { 'react-hooks': reactHooks },
    rules: { 'react-hooks/rules-of-hooks': 'error', 'react-hooks/exhaustive-deps': 'error' },
  },
  {
    files: ['**/*.{ts,tsx,mts}'],
    rules: {
      '@typescript-eslint/no-explicit-any': 'off',
      '@typescript-eslint/no-non-null-assertion': 'off',
      '@typescript-eslint/no-unused-vars': ['error', { argsIgnorePattern: '^_', varsIgnorePattern: '^_', ignoreRestSiblings: true }],
      '@typescript-eslint/no-unused-expressions': ['error', { allowShortCircuit: true, allowTernary: true }],
      eqeqeq: ['error', 'always', { null: 'ignore' }],
    },
  },
  ...['native', 'ui', 'im', 'forms', 'crm'].map((layer) => ({
    files: [`app/${layer}/**/*.{ts,tsx}`],
    ignores: ['**/*.test.*'],
    rules: {
      'no-restricted-imports': ['error', { patterns: [{ group: above(layer), message: `app/${layer} lies below what it imports here.` }] }],
    },
  })),
  {
    files: ['app/**/*.{ts,tsx}'],
    ignores: ['**/*.web.*', '**/*.test.*'],
    rules: {
      'no-restricted-syntax': [
        'error',
        ...Object.entries(lacking).map(([selector, what]) => ({ selector, message: `The phones' script engine has no ${what}.` })),
      ],
    },
  },
  {
    files: ['*.js', 'scripts/*.mjs'],
    languageOptions: {
      globals: { module: 'writable', require: 'readonly', process: 'readonly', __dirname: 'readonly', console: 'readonly' },
    },
  },
);
