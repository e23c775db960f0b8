import {createReadStream, existsSync, statSync} from 'node:fs';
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

/** Serves an exported web build: every address that is no file is the application's own. */
export function serve(folder, port) {
  const server = createServer((request, response) => {
    const path = normalize(decodeURIComponent(new URL(request.url, 'http://localhost').pathname));
    const file = join(folder, path);
    const isFile = existsSync(file) && statSync(file).isFile();
    if (!isFile && extname(path)) {
      response.writeHead(404).end();
      return;
    }
    const served = isFile ? file : join(folder, 'index.html');
    const type = types[extname(served)] ?? 'application/octet-stream';
    const content = createReadStream(served);
    // Servers of live pages compress what is text, and measurements have to see the same.
    if (/text|json|svg/.test(type) && /gzip/.test(request.headers['accept-encoding'])) {
      response.writeHead(200, {'Content-Encoding': 'gzip', 'Content-Type': type});
      content.pipe(createGzip()).pipe(response);
    } else {
      response.writeHead(200, {'Content-Type': type});
      content.pipe(response);
    }
  });
  return new Promise(resolve => server.listen(port, () => resolve(server)));
}
