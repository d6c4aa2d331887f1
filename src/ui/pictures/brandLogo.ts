import { EnvConfig } from '#/core/host/EnvConfig';

/** The address of a car brand's logo. */
export const getBrandImageFromId = (brandId: number | string) =>
  `${EnvConfig.pictureStore ?? ''}/brand_logo/${brandId}.png`;
