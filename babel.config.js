/** Paths as the bundler gives them, on every system. */
const isIn = folder => file => file?.replaceAll('\\', '/').includes(folder);

module.exports = api => {
  const isTest = api.env('test');
  const isWebDevelopment = api.caller(caller => caller?.platform === 'web' && caller.isDev);
  return {
    presets: ['babel-preset-expo'],
    // Tests run as CommonJS, which has no `import()`.
    plugins: isTest ? [importAsRequire] : [importEachFunction],
    overrides: isWebDevelopment && !isTest ? [fewFiles] : [],
  };
};

/** Takes the functions of `es-toolkit` one by one. The bundler would take all that are in the same group. */
function importEachFunction({types}) {
  return {
    visitor: {
      ImportDeclaration(path) {
        const {source, specifiers} = path.node;
        if (!/^es-toolkit\/\w+$/.test(source.value)) return;
        path.replaceWithMultiple(
          specifiers.map(specifier =>
            types.importDeclaration(
              [specifier],
              types.stringLiteral(`${source.value}/${specifier.imported.name}`),
            ),
          ),
        );
      },
    },
  };
}

/** The development server bundles each file anew when a page asks for it, so there all pages come together. */
const fewFiles = {
  test: isIn('/src/'),
  exclude: ['/src/view/AppRoot/loadLaterPart', '/src/mocks/', '/src/catalogue/'].map(isIn),
  plugins: [[importAsRequire, {isOwnCodeOnly: true}]],
};

/** Loads a module together with the one that imports it, but runs it as late as `import()` would. */
function importAsRequire({template}, {isOwnCodeOnly = false}) {
  const promiseOfModule = template.expression('Promise.resolve().then(() => require(ADDRESS))');
  return {
    visitor: {
      CallExpression(path) {
        const {
          callee,
          arguments: [address],
        } = path.node;
        if (callee.type !== 'Import' || (isOwnCodeOnly && !/^[.#]/.test(address.value))) return;
        path.replaceWith(promiseOfModule({ADDRESS: address}));
      },
    },
  };
}
