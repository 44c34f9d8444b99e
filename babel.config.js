/**
 * Babel keeps a decorated class that has static fields in the key of a field without a value, and its TypeScript step
 * drops such fields: https://github.com/babel/babel/issues/18223
 */
const keepDecoratedClasses = ({ types }) => ({
  visitor: {
    Class({ node }) {
      for (const field of node.body.body)
        if (types.isClassProperty(field) && types.isClassExpression(field.key)) field.value ??= types.buildUndefinedNode();
    },
  },
});

const KIT = '@ant-design/react-native';

/** The kit's entry loads every part of it. This takes each part that is named from its own folder. */
const partsOfKit = ({ types }) => ({
  visitor: {
    Program(program) {
      for (const path of program.get('body')) {
        const { source, importKind, specifiers } = path.node;
        if (source?.value !== KIT || importKind === 'type') continue;
        const parts = specifiers.map(({ local, imported }) => {
          const folder = imported.name.replace(/\B[A-Z]/g, '-$&').toLowerCase();
          return types.importDeclaration([types.importDefaultSpecifier(local)], types.stringLiteral(`${KIT}/es/${folder}`));
        });
        path.replaceWithMultiple(parts);
      }
      program.scope.crawl();
    },
  },
});

const PAGE_SCRIPT = /\.page\.ts$|[\\/]echarts[\\/]dist[\\/]/;

/** Web views can be much older than the app's own engine. */
function transpileForPages(source) {
  const { ModuleKind, ScriptTarget, transpile } = require('typescript');
  const text = transpile(source, { target: ScriptTarget.ES2015, module: ModuleKind.CommonJS, removeComments: true });
  return `(function (exports) {${text}})({});`;
}

/** What runs in a page of a web view is handed to that page: for the app it is a text, its module's default. */
const pageScripts = ({ template, types }) => ({
  visitor: {
    Program(program, { file, filename }) {
      if (!PAGE_SCRIPT.test(filename)) return;
      const text = filename.endsWith('.ts') ? transpileForPages(file.code) : file.code;
      program.node.directives = [];
      program.node.body = template.statements('exports.__esModule = true; exports.default = TEXT;')({ TEXT: types.stringLiteral(text) });
      program.scope.crawl();
    },
  },
});

module.exports = (api) => {
  // Tests put something else in the place of the kit, and have no bundler that imports later.
  const isTest = api.env('test');
  const isWeb = api.caller((caller) => caller?.platform === 'web');
  return {
    presets: [['babel-preset-expo', { decorators: { version: '2023-11' }, worklets: !isWeb }]],
    plugins: [
      keepDecoratedClasses,
      pageScripts,
      isTest ? '@babel/plugin-transform-dynamic-import' : partsOfKit,
      // Phones also need the text of each animated function, to run it beside the script. Browsers would only load it.
      isWeb && ['react-native-worklets/plugin', { omitNativeOnlyData: true }],
    ].filter(Boolean),
  };
};
