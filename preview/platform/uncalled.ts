import { type Call, ok, type Routes } from './routing';

/** Operations that the services offer and no screen calls. One that gets an answer of its own is taken out here. */
const operations = `
GET /orders/:id/detail
POST /orders/order
POST /orders
PUT /orders/:id/cancel
GET /orders/:id/logistics
GET /orders/status_count
POST /evaluations
GET /evaluations/level_info
GET /evaluations/list
GET /evaluations/detail_info
POST /orders/area_filter
POST /orders/submit_vertified_order
GET /orders/order_result/:id
POST /inquiry-cart/settle/v2
POST /coupons/free_mail/available
GET /orders/check_sign_contract/:id
POST /orders/sign_contract
GET /aggregate/unauthorized/use_times
PUT /aggregate/unauthorized/update_product_viewed_times
GET /terminal-v1/public/area
GET /velkwallet_v2/cities
GET /velkwallet_v2/bank_list
GET /velkwallet_v2/city_by_name
GET /terminal-v1/mobile/agreements/invoice/enabled
GET /terminal-v1/mobile/agreements/invoice
POST /terminal-v1/mobile/agreements/invoice
GET /terminal-v1/mobile/agreements/invoice-enable/order-quantity/condition
POST /terminal-v1/mobile/agreements/generate-relationship-certificate
POST /mobile/agreements/generate-agent
POST /mobile/agreements/sign-agent/:id
POST /mobile/agreements/company-profiles-draft
POST /mobile/agreements/white-note-profile
POST /mobile/agreements/pdf-to-image
POST /mobile/agreements/analysis/id-card
POST /mobile/agreements/contract/refuse
GET /agreements/contract_url
GET /agreements/company_profile
GET /agreements/intend_sign
GET /agreements/guarantee_sign_state
GET /agreements/detail
GET /agreements/authourization_url
GET /agreements/identification_result
GET /agreements/qrcode
GET /agreements/companyprofiles/legalperson
POST /agreements/companyprofiles/legalperson
POST /agreements/intend_sign_agreement
POST /agreements/sign_picture_link
POST /agreements/debit_card_ocr
POST /agreements/check_debit_info
POST /agreements/id_card_info
POST /agreements/company_profiles_draft
POST /agreements/company_profiles
GET /companies/three_elements_check
POST /financial_joint/contract
POST /financial_joint/contract/sign
POST /financial_joint/signed_contract
GET /financial_joint/options
PUT /perferences/:id
GET /perferences/app_config
GET /propagation/customergroups/exist
GET /propagation/coupons
GET /propagation/no_regions
POST /public/errors
GET /public/url_switch
POST /vincode_records/save
GET /mobile/points/signed
POST /mobile/points/acquire-point
GET /terminal-v1/mobile/points/user-points/records
GET /point_shop/categories
POST /point_shop/products
GET /point_shop/orders/:id
GET /points/info
POST /points
POST /personal_right/points/deliver
POST /zizav/account
GET /zizav/account_verify
GET /zizav/point
GET /zizav/pilot_info
GET /zizav/activity_carousel
GET /zizav/hot_sellers
GET /zizav/sign_in_status
GET /zizav/sign_in
POST /zizav/empower_H5_link
POST /points/reward_points/list
GET /terminal-v1/mobile/products/maxStockAmount/:storeId/:productId
POST /products/info
GET /terminal-v1/mobile/products/specialHotSaleProductList
GET /terminal-v1/mobile/products/categories
POST /terminal-v1/mobile/products/brand/statistics
POST /products/check_invoice_inventory
GET /products/vehicle
POST /products/price
POST /products/area_limit
POST /products/inventory_info
POST /products/check_product_stock
GET /products/product_detail
GET /tyre/get_spd_quote
POST /activity/product/follow
POST /activity/product/unfollow
POST /logistics/zeltrak/show/v2
POST /products/share_record
GET /terminal-v1/mobile/stores/:id/weekday
POST /store/:id/tag/products
GET /store/:id/home/tag/products
GET /terminal-v1/mobile/stores/:id/basic-infos
GET /terminal-v1/mobile/stores/:id/groups
POST /store/classified_list
POST /products/product_list
GET /mobile/stores/:id/facility-detail
GET /store/:id/available
POST /terminal-v1/mobile/carts
GET /terminal-v1/mobile/carts
DELETE /terminal-v1/mobile/carts
PUT /terminal-v1/mobile/carts/:id
GET /terminal-v1/mobile/carts/product_count
POST /terminal-v1/mobile/carts/promotions
POST /terminal-v1/mobile/carts/product_items/selected_status
GET /mobile/carts/:id/coupons
GET /terminal-v1/mobile/carts/promotions_group
GET /payments/quick_pay/payment_amount
POST /payments/wechat_pay/unified_order
POST /payments/verify_password
GET /payments/trade_order/:id/create
GET /payments_v2/payment_way
PUT /payments/quick_pay/unbind_card/:id
POST /payments/quick_pay/verifiy_code/send
POST /payments/confirm_pay
POST /party_credits/velkloan_payment_v2
POST /party_credits/company_account/repayment_v2
POST /party_credits/deposit_pay_info
GET /users/is_bind_we_chat
POST /activity_v2/gift
POST /activity_v2/draw/prize
GET /activity_v2/advertisement
GET /propagation/info
POST /zizav/is_show_popup
POST /orders/coupons/pay_success
POST /activity/red_packet/inquiry_or_pay_success
PUT /activity/red_packet/inquiry_or_pay_success
POST /coupons
POST /garage_right/point
GET /points/reward_pop_up
GET /activity_v2/strict/show_milepost
GET /garage_right/red_packet
POST /coupons/first_order
`;

export const uncalledRoutes: Routes = Object.fromEntries(
  operations
    .trim()
    .split('\n')
    .map((operation) => [
      operation,
      ({ log }: Call) => {
        log(`200 ${operation}`);
        return ok();
      },
    ]),
);
