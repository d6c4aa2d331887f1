/*
 * Builds the two kinds of request for logistics out of carts, addresses and warehouses. The
 * returnGetLogisticsParams functions ask what can be chosen: they list warehouses through
 * facilityInfo, each with the goods that leave it, and mark the one that is asked about. The
 * getStoreAndInquiryInfo functions ask for defaults and list goods by store, with the warehouse on
 * each line. Nothing is sent or stored here, and the inputs are left unchanged.
 */
import { pick } from 'es-toolkit/object/pick';
import { isEmpty } from '#/core/format/values';
import type { CartSettleStore } from '#/features/order-services/inquiry-cart/cartSettleRecords';
import type { PostalAddress } from '#/services/PostalAddress';
import type {
  BatchLogisticsRequest,
  DefaultLogisticsRequest,
  ItemAttribute,
  LogisticsBusiness,
  PreOrderCart,
  PreOrderCartItem,
} from '#/services/preOrderRecords';
import type { Facility } from './stations';

/**
 * Taken from the request type by index, so that these shapes follow it when it changes.
 */
type FacilityInfo = BatchLogisticsRequest['facilityInfoList'][number];
type Product = FacilityInfo['products'][number];
export type Address = Partial<PostalAddress>;

export const LogisticsBusinessType = { MALL: 'MALL', INQUIRY: 'INQUIRY' } as const;

/** A receiver's address as logistics are asked for with it. */
export const transformationAddressRequestParams = (address: Address = {}) =>
  isEmpty(address)
    ? {}
    : {
        ...pick(address, [
          'provinceGeoId',
          'provinceGeoName',
          'cityGeoId',
          'cityGeoName',
          'countyGeoId',
          'countyGeoName',
          'villageGeoId',
          'villageGeoName',
          'address',
          'latitude',
          'longitude',
        ]),
        addressId: address.id,
      };

/**
 * The flags are judged by truthiness: undefined, null and 0 give N. A non-empty string counts as
 * true, even the string 'N', so pass a real flag.
 */
export const getItemAttrs = (isLandedPrice: unknown, isItemInvoice: unknown): ItemAttribute[] => [
  { attributeType: 'WECHAT_USER_NEEDS_ITEM_ID', attributeValue: 'N' },
  { attributeType: 'WECHAT_MAINTENANCE_PRODUCT_ID', attributeValue: 'N' },
  { attributeType: 'LANDED_PRICE', attributeValue: isLandedPrice ? 'Y' : 'N' },
  { attributeType: 'ITEM_INVOICE', attributeValue: isItemInvoice ? 'Y' : 'N' },
];

/** What stands in a cart. Each line says what the whole cart comes to. */
const productsOf = (cart: PreOrderCart, isWanted: (item: PreOrderCartItem) => boolean = () => true) =>
  cart.items.filter(isWanted).map(
    (item) =>
      ({
        productId: item.productId,
        quantity: item.quantity,
        productPrice: item.price,
        itemTotalAmount: cart.totalAmount,
        invoiceType: cart.invoiceType,
        itemAttrs: getItemAttrs(item.isLandedPrice, item.isItemInvoice),
      }) as Product,
  );

/**
 * Here facilityId is the warehouse that is asked about, not necessarily the one a line ships from.
 */
type Store = { storeId: string; facilityId: string; businessType: LogisticsBusiness; address: Address };

/**
 * Takes two warehouse ids: `asked` is what the question is about, `facilityId` is the one this
 * entry describes. The flag is true where they agree, and requestBatchLogisticsData looks up the
 * default by it, so the asked warehouse has to be among the entries.
 */
const facilityInfo = (
  { storeId, facilityId: asked, businessType }: Omit<Store, 'address'>,
  postalAddress: Record<string, unknown>,
  facilityId: string,
  products: Product[],
): FacilityInfo => ({
  postalAddress,
  originSource: 'buyer',
  supplierCompanyCode: storeId,
  facilityId,
  storeId,
  facilityFlag: facilityId === asked,
  businessType,
  products,
});

/** For one product that is ordered by itself. */
export const returnGetLogisticsParams = ({ cart, address, ...store }: Store & { cart?: PreOrderCart }) => ({
  facilityInfoList: [
    facilityInfo(store, transformationAddressRequestParams(address), store.facilityId, cart ? productsOf(cart) : []),
  ],
});

/**
 * The supplier's code is given apart from the cart's storeId. The builder below spreads
 * facilityInfo first and sets supplierCompanyCode after it, because facilityInfo fills that field
 * with the storeId.
 */
type MallStore = { postalAddress: object; supplierCompanyCode: string; facilities: Facility[] };

/** For a store of the mall's cart. */
export const returnGetLogisticsParamsForMallCart = (
  { postalAddress, supplierCompanyCode, facilities }: MallStore,
  asked: string,
  cart: PreOrderCart,
) => ({
  facilityInfoList: facilities.map(({ facilityId }) => ({
    ...facilityInfo(
      { storeId: cart.storeId, facilityId: asked, businessType: LogisticsBusinessType.MALL },
      postalAddress as Record<string, unknown>,
      facilityId,
      productsOf(cart, (item) => item.choiceFaclityId === facilityId),
    ),
    supplierCompanyCode,
  })),
});

/** For a store whose quotes are ordered. */
export const returnGetLogisticsParamsForInquiry = ({
  cart,
  item: { stations },
  address,
  inquiryId,
  ...store
}: Store & { cart: PreOrderCart; item: { stations: Facility[] }; inquiryId: string | undefined }) => ({
  facilityInfoList: stations.map(({ facilityId }) => {
    // The same test picks the products and the quotes, which keeps the two lists in step.
    const ships = (line: PreOrderCartItem) => line.choiceFaclityId === facilityId;
    // Products are paired with quotes by position. If the cart's lines ship from A, B and A, then
    // for A this holds the first and third line, and the product at index 1 gets the third line's
    // quotedId. A different filter or order on either side would mix up the ids.
    const quoted = cart.items.filter(ships);
    return facilityInfo(
      store,
      transformationAddressRequestParams(address),
      facilityId,
      productsOf(cart, ships).map(
        (product, index) => ({ ...product, userNeedsItemId: quoted[index]?.quotedId, inquiryId }) as Product,
      ),
    );
  }),
});

/**
 * Starts from 0, so an empty list sums to 0.
 */
const sumOf = (numbers: number[]) => numbers.reduce((sum, number) => sum + number, 0);

type CartStore = {
  /**
   * The names matter as much as the ids: a product is put under the warehouse whose name equals
   * its own facilityName, and one that matches no name is left out of the request.
   */
  facilitys: Facility[];
  facilityId: string;
  storeItem: CartSettleStore;
  /**
   * Passed on as it is, so it must already have the form that the request needs.
   */
  postalAddress: Record<string, unknown>;
  storeId: string;
};

/** For a store of the inquiry cart. A line knows its warehouse by name alone. */
export const returnGetLogisticsParamsForInquiryCart = ({
  facilitys,
  facilityId: asked,
  storeItem: { inquiryIds, settleInquiryItems },
  postalAddress,
  storeId,
}: CartStore) => ({
  facilityInfoList: facilitys.map(({ facilityId, facilityName }) =>
    facilityInfo(
      { storeId, facilityId: asked, businessType: LogisticsBusinessType.INQUIRY },
      postalAddress,
      facilityId,
      inquiryIds.flatMap((inquiryId) => {
        // An inquiry without a record gives no lines and so adds no products, instead of failing.
        const { settleProductsItems = [], invoiceType } = settleInquiryItems[inquiryId] ?? {};
        // Summed before the lines are split by warehouse, so each line tells the total of its
        // whole inquiry. Two pieces at 10 from A and one at 5 from B give 25 on both lines. The
        // total uses buyerPrice, while productPrice below is taken from price.
        const itemTotalAmount = sumOf(settleProductsItems.map(({ buyerPrice, quantity }) => buyerPrice * quantity));
        return settleProductsItems
          .filter((product) => product.facilityName === facilityName)
          .map(
            (product) =>
              ({
                quantity: product.quantity,
                productId: product.originalId,
                inquiryId,
                userNeedsItemId: product.userNeedsItemId,
                itemTotalAmount,
                productPrice: product.price,
                itemId: product.settleItemId,
                invoiceType,
                itemAttrs: getItemAttrs(product.isLandedPrice, product.isItemInvoice),
              }) as Product,
          );
      }),
    ),
  ),
});

type StoreInfo = DefaultLogisticsRequest['storeAndInquiryInfo'];

/**
 * The one inquiryId goes onto the lines of all the carts, so carts that belong to different
 * inquiries need separate calls.
 */
export const getStoreAndInquiryInfoForShoppingMall = (carts: PreOrderCart[], inquiryId = ''): StoreInfo =>
  carts.map(({ storeId, items, invoiceType }) => ({
    storeId,
    products: items.map((item) => ({
      id: item.productId,
      quantity: item.quantity,
      inquiryId,
      facilityId: item.choiceFaclityId,
      userNeedsItemId: item.quotedId ?? '',
      invoiceType,
      productPrice: item.price,
      itemAttrs: getItemAttrs(item.isLandedPrice, item.isItemInvoice),
    })) as StoreInfo[number]['products'],
  }));

export const getStoreAndInquiryInfoForInquiryCart = (
  storeIds: string[],
  stores: Partial<Record<string, CartSettleStore>>,
): StoreInfo =>
  storeIds.map((storeId) => {
    // A store that is not in the map still gets an entry, with no products, so the result has one
    // entry for each id in the same order. The defaults replace undefined but not null, which is
    // why facilitys is read with `?.` below.
    const { inquiryIds = [], settleInquiryItems = {}, facilitys = [] } = stores[storeId] ?? {};
    return {
      storeId,
      products: inquiryIds.flatMap((id) => {
        // The record's own inquiryId goes first, and the key it was looked up by stands in when
        // the record has none.
        const { inquiryId = id, invoiceType, settleProductsItems = [] } = settleInquiryItems[id] ?? {};
        // A line carries only the name of its warehouse, so the id is looked up by name. If two
        // warehouses share a name, the first one is taken.
        return settleProductsItems.map((product) => ({
          id: product.originalId,
          quantity: product.quantity,
          inquiryId,
          facilityId: facilitys?.find(({ facilityName }) => facilityName === product.facilityName)?.facilityId ?? '',
          userNeedsItemId: product.userNeedsItemId,
          invoiceType,
          productPrice: product.price,
          itemId: product.settleItemId,
          itemAttrs: getItemAttrs(product.isLandedPrice, product.isItemInvoice),
        }));
      }) as StoreInfo[number]['products'],
    };
  });
