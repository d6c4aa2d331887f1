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

export type PlatformRequest = {
  method: string;
  url: string;
  body?: unknown;
  base?: string;
  /** Who is signed in on the phone that asks. */
  userLoginId?: string | undefined;
};
export type PlatformAnswer = { status: number; body: unknown; log?: string };

/** The envelope of a success; `message` is what users would read, so it stays empty. */
export const ok = <Data>(data?: Data): ApiResponse<Data> => ({ errorCode: 0, data: data ?? null, message: '' });

export const refused = (errorCode: number, message: string): ApiResponse<never> => ({ errorCode, data: null, message });

type Operation = { route: string; names: string[]; answer: Routes[string] };
/** The operations by method and the segments of their path; a parameter's segment is ":". */
type Branch = { next: Map<string, Branch>; operation?: Operation };

const newBranch = (): Branch => ({ next: new Map() });

const segmentsOf = (route: string) => {
  const [method = '', path = ''] = route.split(' ');
  return [method, ...path.split('/').slice(1)];
};

const add = (root: Branch, route: string, answer: Routes[string]) => {
  const names: string[] = [];
  let branch = root;
  for (const segment of segmentsOf(route)) {
    const isParameter = segment.startsWith(':');
    if (isParameter) names.push(segment.slice(1));
    const key = isParameter ? ':' : segment;
    const next = branch.next.get(key) ?? newBranch();
    branch.next.set(key, next);
    branch = next;
  }
  if (branch.operation) throw new Error(`Two operations answer the same requests: ${branch.operation.route}, ${route}`);
  branch.operation = { route, names, answer };
};

type Found = { operation: Operation; values: string[] };

/** A fixed segment goes before a parameter, whatever the order in which the operations were named. */
const find = (branch: Branch, [segment, ...rest]: string[]): Found | undefined => {
  if (segment === undefined) return branch.operation && { operation: branch.operation, values: [] };
  const fixed = branch.next.get(segment);
  const found = fixed && find(fixed, rest);
  if (found || segment === '') return found;
  const free = branch.next.get(':');
  const behind = free && find(free, rest);
  return behind && { ...behind, values: [segment, ...behind.values] };
};

/** One function from request to answer, free of any server. */
export const createRouter = (areas: Routes[]) => {
  const root = newBranch();
  for (const routes of areas) {
    for (const [route, answer] of Object.entries(routes)) add(root, route, answer);
  }
  return ({ method, url, body, base = 'http://platform' }: PlatformRequest): PlatformAnswer => {
    const { pathname, searchParams } = new URL(url, 'http://platform');
    const found = find(root, segmentsOf(`${method.toUpperCase()} ${pathname}`));
    if (!found) {
      const log = `404 ${method} ${pathname}`;
      return { status: 404, body: refused(404, log), log };
    }
    const { operation, values } = found;
    const answered: PlatformAnswer = { status: 200, body: undefined };
    answered.body = operation.answer({
      params: Object.fromEntries(operation.names.map((name, index) => [name, decodeURIComponent(values[index] ?? '')])),
      query: Object.fromEntries(searchParams),
      body: (body ?? {}) as Record<string, unknown>,
      base,
      log: (line) => {
        answered.log = line;
      },
    });
    return answered;
  };
};
