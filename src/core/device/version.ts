import { EnvConfig } from '#/core/host/EnvConfig';

/** The readable version of the host app, such as "2.6.10"; empty when the host does not tell it. */
export const getAppVersion = () => EnvConfig.appVersion ?? '';

const pieces = (version: string) => version.split('.').map((piece) => Number.parseInt(piece, 10) || 0);

export const isLessThenVersion = (version = '2.6.0') => {
  const [own, other] = [pieces(getAppVersion()), pieces(version)];
  const differing = [0, 1, 2].find((place) => (own[place] ?? 0) !== (other[place] ?? 0));
  return differing !== undefined && (own[differing] ?? 0) < (other[differing] ?? 0);
};

/** "2.6.10" as the number 20610. */
export const toVersionCode = (version: string) => {
  const [major = '0', minor = '0', patch = '0'] = version.split('.');
  return Number([major, minor, patch].map((piece) => piece.padStart(2, '0')).join(''));
};
