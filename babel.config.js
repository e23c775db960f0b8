/** Paths as the bundler gives them, on every system. */
const isIn = folder => file => file?.replaceAll('\\', '/').includes(folder);

module.exports = api => {
  const isTest = api.env('test');
  const isWeb = api.caller(caller => caller?.platform === 'web');
  return {
    presets: ['babel-preset-expo'],
    plugins: isTest ? [importAsRequire] : [],
    overrides: isWeb && !isTest ? smallFirstLoad : [],
  };
};

/**
 * What several chunks of the web build share goes into one that every visitor loads before the first screen. So
 * there is one chunk for all that comes after the login form, and what is in it is not split further.
 */
const smallFirstLoad = [
  {test: isIn('/src/'), plugins: [importSingleFunctions]},
  {
    test: isIn('/src/'),
    exclude: ['/src/view/AppRoot/loadLaterPart', '/src/mocks/', '/src/catalogue/'].map(isIn),
    plugins: [[importAsRequire, {isOwnCodeOnly: true}]],
  },
  {test: isIn('/node_modules/@segment/'), plugins: [importAsRequire]},
  {test: isIn('/node_modules/styled-components/native/'), plugins: [useFewElements]},
];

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

/** Takes single functions of `es-toolkit`, whose folders would come whole. */
function importSingleFunctions({types}) {
  return {
    visitor: {
      ImportDeclaration(path) {
        const {importKind, source, specifiers} = path.node;
        const folder = source.value.match(/^es-toolkit\/(\w+)$/)?.[1];
        if (!folder || importKind === 'type') return;
        path.replaceWithMultiple(
          specifiers.map(specifier => {
            const address = require
              .resolve(`es-toolkit/${folder}`)
              .replace(/index\.\w+$/, `${specifier.imported.name}.mjs`);
            return types.importDeclaration([specifier], types.stringLiteral(address));
          }),
        );
      },
    },
  };
}

/** `styled` builds on all of `react-native`, long lists included; here it gets the elements that we use. */
function useFewElements() {
  const exchange = ({node}) => {
    if (node.value === 'react-native') node.value = require.resolve('./src/view/styles/styledElements.ts');
  };
  // Before the other plugins come to the statement around it.
  return {visitor: {Program: path => path.traverse({StringLiteral: exchange})}};
}
