import type { IncomingMessage, ServerResponse } from 'node:http';
import { type Connect, type Plugin, runnerImport } from 'vite';

type Serve = (request: IncomingMessage, response: ServerResponse) => Promise<void>;

const answering =
  (load: () => Promise<{ servePlatform: Serve }>): Connect.NextHandleFunction =>
  async (request, response, next) => {
    // The shell shares some of the platform's sample data: those modules are no requests to it.
    if (/\.ts(\?|$)/.test(request.url ?? '')) {
      next();
      return;
    }
    try {
      await (await load()).servePlatform(request, response);
    } catch (error) {
      // A page that was closed waits for no answer.
      if (!response.destroyed) next(error);
    }
  };

/** Serves the platform's answers on the preview's own port. */
export const platform = (): Plugin => ({
  name: 'platform',
  configureServer(server) {
    server.middlewares.use(
      '/platform',
      answering(() => server.ssrLoadModule('/platform/server.ts') as Promise<{ servePlatform: Serve }>),
    );
  },
  configurePreviewServer(server) {
    const loaded = runnerImport<{ servePlatform: Serve }>(`${server.config.root}/platform/server.ts`, {
      root: server.config.root,
      resolve: { tsconfigPaths: true },
    }).then(({ module }) => module);
    server.middlewares.use(
      '/platform',
      answering(() => loaded),
    );
  },
});
