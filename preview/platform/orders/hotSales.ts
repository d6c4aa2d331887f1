import { photoOf } from '../pictures/pictures';
import { ok, type Routes } from '../routing';

const products = [
  {
    productId: 'P9001',
    imageUri: photoOf('刹车片'),
    productName: '前刹车片 陶瓷配方 低噪音 适用于大众迈腾B8 帕萨特 途观L 奥迪A4L等多款车型（一套四片）',
    partNumber: 'BS-0986AB3792-CERAMIC-LONG',
    originalParts: Array.from({ length: 9 }, (_, index) => `8W0 698 151 ${'ABCDEFGHJ'[index]}`),
    price: 268.5,
  },
  {
    productId: 9002,
    imageUri: photoOf('机滤'),
    productName: '机油滤清器',
    partNumber: null,
    originalParts: ['06L115562B'],
    price: '32.00',
  },
  { productId: null, imageUri: null, productName: '雨刮片 & 胶条', originalParts: null, price: null },
];

export const hotSaleRoutes: Routes = {
  'GET /products/hot_sale_list': () => ok({ hotSaleProductList: products }),
};
