import {createServer, type IncomingMessage, type ServerResponse} from 'node:http';
import type {AddressInfo} from 'node:net';
import {text} from 'node:stream/consumers';
import {CARD_PROGRAM} from '#/constants/card';
import {convertSearchToParams} from '#/services/urls';
import {createControl, type ReceivedRequest, type Rule} from './control';
import {createMembers} from './members';
import {patternOf} from './patternOf';
import {Refusal} from './refusal';
import {accountRoutes} from './routes/account';
import {memberRoutes} from './routes/member';
import {moneyRoutes} from './routes/money';
import {openRoutes} from './routes/open';
import {createSessions} from './sessions';
import {withWireKeys} from './wireKeys';

interface TestServerOptions {
  /** Any free port when missing. */
  port?: number;
  /** For e-mail addresses that name no persona. */
  persona?: string;
  cardProgram?: CARD_PROGRAM;
}

const memberCalls = Object.entries({...accountRoutes, ...moneyRoutes, ...memberRoutes}).map(
  ([route, answer]) => ({answer, pattern: patternOf(route)}),
);

/**
 * A back-end for tests and for work without the real one: it speaks the same wire form over real HTTP and
 * answers from the records of the personas. `control` makes requests fail or wait and tells what was received;
 * other processes reach it at "/test-control" (POST a rule, PUT whose requests to release, GET the requests, DELETE to start afresh).
 */
export async function startTestServer(options: TestServerOptions = {}) {
  const {port = 0, persona = '201', cardProgram = CARD_PROGRAM.TOVRA_2} = options;
  const control = createControl();
  const members = createMembers({persona, cardProgram});
  const sessions = createSessions(members);
  const openCalls = openRoutes(members, sessions);

  function reset() {
    control.clear();
    members.reset();
    sessions.endAll();
  }

  function answerControl({body, method}: ReceivedRequest): unknown {
    if (method === 'POST') return control.addRule(body as Rule);
    if (method === 'PUT') return control.release((body as {email: string}).email);
    return method === 'DELETE' ? reset() : control.requests;
  }

  async function answer(request: ReceivedRequest): Promise<unknown> {
    const {body, headers, method, path} = request;
    const call = {
      authorization: headers.authorization as string,
      body,
      query: convertSearchToParams(request.query),
    };
    const route = `${method} ${path}`;
    const openCall = openCalls[route];
    if (openCall) return openCall({...call, host: headers.host as string});

    const {member, needsCode} = sessions.sessionOf(call.authorization);
    if (needsCode) throw new Refusal(403, {reason: 'mfa'});
    for (const {answer, pattern} of memberCalls) {
      const match = pattern.exec(route);
      if (match) return answer({...call, member, path: decodeAll(match.groups)});
    }
    throw new Refusal(404, {message: `No such resource: ${route}`});
  }

  const server = createServer(async (incoming, response) => {
    allowOtherOrigins(incoming, response);
    // On a connection that served before, browsers repeat a request whose answer is cut off, and no test would see it.
    response.setHeader('Connection', 'close');
    if (incoming.method === 'OPTIONS') return void response.writeHead(204).end();
    try {
      const request = {...(await read(incoming)), email: sessions.emailOf(incoming.headers.authorization)};
      const isControl = request.path === 'test-control';
      const ownAnswer = async () => withWireKeys(await control.answer(request, () => answer(request)));
      send(response, 200, isControl ? answerControl(request) : await ownAnswer());
    } catch (error) {
      const refusal = error instanceof Refusal ? error : new Refusal(500, {message: String(error)});
      if (refusal.status === 0) incoming.socket.destroy();
      else send(response, refusal.status, withWireKeys(refusal.body));
    }
  });
  await new Promise<void>((resolve, reject) => {
    server.once('error', reject);
    server.listen(port, resolve);
  });

  return {
    url: `http://localhost:${(server.address() as AddressInfo).port}/`,
    control,
    /** Forgets rules, requests, sessions and what members have changed. */
    reset,
    close() {
      server.closeAllConnections();
      return new Promise(resolve => server.close(resolve));
    },
  };
}

async function read(incoming: IncomingMessage): Promise<Omit<ReceivedRequest, 'email'>> {
  // Browsers that take this server for their proxy name the host, too.
  const [path = '', ...query] = (incoming.url ?? '').replace(/^http:\/\/[^/]+/, '').split('?');
  const body = await text(incoming);
  const isJson = incoming.headers['content-type']?.startsWith('application/json');
  return {
    method: incoming.method ?? '',
    path: path.slice(1),
    query: query.join('?'),
    headers: incoming.headers,
    body: (isJson && body ? JSON.parse(body) : body) || undefined,
  };
}

function send(response: ServerResponse, status: number, body: unknown): void {
  const isText = typeof body === 'string';
  response.writeHead(status, {'Content-Type': isText ? 'text/html' : 'application/json'});
  response.end(isText || body === undefined ? body : JSON.stringify(body));
}

/** The web application is served from another port. */
function allowOtherOrigins({headers}: IncomingMessage, response: ServerResponse): void {
  response.setHeader('Access-Control-Allow-Origin', headers.origin ?? '*');
  response.setHeader('Access-Control-Allow-Headers', 'Accept, Authorization, Content-Type');
  response.setHeader('Access-Control-Allow-Methods', 'GET, POST, PUT, PATCH, DELETE');
  response.setHeader('Access-Control-Max-Age', '600');
}

const decodeAll = (parts: Record<string, string> = {}) =>
  Object.fromEntries(Object.entries(parts).map(([name, value]) => [name, decodeURIComponent(value)]));
