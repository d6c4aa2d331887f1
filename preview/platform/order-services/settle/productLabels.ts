import type { ProductLabelRequest } from '#/features/order-services/settle/labelRequests';
import { at, repairedCars } from '../../repairs';

const needs = ['刹车皮', '左大灯', '机滤', '空调格', '前杠（带雾灯框，颜色要和车身一样的，麻烦先拍照确认）', '水箱'];

export const brakeKit = {
  suiteTypeCode: 'BRAKE',
  suiteTypeName: '刹车保养',
  remark: '含安装螺丝',
  products: [
    { partName: '刹车片', partCodeTrim: '0446502200', quantity: 4 },
    { partName: '磨损传感器', partCodeTrim: '8954502010', quantity: 1 },
    { partName: '卡钳导向销修理包（左右通用）', partCodeTrim: '0447942080', quantity: 2 },
  ],
};

const pictures = [
  { resourceType: 'PICTURE', resourceValue: 'https://example.com/part.jpg', photoDescription: null },
  {
    resourceType: 'VIDEO',
    resourceValue: 'https://example.com/part.mp4',
    photoDescription: 'https://example.com/part.jpg',
  },
];

/** What is known of ordered parts beside their price, by their place in the order: awkward where it can be. */
export const labelProducts = (
  { products }: ProductLabelRequest,
  /** What was asked for with a quote that was bought here. */
  needOf: (productId: string) => string | undefined,
) =>
  products.map(({ productId, productsetCode }, position) => {
    const need = needOf(productId);
    if (need) {
      const { carModelInfo } = at(repairedCars, 0);
      return { productId, userNeedName: need, carModelName: carModelInfo, originalPartsNums: [productsetCode] };
    }
    const isKit = position === 0 || position === 3;
    return {
      productId,
      userNeedName: at(needs, position),
      carModelName: '比亚迪 秦 2018款 DM 1.5T 智联尊尚型',
      engineType: position % 2 ? null : '1.5T',
      productType: position === 1 ? 'DISPATCH_GOODS' : 'FINISHED_GOODS',
      arrivalTime: position === 1 ? 3 : null,
      originalPartsNums: position === 0 ? [productsetCode, '5QD164411B', '5QD164412'] : [productsetCode],
      replacePartsNum: position === 0 ? '04465-02220' : null,
      isSuite: isKit,
      suiteDetailInfo: isKit ? { suiteDetail: brakeKit } : null,
      productSetName: '刹车保养套件',
      productSetCode: 'KIT-0446',
      productSetImgs: null,
      products: [{ productName: '前刹车片', productCode: '04465-02200', productCount: 1 }],
      descriptions: position === 1 ? '边角有轻微划痕，不影响使用' : '',
      imageAndDescInfos: position === 1 ? pictures : null,
    };
  });
