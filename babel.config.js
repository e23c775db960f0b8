/** Paths as the bundler gives them, on every system. */
const isIn = folder => file => file?.replaceAll('\\', '/').includes(folder);

module.exports = api => {
  const isTest = api.env('test');
  const isWeb = api.caller(caller => caller?.platform === 'web');
  return {
    presets: ['babel-preset-expo'],
    // Tests run as CommonJS, which has no `import()`.
    plugins: isTest ? [importAsRequire] : [],
    overrides: isWeb && !isTest ? smallFirstLoad : [],
  };
};

/**
 * Keeps small what a browser loads before the login form. The bundler makes a file of every `import()`, but what two
 * of these files share it puts into the first load. So our own code is split in one place only, `loadLaterPart`: all
 * that comes after the login form is one file. `npm run measure` shows what each of these rules is worth.
 */
const smallFirstLoad = [
  {
    test: isIn('/src/'),
    exclude: ['/src/view/AppRoot/loadLaterPart', '/src/mocks/', '/src/catalogue/'].map(isIn),
    plugins: [[importAsRequire, {isOwnCodeOnly: true}]],
  },
  {test: isIn('/node_modules/@segment/'), plugins: [importAsRequire]},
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
