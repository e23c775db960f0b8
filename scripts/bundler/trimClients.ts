import {join} from 'node:path';
import {buildSync} from 'esbuild';

/** Modules that hand on the little we use of a large package. */
const clients = [
  'services/analyticsClient/eventClient',
  'services/errorReporting/reportClient',
  'view/hooks/reactRedux',
];

/**
 * Makes small modules of them, since Metro takes packages whole. Gives the path of the small module for that of the
 * source.
 */
export function trimClients(project: string): Map<string, string> {
  const [source, target] = [join(project, 'src'), join(project, 'node_modules/.cache/clients')];
  buildSync({
    bundle: true,
    conditions: ['production', 'import'],
    define: {'process.env.NODE_ENV': '"production"'},
    // Everybody has to share the one there is.
    external: ['react'],
    entryPoints: clients.map(client => join(source, `${client}.ts`)),
    format: 'esm',
    outbase: source,
    outdir: target,
    target: 'es2020',
  });
  return new Map(clients.map(client => [join(source, `${client}.ts`), join(target, `${client}.js`)]));
}
