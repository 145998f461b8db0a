/**
 * Jest runs without the flag for `import()`: there it becomes a `require` in a promise.
 *
 * @param {typeof import('@babel/core')} babel
 */
module.exports = ({ template, types }) => {
  const required = template.expression('Promise.resolve().then(() => require(SOURCE))');
  return {
    visitor: {
      /** @param {import('@babel/core').NodePath<import('@babel/core').types.CallExpression>} path */
      CallExpression(path) {
        if (types.isImport(path.node.callee)) {
          path.replaceWith(required({ SOURCE: path.node.arguments[0] }));
        }
      },
    },
  };
};
