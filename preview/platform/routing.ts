import type { ApiResponse } from '#/core/http/ApiResponse';

export type Call = {
  /** The values of the path's `:names`. */
  params: Record<string, string>;
  query: Record<string, string>;
  body: Record<string, unknown>;
  /** The platform's own address, for links to what it serves. */
  base: string;
  /** Writes a line into the preview's log. */
  log: (line: string) => void;
};

/** Operations by method and path, as 'PUT /address/:id'. What they give is the answer's body: a record, or a file. */
export type Routes = Record<string, (call: Call) => unknown>;

export type PlatformRequest = { method: string; url: string; body?: unknown; base?: string };
export type PlatformAnswer = { status: number; body: unknown; log?: string };

/** The envelope of a success; `message` is what users would read, so it stays empty. */
export const ok = <Data>(data?: Data): ApiResponse<Data> => ({ errorCode: 0, data: data ?? null, message: '' });

export const refused = (errorCode: number, message: string): ApiResponse<never> => ({ errorCode, data: null, message });

type Compiled = { method: string; pattern: RegExp; names: string[]; answer: Routes[string] };

const compile = (routes: Routes): Compiled[] =>
  Object.entries(routes).map(([route, answer]) => {
    const [method = '', path = ''] = route.split(' ');
    const names = [...path.matchAll(/:(\w+)/g)].map(([, name]) => name ?? '');
    return { method, names, answer, pattern: new RegExp(`^${path.replace(/:\w+/g, '([^/]+)')}$`) };
  });

/** One function from request to answer, free of any server. */
export const createRouter = (routes: Routes) => {
  const compiled = compile(routes);
  return ({ method, url, body, base = 'http://platform' }: PlatformRequest): PlatformAnswer => {
    const { pathname, searchParams } = new URL(url, 'http://platform');
    for (const { method: expected, pattern, names, answer } of compiled) {
      const values = expected === method.toUpperCase() ? pattern.exec(pathname) : null;
      if (!values) continue;
      const params = Object.fromEntries(
        names.map((name, index) => [name, decodeURIComponent(values[index + 1] ?? '')]),
      );
      const answered: PlatformAnswer = { status: 200, body: undefined };
      answered.body = answer({
        params,
        query: Object.fromEntries(searchParams),
        body: (body ?? {}) as Record<string, unknown>,
        base,
        log: (line) => {
          answered.log = line;
        },
      });
      return answered;
    }
    const log = `404 ${method} ${pathname}`;
    return { status: 404, body: refused(404, log), log };
  };
};
