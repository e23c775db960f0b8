/*
 * Checks how modules are spread over the files of a site, on small graphs written as text. One
 * helper turns such a text into the table that fillFiles takes, the other follows the result from
 * the first file on and lists what each file holds. The tests compare those lists, sorted by name.
 */
import {fillFiles, type Module} from './fillFiles';

/** What each module imports; what it fetches by `import()` stands in brackets. */
type Imports = Record<string, string>;

/**
 * "kit (later)" becomes an import of kit and a fetch of later. The key keeps its brackets, so a
 * module can import and fetch the same one. Splitting an empty text gives one empty name, which
 * the filter drops.
 */
const modulesOf = (imports: Imports) =>
  new Map<string, Module>(
    Object.entries(imports).map(([path, names]) => [
      path,
      {
        path,
        dependencies: new Map(
          names
            .split(' ')
            .filter(Boolean)
            .map(name => [
              name,
              {
                absolutePath: name.replace(/[()]/g, ''),
                data: {data: {asyncType: /\(/.test(name) ? 'async' : null}},
              },
            ]),
        ),
        output: [`code of ${path}`],
      },
    ]),
  );

/** Fills the files as Expo does: from the listed module on, with all that can be looked up and isn't there yet. */
function readContents(imports: Imports) {
  const modules = fillFiles(modulesOf(imports), 'first', path => path === 'catalogue');
  const contents: Record<string, string[]> = {};
  const read = (file: string) => {
    // Searches the entries because `get` of the returned table answers from another map than the
    // one it lists.
    const start = [...modules].find(([path]) => path === file)?.[1];
    // Ends circles of fetches, and skips a file that is no longer listed.
    if (!start || contents[file]) return;
    // The loop also visits what is added to the set on its way.
    const content = new Set([start]);
    const fetched = [];
    for (const {dependencies} of content) {
      for (const {absolutePath, data} of dependencies.values()) {
        const module = modules.get(absolutePath!);
        if (data.data.asyncType) fetched.push(absolutePath!);
        else if (module) content.add(module);
      }
    }
    // A listed file has no output of its own; its code comes as a copy among its dependencies,
    // under the plain path.
    const paths = [...content].filter(({output}) => output.length > 0).map(({path}) => path);
    // Copies still import by plain path, which leads into the first file, so its modules are taken
    // out here. For the first file itself there is nothing to compare with yet.
    contents[file] = paths.filter(path => !contents.first?.includes(path)).sort();
    fetched.forEach(read);
  };
  read('first');
  return contents;
}

test('a module lies in the nearest file through which all its users come, and never in the first for their sake', () => {
  const contents = readContents({
    first: 'kit (later) (reports)',
    kit: '',
    later: 'kit store (home) (payments) (sheet) (help)',
    store: 'dates',
    home: 'kit card dates button (details)',
    payments: 'card dates chart button',
    sheet: 'kit dates button',
    help: 'button',
    button: '',
    details: 'card chart row',
    card: '',
    chart: 'row',
    row: '',
    reports: 'dates',
    dates: '',
  });
  // Four separate files use button, more than the three allowed, so it moves up to later. The file
  // details loads after home, so card needs copies only in home and payments. The branch of
  // reports gets its own dates.
  expect(contents).toEqual({
    first: ['first', 'kit'],
    later: ['button', 'dates', 'later', 'store'],
    home: ['card', 'home'],
    payments: ['card', 'chart', 'payments', 'row'],
    sheet: ['sheet'],
    help: ['help'],
    details: ['chart', 'details', 'row'],
    reports: ['dates', 'reports'],
  });
});

test('what is fetched in one place and imported in another above it has no file of its own', () => {
  const contents = readContents({
    first: '(later)',
    later: 'menu (home)',
    menu: 'help',
    home: '(help) (later)',
    help: 'texts',
    texts: '',
  });
  // Since menu brings help into later, which is there before home, the fetch in home finds no
  // listed file.
  expect(contents).toEqual({first: ['first'], later: ['help', 'later', 'menu', 'texts'], home: ['home']});
});

test('the catalogue has all that it shows, and changes nothing for the pages', () => {
  const site = {
    first: '(later)',
    later: 'kit (home) (sheet)',
    home: 'kit card (sheet)',
    sheet: 'kit row',
    kit: '',
    card: '',
    row: '',
  };
  const contents = readContents({...site, first: '(later) (catalogue)', catalogue: 'home'});
  // If the catalogue counted as a fetcher of sheet, later would no longer be sure to come before
  // it, and sheet would get its own kit.
  expect(contents).toEqual({
    ...readContents(site),
    catalogue: ['card', 'catalogue', 'home', 'kit', 'row', 'sheet'],
  });
});
