import type { HostModules } from '#/core/host/modules';

type Calls = {
  ask: <Value>(module: string, method: string, args: unknown[]) => Promise<Value>;
  record: (kind: string, values?: Record<string, unknown>) => void;
};

/** The host's device services. */
export const deviceModules = ({ ask, record }: Calls) =>
  ({
    ECVinScanModule: {
      startScanVinCode: (type) => ask('ECVinScanModule', 'startScanVinCode', [type]),
      startScanAlbum: () => ask('ECVinScanModule', 'startScanAlbum', []),
    },
    ECLocation: { requestMapLocation: () => ask('ECLocation', 'requestMapLocation', []) },
    ECLog: {
      info: (text) => record('log', { level: 'info', text }),
      error: (text) => record('log', { level: 'error', text }),
    },
  }) satisfies Partial<HostModules>;
