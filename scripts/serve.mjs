import {createReadStream, existsSync, readFileSync, statSync} from 'node:fs';
import {createServer} from 'node:http';
import {extname, join, normalize} from 'node:path';
import {createGzip} from 'node:zlib';

const types = {
  '.css': 'text/css',
  '.html': 'text/html',
  '.js': 'text/javascript',
  '.json': 'application/json',
  '.png': 'image/png',
  '.svg': 'image/svg+xml',
  '.ttf': 'font/ttf',
  '.woff2': 'font/woff2',
};

/**
 * Serves an exported web build as its host does: with the headers that came with it, and every address that is no
 * file is the application's own.
 */
export function serve(folder, port) {
  const rules = readHeaderRules(join(folder, '_headers'));
  const server = createServer((request, response) => {
    const path = readPath(request.url);
    const file = path && join(folder, path);
    const isFile = file && existsSync(file) && statSync(file).isFile();
    if (!isFile && (!path || extname(path))) {
      response.writeHead(path ? 404 : 400).end();
      return;
    }
    const served = isFile ? file : join(folder, 'index.html');
    const type = types[extname(served)] ?? 'application/octet-stream';
    const headers = {'Content-Type': type};
    for (const rule of rules) if (rule.pattern.test(path)) Object.assign(headers, rule.headers);
    const content = createReadStream(served);
    // Servers of live pages compress what is text, and measurements have to see the same.
    if (/text|json|svg/.test(type) && /gzip/.test(request.headers['accept-encoding'])) {
      response.writeHead(200, {...headers, 'Content-Encoding': 'gzip'});
      content.pipe(createGzip()).pipe(response);
    } else {
      response.writeHead(200, headers);
      content.pipe(response);
    }
  });
  return new Promise(resolve => server.listen(port, () => resolve(server)));
}

/** The path of an address; none for a malformed one. */
function readPath(address) {
  try {
    return normalize(decodeURIComponent(new URL(address, 'http://localhost').pathname));
  } catch {
    return null;
  }
}

/** Reads a `_headers` file: a line for the addresses, where "*" stands for anything and ":name" for one step, then theirs. */
function readHeaderRules(file) {
  if (!existsSync(file)) return [];
  return readFileSync(file, 'utf8')
    .trim()
    .split('\n\n')
    .map(rule => {
      const [path, ...lines] = rule.split('\n');
      const pattern = path.replaceAll('.', '\\.').replaceAll('*', '.*').replace(/:\w+/g, '[^/]+');
      return {
        pattern: new RegExp(`^${pattern}$`),
        headers: Object.fromEntries(lines.map(line => line.trim().split(/: (.*)/, 2))),
      };
    });
}
