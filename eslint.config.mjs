import { dirname, join, relative, sep } from 'node:path';
import { fileURLToPath } from 'node:url';
import reactHooks from 'eslint-plugin-react-hooks';
import importSort from 'eslint-plugin-simple-import-sort';
import tseslint from 'typescript-eslint';

/** The floors of `app/`, the lowest first: no file imports from a floor above its own. What lies beside them is the top. */
const floors = ['native', 'services', 'ui', 'navigation', 'im', 'stores', 'forms', 'crm', 'screens'];
const APP = fileURLToPath(new URL('app/', import.meta.url));

const floorOf = (file) => {
  const [folder] = relative(APP, file).split(sep);
  if (folder === 'images' || folder === '..') return -1;
  return floors.includes(folder) ? floors.indexOf(folder) : floors.length;
};

const noImportFromAbove = {
  create({ filename, report }) {
    const own = floorOf(filename);
    const check = (node, source) => {
      if (source !== '@velku/im' && !source?.startsWith?.('.')) return;
      const file = source === '@velku/im' ? join(APP, 'im/index') : join(dirname(filename), source);
      if (floorOf(file) > own) report({ node, message: `app/${floors[own]} lies below what it imports here.` });
    };
    return {
      ImportDeclaration: (node) => check(node, node.source.value),
      ExportNamedDeclaration: (node) => check(node, node.source?.value),
      ExportAllDeclaration: (node) => check(node, node.source.value),
      'CallExpression[callee.name="require"]': (node) => check(node, node.arguments[0].value),
    };
  },
};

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
    // Imports that only run something come first, then packages, then our own files, the farthest folders first. `eslint --fix` brings them
    // into this order.
    files: ['**/*.{ts,tsx,mts,mjs}'],
    plugins: { 'import-sort': importSort },
    rules: { 'import-sort/imports': ['error', { groups: [['^\\u0000', '^node:', '^@?\\w', '^', '^\\.']] }] },
  },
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
  {
    files: floors.map((floor) => `app/${floor}/**/*.{ts,tsx}`),
    ignores: ['**/*.test.*', 'app/im/store/testConversation.ts'],
    plugins: { floors: { rules: { 'no-import-from-above': noImportFromAbove } } },
    rules: { 'floors/no-import-from-above': 'error' },
  },
  {
    files: ['app/**/*.{ts,tsx}'],
    ignores: ['**/*.web.*', '**/*.test.*'],
    rules: {
      'no-restricted-syntax': [
        'error',
        ...Object.entries(lacking).map(([selector, what]) => ({ selector, message: `The phones' script engine has no ${what}.` })),
        {
          selector: "ClassDeclaration[superClass.name=/ListStore$/] MethodDefinition[key.name='request']:not([value.returnType])",
          message: 'Give it the return type `RequestOf<typeof Api.endpoint>`: then a misspelt filter is an error.',
        },
        {
          selector: "JSXOpeningElement[name.name='OnFocus'] > JSXAttribute[name.name='run'] ArrowFunctionExpression",
          message: 'It would run after each drawing, and ask the service without end. Take a field of the screen or store.',
        },
        {
          selector:
            "ClassDeclaration[abstract!=true]:not(:has(> Decorator[expression.name='observer'])) JSXOpeningElement[name.name='Loaded']",
          message: 'Nobody would tell it that its data has come. Put `@observer` above the class.',
        },
      ],
    },
  },
  {
    files: ['app/**/*.tsx'],
    ignores: ['app/ui/views/FlatList.tsx'],
    rules: {
      'no-restricted-imports': [
        'error',
        {
          paths: [
            {
              name: 'react-native',
              importNames: ['FlatList', 'SectionList'],
              message: "In the kit's FlatList a bad record costs only its own row.",
            },
            {
              name: 'react-native',
              importNames: ['Modal'],
              message: "It would lie above questions, toasts and calls: take the kit's FullWindow or WindowModal.",
            },
          ],
        },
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
