/*
 * Runs the real store against intercepted answers, one kit id per shape of answer. The final
 * comparison of the whole `productSets` state shows both what was kept and that the refused id
 * left no entry.
 */
import { AppStore } from '#/store/AppStore';
import { testPlatform } from '#preview/testing/seams';
import { productSetActions } from './productSetActions';

const kit = { products: [{ productCode: 'A 1', productName: '前刹车片', productCount: 2 }] };
const answerWith = (body: unknown) => testPlatform.intercept(() => ({ status: 200, body }));
const load = (id: string) => AppStore.dispatch(productSetActions.updateProductSets('VIN', id));

it('keeps a kit that came, in the envelope or bare, and no refusal', async () => {
  answerWith({ errorCode: 0, data: kit });
  await load('wrapped');
  answerWith(kit);
  await load('bare');
  // Status 200 with null data: the refusal shows only in the body.
  answerWith({ errorCode: 716, data: null, message: '暂无数据' });
  await expect(load('refused')).rejects.toThrow();
  expect(AppStore.getState().productSets).toEqual({ wrapped: kit, bare: kit });
});
