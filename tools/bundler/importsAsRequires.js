/**
 * Turns `import()` into a `require` in a promise, so that what it names stays in the same file: in all
 * sources, or only in those of one `package`.
 *
 * @param {typeof import('@babel/core')} babel
 * @param {{ package?: string }} options
 */
module.exports = ({ template, types }, { package: only }) => {
  const required = template.expression('Promise.resolve().then(() => require(SOURCE))');
  return {
    visitor: {
      /**
       * @param {import('@babel/core').NodePath<import('@babel/core').types.CallExpression>} path
       * @param {import('@babel/core').PluginPass} state
       */
      CallExpression(path, { filename = '' }) {
        if (!types.isImport(path.node.callee)) return;
        if (only && !filename.includes(`/node_modules/${only}/`)) return;
        path.replaceWith(required({ SOURCE: path.node.arguments[0] }));
      },
    },
  };
};
