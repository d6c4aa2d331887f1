import type { IncomingMessage, ServerResponse } from 'node:http';
import { createPlatform, type Platform } from './createPlatform';

const MAX_SESSIONS = 200;
/** How long a slow network takes, in milliseconds. */
const SLOW = 2000;
const sessions = new Map<string, Platform>();

const cookiesOf = (request: IncomingMessage) =>
  Object.fromEntries((request.headers.cookie ?? '').split('; ').map((cookie) => cookie.split('=') as [string, string]));

const platformOf = (session: string) => {
  const platform = sessions.get(session) ?? createPlatform();
  // The session used last stands last; the first one goes when there are too many.
  sessions.delete(session);
  sessions.set(session, platform);
  const [oldest] = sessions.keys();
  if (sessions.size > MAX_SESSIONS && oldest) sessions.delete(oldest);
  return platform;
};

const readBody = async (request: IncomingMessage) => {
  const pieces: Buffer[] = [];
  for await (const piece of request) pieces.push(piece as Buffer);
  const content = Buffer.concat(pieces);
  const type = request.headers['content-type'] ?? '';
  if (type.startsWith('multipart/form-data')) {
    const form: unknown = await new Response(content, { headers: { 'Content-Type': type } }).formData();
    return Object.fromEntries(form as Iterable<[string, unknown]>);
  }
  const text = content.toString();
  try {
    return text ? JSON.parse(text) : undefined;
  } catch {
    return text;
  }
};

/** Answers what comes under /platform, each browser session from a platform of its own. */
export const servePlatform = async (request: IncomingMessage, response: ServerResponse) => {
  // The phone's page brings its session along; whoever else asks shares one.
  const { session = 'shared', network, user: userLoginId } = cookiesOf(request);
  if (network === 'none') {
    request.socket.destroy();
    return;
  }
  const url = request.url ?? '/';
  const body = await readBody(request);
  const base = `${request.headers['x-forwarded-proto'] ?? 'http'}://${request.headers.host}/platform`;
  const answer = platformOf(session).answer({ method: request.method ?? 'GET', url, body, base, userLoginId });
  if (network === 'slow') await new Promise((resolve) => setTimeout(resolve, SLOW));
  response.statusCode = answer.status;
  if (answer.log) response.setHeader('Platform-Log', encodeURIComponent(answer.log));
  if (answer.body instanceof Blob) {
    response.setHeader('Content-Type', answer.body.type);
    response.end(Buffer.from(await answer.body.arrayBuffer()));
  } else {
    response.setHeader('Content-Type', 'application/json; charset=utf-8');
    response.end(JSON.stringify(answer.body));
  }
};
