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

module.exports = (api) => {
  api.cache(true);
  return {
    presets: [['babel-preset-expo', { decorators: { version: '2023-11' } }]],
    plugins: [keepDecoratedClasses],
  };
};
