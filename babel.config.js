module.exports = api => {
  const isTest = api.env('test');
  return {presets: ['babel-preset-expo'], plugins: isTest ? [importAsRequire] : []};
};

/** The bundler loads `import()` by itself. Tests run without it, on modules that are required. */
function importAsRequire({template}) {
  const promiseOfModule = template.expression('Promise.resolve().then(() => require(ADDRESS))');
  return {
    visitor: {
      CallExpression(path) {
        const {
          callee,
          arguments: [address],
        } = path.node;
        if (callee.type === 'Import') path.replaceWith(promiseOfModule({ADDRESS: address}));
      },
    },
  };
}
