import type { Change } from '#/core/async/useRecord';
import { Toast } from '#/core/host/Toast';
import { endEditing } from '#/ui/fields/TextInput';
import type { CarBrandValue } from './carEntry';

/**
 * Leaves the field that is typed into, before a form is sent. Gives false when a brand that was typed and not chosen has
 * gone with it: the surveyor has to see that first.
 */
export const endCarEntry = async ({ read, change }: { read: () => CarBrandValue; change: Change<CarBrandValue> }) => {
  const { typedBrand } = read();
  await endEditing();
  if (typedBrand === undefined) return true;
  change({ typedBrand: undefined });
  if (typedBrand === read().carInfo.carBrandName) return true;
  // The field may be out of sight.
  Toast.info('请输入/选择品牌');
  return false;
};
