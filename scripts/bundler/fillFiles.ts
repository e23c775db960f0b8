import {groupBy, intersection} from 'es-toolkit/array';

/** What the bundler knows of a module, as far as it matters here. */
export interface Module {
  path: string;
  dependencies: Map<string, {absolutePath?: string; data: {data: {asyncType?: string | null}}}>;
  output: readonly unknown[];
}

/** The first file of a site, or one that an `import()` fetches. */
interface SiteFile {
  /** Holds whatever it may ever need, and so has no say in what lies where in the others. */
  isWhole: boolean;
  /** Paths of all that its code needs, also of what other files bring. */
  modules: Set<string>;
  /** Paths of the files that this code may fetch. */
  fetches: Set<string>;
}

/**
 * Fills the files of a web site, so that a page adds nothing to what loads before the login form: a module lies in the
 * nearest file through which all its users come, or with each of a few users. Expo by itself moves whatever two files
 * share into the first load. The component catalogue, the one file that `isWhole` names, shows parts of every page.
 *
 * Expo finds the files among the listed modules, and looks up their dependencies to fill them. So each file is listed
 * with its content as its dependencies, and a module by its plain path is found only where it is in the first file.
 */
export function fillFiles(
  modules: ReadonlyMap<string, Module>,
  firstFile: string,
  isWhole: (path: string) => boolean = () => false,
): Map<string, Module> {
  const files = readFiles(modules, firstFile, isWhole);
  const listed = new Map(modules);
  const found = new Map([...files.get(firstFile)!.modules].map(path => [path, modules.get(path)!]));
  const contents = placeModules(files, firstFile);
  for (const file of files.keys()) {
    const content = contents.get(file);
    if (!content) {
      // Its code is there before anybody fetches it.
      if (!found.has(file)) listed.delete(file);
      continue;
    }
    const dependencies: Module['dependencies'] = new Map();
    for (const path of content) {
      const place = `${path} in ${file}`;
      found.set(place, {...modules.get(path)!});
      dependencies.set(place, {absolutePath: place, data: {data: {}}});
    }
    listed.set(file, {...modules.get(file)!, dependencies, output: []});
  }
  return new ModuleTable(listed, found);
}

class ModuleTable extends Map<string, Module> {
  constructor(
    listed: Map<string, Module>,
    private readonly found: Map<string, Module>,
  ) {
    super(listed);
  }

  override get(path: string) {
    return this.found.get(path);
  }
}

/** A module that no more files use comes with each of them. */
const FEW = 3;

function readFiles(
  modules: ReadonlyMap<string, Module>,
  firstFile: string,
  isWhole: (path: string) => boolean,
) {
  const files = new Map([[firstFile, readFile(modules, firstFile, false)]]);
  // Both loops also come to what they add.
  for (const {fetches} of files.values()) {
    for (const path of fetches) if (!files.has(path)) files.set(path, readFile(modules, path, isWhole(path)));
  }
  return files;
}

function readFile(modules: ReadonlyMap<string, Module>, start: string, isWhole: boolean): SiteFile {
  const file = {fetches: new Set<string>(), isWhole, modules: new Set([start])};
  for (const path of file.modules) {
    for (const {absolutePath, data} of modules.get(path)!.dependencies.values()) {
      if (!absolutePath) continue;
      // What only fetches ahead runs nothing, and so needs nothing there.
      if (data.data.asyncType && data.data.asyncType !== 'prefetch') file.fetches.add(absolutePath);
      if (isWhole || !data.data.asyncType) file.modules.add(absolutePath);
    }
  }
  return file;
}

/**
 * Lists what each file but the first one holds. Some modules come several times; a page runs only the first copy.
 */
function placeModules(files: Map<string, SiteFile>, firstFile: string) {
  const ways = findWays(files, firstFile);
  const users = new Map<string, string[][]>();
  for (const [file, {modules}] of files) {
    for (const path of modules) users.set(path, [...(users.get(path) ?? []), ways.get(file)!]);
  }
  const contents = new Map<string, string[]>();
  for (const [path, waysToIt] of users) {
    if (files.get(firstFile)!.modules.has(path)) continue;
    for (const waysOfOneBranch of Object.values(groupBy(waysToIt, way => way[1]!))) {
      for (const file of findPlaces(waysOfOneBranch))
        contents.set(file, [...(contents.get(file) ?? []), path]);
    }
  }
  return contents;
}

/** The nearest file through which all users come; for a few users they themselves, or everybody would load it first. */
function findPlaces(ways: string[][]): string[] {
  const users = ways.map(way => way.at(-1)!);
  const nearest = ways.reduce(intersection).at(-1)!;
  // Whatever a user brings is there for the files that it fetches.
  const separateUsers = ways.filter(way => intersection(way, users).length === 1).map(way => way.at(-1)!);
  return separateUsers.length > FEW ? [nearest] : separateUsers;
}

/** For each file those that are there whenever it loads, in the order of their loading, and itself. */
function findWays(files: Map<string, SiteFile>, firstFile: string) {
  const paths = [...files.keys()];
  const ways = new Map(paths.map(path => [path, path === firstFile ? [path] : paths]));
  for (let hasChanged = true; hasChanged; ) {
    hasChanged = false;
    for (const path of paths.slice(1)) {
      const allFetchers = paths.filter(other => other !== path && files.get(other)!.fetches.has(path));
      const otherFetchers = allFetchers.filter(other => !files.get(other)!.isWhole);
      const fetchers = otherFetchers.length > 0 ? otherFetchers : allFetchers;
      const way = [...fetchers.map(other => ways.get(other)!).reduce(intersection), path];
      hasChanged ||= way.length !== ways.get(path)!.length;
      ways.set(path, way);
    }
  }
  return ways;
}
