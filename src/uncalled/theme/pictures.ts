// Made by `npm run assets`; change the drawings, not this file.
import activity_template_entityPrizeBg from '#/assets/images/activity-template/entityPrizeBg.webp';
import activity_template_prizeBg from '#/assets/images/activity-template/prizeBg.webp';
import activity_template_turnUpGiftBg from '#/assets/images/activity-template/turnUpGiftBg.webp';
import activity_template_winningModalAddressIcon from '#/assets/images/activity-template/winningModalAddressIcon.webp';
import activity_template_luckyBag from '#/assets/images/activity-template/luckyBag.webp';
import activity_timeLeftBg from '#/assets/images/activity/timeLeftBg.webp';
import after_sale_videoPlay from '#/assets/images/after-sale/videoPlay.webp';
import cart_allSoldOutUri from '#/assets/images/cart/allSoldOutUri.webp';
import cart_shelvesUri from '#/assets/images/cart/shelvesUri.webp';
import cart_cartIcon from '#/assets/images/cart/cartIcon.webp';
import cart_trilateral from '#/assets/images/cart/trilateral.png';
import cart_stepPriceBg from '#/assets/images/cart/stepPriceBg.webp';
import cart_leftSlide from '#/assets/images/cart/leftSlide.webp';
import cart_longPress from '#/assets/images/cart/longPress.webp';
import common_circleDisabled from '#/assets/images/common/circleDisabled.webp';
import common_dustbin from '#/assets/images/common/dustbin.webp';
import common_editWhite from '#/assets/images/common/editWhite.webp';
import common_toolBarGo from '#/assets/images/common/toolBarGo.webp';
import common_timerIcon from '#/assets/images/common/timerIcon.webp';
import common_callIcon from '#/assets/images/common/callIcon.webp';
import common_iconLocation from '#/assets/images/common/iconLocation.webp';
import common_orangeSelected from '#/assets/images/common/orangeSelected.webp';
import common_cartIcon from '#/assets/images/common/cartIcon.webp';
import epc_arrowBottom from '#/assets/images/epc/arrowBottom.webp';
import hot_sale_banner from '#/assets/images/hot-sale/banner.webp';
import hot_sale_seckillBg from '#/assets/images/hot-sale/seckillBg.webp';
import hot_sale_seckillText from '#/assets/images/hot-sale/seckillText.webp';
import hot_sale_seckillLight from '#/assets/images/hot-sale/seckillLight.webp';
import hot_sale_looting from '#/assets/images/hot-sale/looting.webp';
import hot_sale_complete from '#/assets/images/hot-sale/complete.webp';
import hot_sale_outStock from '#/assets/images/hot-sale/outStock.webp';
import hot_sale_stockOut from '#/assets/images/hot-sale/stockOut.webp';
import hot_sale_invalid from '#/assets/images/hot-sale/invalid.webp';
import hot_sale_shelves from '#/assets/images/hot-sale/shelves.webp';
import hot_sale_zizavLogo from '#/assets/images/hot-sale/zizavLogo.webp';
import hot_sale_downArrow from '#/assets/images/hot-sale/downArrow.webp';
import hot_sale_moreImg from '#/assets/images/hot-sale/moreImg.webp';
import hot_sale_lineLeftImg from '#/assets/images/hot-sale/lineLeftImg.png';
import hot_sale_lineRightImg from '#/assets/images/hot-sale/lineRightImg.png';
import hot_sale_getedImg from '#/assets/images/hot-sale/getedImg.webp';
import hot_sale_couponBg from '#/assets/images/hot-sale/couponBg.webp';
import hot_sale_couponMerchatBg from '#/assets/images/hot-sale/couponMerchatBg.webp';
import hot_sale_attention from '#/assets/images/hot-sale/attention.webp';
import hot_sale_waitAttention from '#/assets/images/hot-sale/waitAttention.webp';
import hot_sale_zhouNianQing from '#/assets/images/hot-sale/zhouNianQing.webp';
import hot_sale_shareIcon from '#/assets/images/hot-sale/shareIcon.webp';
import hot_sale_toolBarBackCircle from '#/assets/images/hot-sale/toolBarBackCircle.webp';
import hot_sale_hotSaleFlash from '#/assets/images/hot-sale/hotSaleFlash.webp';
import inquiry_partsBacket from '#/assets/images/inquiry/partsBacket.webp';
import inquiry_epcGuideImg from '#/assets/images/inquiry/epcGuideImg.webp';
import inquiry_partSearch from '#/assets/images/inquiry/partSearch.webp';
import inquiry_vinSearch from '#/assets/images/inquiry/vinSearch.webp';
import inquiry_quoteCart from '#/assets/images/inquiry/quoteCart.webp';
import inquiry_warnLogo from '#/assets/images/inquiry/warnLogo.webp';
import inquiry_supplementDashLine from '#/assets/images/inquiry/supplementDashLine.png';
import inquiry_additionalClose from '#/assets/images/inquiry/additionalClose.webp';
import invoice_hintClose from '#/assets/images/invoice/hintClose.png';
import message_contactsBtn from '#/assets/images/message/contactsBtn.webp';
import new_home_page_refreshIconDownArrow from '#/assets/images/new-home-page/refreshIconDownArrow.webp';
import order_circleCheckedDisabled from '#/assets/images/order/circleCheckedDisabled.webp';
import pay_result_payBigPackage from '#/assets/images/pay-result/payBigPackage.webp';
import pay_result_payCounpons from '#/assets/images/pay-result/payCounpons.webp';
import pay_result_payPoints from '#/assets/images/pay-result/payPoints.webp';
import pay_result_payRedPackage from '#/assets/images/pay-result/payRedPackage.webp';
import pay_result_payFail from '#/assets/images/pay-result/payFail.webp';
import pay_result_payPending from '#/assets/images/pay-result/payPending.webp';
import pay_result_zizavContent from '#/assets/images/pay-result/zizavContent.webp';
import pay_result_zizavTitle from '#/assets/images/pay-result/zizavTitle.webp';
import pay_result_payUnbindBg from '#/assets/images/pay-result/payUnbindBg.webp';
import pay_result_activityRedpacket from '#/assets/images/pay-result/activityRedpacket.webp';
import pay_result_activityArrowRight from '#/assets/images/pay-result/activityArrowRight.webp';
import pay_result_payResultCoupon from '#/assets/images/pay-result/payResultCoupon.webp';
import pay_result_payResultGold from '#/assets/images/pay-result/payResultGold.webp';
import pay_result_payResultIntegral from '#/assets/images/pay-result/payResultIntegral.webp';
import pay_result_payRewardBg from '#/assets/images/pay-result/payRewardBg.webp';
import pay_result_payReward from '#/assets/images/pay-result/payReward.webp';
import pay_result_payRewardNext from '#/assets/images/pay-result/payRewardNext.webp';
import pay_result_rewardCode from '#/assets/images/pay-result/rewardCode.webp';
import pay_result_rewardCodeCurrent from '#/assets/images/pay-result/rewardCodeCurrent.webp';
import pay_result_rewardCodeDisabled from '#/assets/images/pay-result/rewardCodeDisabled.webp';
import pay_result_rewardPopover from '#/assets/images/pay-result/rewardPopover.webp';
import pay_result_payweChatGuide from '#/assets/images/pay-result/payweChatGuide.webp';
import pay_result_inquiryRedpacket from '#/assets/images/pay-result/inquiryRedpacket.webp';
import pay_result_rankingModalBg from '#/assets/images/pay-result/rankingModalBg.webp';
import pay_result_rankingModalButton from '#/assets/images/pay-result/rankingModalButton.webp';
import purchase_PurchaseImageTab from '#/assets/images/purchase/PurchaseImageTab.webp';
import quote_issync from '#/assets/images/quote/issync.webp';
import quote_customerIcon from '#/assets/images/quote/customerIcon.webp';
import quote_topBackground from '#/assets/images/quote/topBackground.webp';
import quote_topBackgroundGray from '#/assets/images/quote/topBackgroundGray.webp';
import quote_circleCheck from '#/assets/images/quote/circleCheck.webp';
import quote_circleChecked from '#/assets/images/quote/circleChecked.webp';
import quote_circleCheckDisabled from '#/assets/images/quote/circleCheckDisabled.webp';
import quote_circleCheckedDisabled from '#/assets/images/quote/circleCheckedDisabled.webp';
import quote_suitClose from '#/assets/images/quote/suitClose.webp';
import quote_suitOpen from '#/assets/images/quote/suitOpen.webp';
import quote_suitUp from '#/assets/images/quote/suitUp.webp';
import quote_upArrow from '#/assets/images/quote/upArrow.webp';
import quote_customerLineIcon from '#/assets/images/quote/customerLineIcon.webp';
import quote_itemTopImage from '#/assets/images/quote/itemTopImage.png';
import quote_itemBottomImage from '#/assets/images/quote/itemBottomImage.png';
import quote_itemMiddleImage from '#/assets/images/quote/itemMiddleImage.png';
import tire_inquiry_redTopArrow from '#/assets/images/tire-inquiry/redTopArrow.webp';
import tire_inquiry_tireQuoteDetailBg from '#/assets/images/tire-inquiry/tireQuoteDetailBg.webp';
import tire_inquiry_tireQuoteNavBg from '#/assets/images/tire-inquiry/tireQuoteNavBg.webp';
import tire_inquiry_tireQuotHeardBg from '#/assets/images/tire-inquiry/tireQuotHeardBg.webp';
import tire_inquiry_showQuote from '#/assets/images/tire-inquiry/showQuote.webp';
import tire_inquiry_hiddenQuote from '#/assets/images/tire-inquiry/hiddenQuote.webp';
import tire_inquiry_tireFilterIcon from '#/assets/images/tire-inquiry/tireFilterIcon.webp';
import tire_inquiry_tireFilterActiveIcon from '#/assets/images/tire-inquiry/tireFilterActiveIcon.webp';
import tire_inquiry_tireVinImageClose from '#/assets/images/tire-inquiry/tireVinImageClose.webp';
import tire_inquiry_tireInquiryStateUnquote from '#/assets/images/tire-inquiry/tireInquiryStateUnquote.webp';
import tire_inquiry_tireInquiryStateQuote from '#/assets/images/tire-inquiry/tireInquiryStateQuote.webp';
import tire_inquiry_tireInquiryStateExpired from '#/assets/images/tire-inquiry/tireInquiryStateExpired.webp';
import tire_inquiry_arrowBottom from '#/assets/images/tire-inquiry/arrowBottom.webp';
import tire_inquiry_arrowBottomRed from '#/assets/images/tire-inquiry/arrowBottomRed.webp';
import tire_inquiry_arrowTop from '#/assets/images/tire-inquiry/arrowTop.webp';
import tire_inquiry_handSelectedSpecifications from '#/assets/images/tire-inquiry/handSelectedSpecifications.webp';
import tire_inquiry_optionalPopverClose from '#/assets/images/tire-inquiry/optionalPopverClose.webp';
import tire_inquiry_tireQuoteGuideSpec from '#/assets/images/tire-inquiry/tireQuoteGuideSpec.webp';
import tire_inquiry_tireQuoteGuideBrand from '#/assets/images/tire-inquiry/tireQuoteGuideBrand.webp';
import tire_inquiry_tireQuoteGuideContent from '#/assets/images/tire-inquiry/tireQuoteGuideContent.webp';
import tire_inquiry_tireQuoteGuideBg from '#/assets/images/tire-inquiry/tireQuoteGuideBg.webp';
import tire_inquiry_selectedCommonlyBrand from '#/assets/images/tire-inquiry/selectedCommonlyBrand.webp';
import tire_inquiry_preciseSearchIcon from '#/assets/images/tire-inquiry/preciseSearchIcon.webp';
import tire_inquiry_preciseSearchDisabledIcon from '#/assets/images/tire-inquiry/preciseSearchDisabledIcon.webp';
import tire_inquiry_checkboxSelected from '#/assets/images/tire-inquiry/checkboxSelected.webp';
import tire_inquiry_checkboxDefault from '#/assets/images/tire-inquiry/checkboxDefault.webp';
import tire_inquiry_tireQuoteFindTyreTips from '#/assets/images/tire-inquiry/tireQuoteFindTyreTips.webp';
import tire_inquiry_shadowTopLine from '#/assets/images/tire-inquiry/shadowTopLine.png';
import tire_inquiry_tireTipImage from '#/assets/images/tire-inquiry/tireTipImage.webp';
import tire_inquiry_tireTipDetailImage from '#/assets/images/tire-inquiry/tireTipDetailImage.webp';
import tire_inquiry_tireModalIconClose from '#/assets/images/tire-inquiry/tireModalIconClose.webp';
import tire_inquiry_tyreContinentalBg from '#/assets/images/tire-inquiry/tyreContinentalBg.webp';
import tire_inquiry_tyreContinentalShare from '#/assets/images/tire-inquiry/tyreContinentalShare.webp';
import tire_inquiry_tyreContinentalLogo from '#/assets/images/tire-inquiry/tyreContinentalLogo.webp';
import tire_inquiry_tyreContinentalQuoteBg from '#/assets/images/tire-inquiry/tyreContinentalQuoteBg.webp';
import tire_inquiry_tyreContinentalDownload from '#/assets/images/tire-inquiry/tyreContinentalDownload.webp';
import tire_inquiry_tyreContinentalApplyHeader from '#/assets/images/tire-inquiry/tyreContinentalApplyHeader.webp';
import tire_inquiry_tyreContinentalApplyTopBg from '#/assets/images/tire-inquiry/tyreContinentalApplyTopBg.webp';
import tire_inquiry_tyreContinentalApplyTopIcon from '#/assets/images/tire-inquiry/tyreContinentalApplyTopIcon.webp';
import tire_inquiry_tyreContinentalApplyRewardsBg from '#/assets/images/tire-inquiry/tyreContinentalApplyRewardsBg.webp';
import tire_inquiry_tyreContinentalApplyScan from '#/assets/images/tire-inquiry/tyreContinentalApplyScan.webp';
import tire_inquiry_tyreContinentalApplyTip from '#/assets/images/tire-inquiry/tyreContinentalApplyTip.webp';
import tire_inquiry_tyreContinentalShareBg from '#/assets/images/tire-inquiry/tyreContinentalShareBg.webp';
import tire_inquiry_tyreContinentalScanDemo from '#/assets/images/tire-inquiry/tyreContinentalScanDemo.webp';
import tire_inquiry_plateScan from '#/assets/images/tire-inquiry/plateScan.webp';
import tire_inquiry_plateScanDisabled from '#/assets/images/tire-inquiry/plateScanDisabled.webp';
import tire_inquiry_supplementInfoGuideBlackBg from '#/assets/images/tire-inquiry/supplementInfoGuideBlackBg.webp';
import tire_inquiry_supplementInfoGuideDown from '#/assets/images/tire-inquiry/supplementInfoGuideDown.webp';
import tire_inquiry_supplementInfoGuideTalk from '#/assets/images/tire-inquiry/supplementInfoGuideTalk.webp';
import tire_inquiry_supplementInfoGuideClose from '#/assets/images/tire-inquiry/supplementInfoGuideClose.webp';
import tire_inquiry_selectImg from '#/assets/images/tire-inquiry/selectImg.webp';
import tire_inquiry_exampleImg from '#/assets/images/tire-inquiry/exampleImg.webp';
import tire_inquiry_exampleBigImg from '#/assets/images/tire-inquiry/exampleBigImg.webp';

/**
 * Each group maps a short key to an imported picture through a getter. The import is read when the
 * key is read, not when the group is built, so building the group does not touch the pictures.
 * Having no setters, the keys are read-only: the compiler rejects an assignment, and in module
 * code it throws at run time. `Object.keys` lists the names without reading a picture, whereas
 * spreading the group or calling `Object.values` reads them all.
 */
export const ActivityTemplate = {
  // The key equals the file name without its extension, and the import name puts the folder in
  // front with dashes turned into underscores: `activity-template/entityPrizeBg.webp` becomes
  // `activity_template_entityPrizeBg`.
  get entityPrizeBg() { return activity_template_entityPrizeBg; },
  get prizeBg() { return activity_template_prizeBg; },
  get turnUpGiftBg() { return activity_template_turnUpGiftBg; },
  // The getter returns the import itself, so repeated reads give the same value and no copy is
  // made.
  get winningModalAddressIcon() { return activity_template_winningModalAddressIcon; },
  get luckyBag() { return activity_template_luckyBag; },
};

/**
 * Separate from `ActivityTemplate`: this group draws on the `activity` folder, the other on
 * `activity-template`.
 */
export const ActivityImage = {
  get timeLeftBg() { return activity_timeLeftBg; },
};

/**
 * Even a single picture gets a group, which keeps the access form `Group.key` the same for every
 * folder.
 */
export const AfterSaleImage = {
  get videoPlay() { return after_sale_videoPlay; },
};

export const CartImage = {
  // Despite the `Uri` ending, the value is an imported picture like its neighbours, in whatever
  // form the bundler gives to image imports.
  get allSoldOutUri() { return cart_allSoldOutUri; },
  get shelvesUri() { return cart_shelvesUri; },
  // `CommonImage` has a `cartIcon` too, taken from another folder. Swapping the group changes
  // which file is used while the code still compiles.
  get cartIcon() { return cart_cartIcon; },
  // Comes from a `png` file while the rest of this group is `webp`; the key does not show the
  // format, so callers need not change when the extension does.
  get trilateral() { return cart_trilateral; },
  get stepPriceBg() { return cart_stepPriceBg; },
  get leftSlide() { return cart_leftSlide; },
  get longPress() { return cart_longPress; },
};

/**
 * Holds the pictures of the `common` folder. A key is unique within its group only, so the group
 * name is part of a picture's identity.
 */
export const CommonImage = {
  // Not interchangeable with the `circleCheckDisabled` and `circleCheckedDisabled` keys of other
  // groups, which lead to their own files.
  get circleDisabled() { return common_circleDisabled; },
  get dustbin() { return common_dustbin; },
  get editWhite() { return common_editWhite; },
  get toolBarGo() { return common_toolBarGo; },
  get timerIcon() { return common_timerIcon; },
  get callIcon() { return common_callIcon; },
  get iconLocation() { return common_iconLocation; },
  get orangeSelected() { return common_orangeSelected; },
  // Reads `common/cartIcon.webp`, whereas `CartImage.cartIcon` reads `cart/cartIcon.webp`.
  get cartIcon() { return common_cartIcon; },
};

export const EpcImage = {
  // `TireInquiry` has an `arrowBottom` as well, backed by a file in its own folder.
  get arrowBottom() { return epc_arrowBottom; },
};

/**
 * Gathers the `hot-sale` folder. The underscore in the import prefix `hot_sale_` stands for the
 * folder's dash, and the keys drop the prefix.
 */
export const HotSaleImage = {
  get banner() { return hot_sale_banner; },
  // The three `seckill` keys are independent files for background, text and light; reading one
  // does not bring in the others through this group.
  get seckillBg() { return hot_sale_seckillBg; },
  get seckillText() { return hot_sale_seckillText; },
  get seckillLight() { return hot_sale_seckillLight; },
  get looting() { return hot_sale_looting; },
  get complete() { return hot_sale_complete; },
  // `outStock` and `stockOut` are two different files, so neither key can stand in for the other.
  get outStock() { return hot_sale_outStock; },
  get stockOut() { return hot_sale_stockOut; },
  get invalid() { return hot_sale_invalid; },
  // Close in name to `CartImage.shelvesUri`, but a separate file from the `hot-sale` folder.
  get shelves() { return hot_sale_shelves; },
  get zizavLogo() { return hot_sale_zizavLogo; },
  get downArrow() { return hot_sale_downArrow; },
  get moreImg() { return hot_sale_moreImg; },
  // This and `lineRightImg` are a left and right pair, both `png` in a group that is otherwise
  // `webp`.
  get lineLeftImg() { return hot_sale_lineLeftImg; },
  get lineRightImg() { return hot_sale_lineRightImg; },
  // The key repeats the file name exactly, so renaming it means renaming the file and updating the
  // callers.
  get getedImg() { return hot_sale_getedImg; },
  get couponBg() { return hot_sale_couponBg; },
  // Spelled as the file is; a search for the usual spelling of the word will not find it.
  get couponMerchatBg() { return hot_sale_couponMerchatBg; },
  // `waitAttention` is the counterpart with its own file. Choosing between the two is up to the
  // caller, as the group holds no state.
  get attention() { return hot_sale_attention; },
  get waitAttention() { return hot_sale_waitAttention; },
  get zhouNianQing() { return hot_sale_zhouNianQing; },
  get shareIcon() { return hot_sale_shareIcon; },
  get toolBarBackCircle() { return hot_sale_toolBarBackCircle; },
  get hotSaleFlash() { return hot_sale_hotSaleFlash; },
};

/**
 * Serves the `inquiry` folder; the tyre pictures are kept apart in `TireInquiry`, whose import
 * prefix is `tire_inquiry_`.
 */
export const InquiryImage = {
  get partsBacket() { return inquiry_partsBacket; },
  get epcGuideImg() { return inquiry_epcGuideImg; },
  get partSearch() { return inquiry_partSearch; },
  get vinSearch() { return inquiry_vinSearch; },
  get quoteCart() { return inquiry_quoteCart; },
  get warnLogo() { return inquiry_warnLogo; },
  // The only `png` in this group.
  get supplementDashLine() { return inquiry_supplementDashLine; },
  get additionalClose() { return inquiry_additionalClose; },
};

/**
 * The import behind the single key is a `png`, not a `webp`.
 */
export const InvoiceImage = {
  get hintClose() { return invoice_hintClose; },
};

export const MessageImage = {
  get contactsBtn() { return message_contactsBtn; },
};

/**
 * Named without the `Image` ending, like `ActivityTemplate` and `TireInquiry`, so the group name
 * cannot be derived from the folder by one fixed suffix.
 */
export const NewHomePage = {
  get refreshIconDownArrow() { return new_home_page_refreshIconDownArrow; },
};

export const OrderImage = {
  // `QuoteImage` repeats this key for a file in the `quote` folder; edits to one picture do not
  // reach the other.
  get circleCheckedDisabled() { return order_circleCheckedDisabled; },
};

/**
 * Collects the `pay-result` folder. The keys mix several prefixes, so match on the full key rather
 * than on a prefix such as `pay`.
 */
export const PayResultImage = {
  get payBigPackage() { return pay_result_payBigPackage; },
  // Follows the spelling of the file name; `payResultCoupon` below is a different picture.
  get payCounpons() { return pay_result_payCounpons; },
  get payPoints() { return pay_result_payPoints; },
  get payRedPackage() { return pay_result_payRedPackage; },
  // Failure and pending have separate pictures, and mapping a payment status to one of them
  // happens in the calling code.
  get payFail() { return pay_result_payFail; },
  get payPending() { return pay_result_payPending; },
  get zizavContent() { return pay_result_zizavContent; },
  get zizavTitle() { return pay_result_zizavTitle; },
  get payUnbindBg() { return pay_result_payUnbindBg; },
  // Distinct from `inquiryRedpacket` further down and from `payRedPackage` above, each of which
  // has its own file.
  get activityRedpacket() { return pay_result_activityRedpacket; },
  get activityArrowRight() { return pay_result_activityArrowRight; },
  get payResultCoupon() { return pay_result_payResultCoupon; },
  get payResultGold() { return pay_result_payResultGold; },
  get payResultIntegral() { return pay_result_payResultIntegral; },
  // The background for the reward pictures is its own entry, next to `payReward` and
  // `payRewardNext`, so a caller that layers them must read each key.
  get payRewardBg() { return pay_result_payRewardBg; },
  get payReward() { return pay_result_payReward; },
  get payRewardNext() { return pay_result_payRewardNext; },
  // Plain, current and disabled are three files rather than one tinted picture, so a visual change
  // to `rewardCode` has to be repeated for the other two.
  get rewardCode() { return pay_result_rewardCode; },
  get rewardCodeCurrent() { return pay_result_rewardCodeCurrent; },
  get rewardCodeDisabled() { return pay_result_rewardCodeDisabled; },
  get rewardPopover() { return pay_result_rewardPopover; },
  // Keys are case-sensitive, and this one has a lower-case `w` followed by a capital `C`.
  get payweChatGuide() { return pay_result_payweChatGuide; },
  get inquiryRedpacket() { return pay_result_inquiryRedpacket; },
  // Background and button of the ranking modal are separate pictures, so replacing one leaves the
  // other as it was.
  get rankingModalBg() { return pay_result_rankingModalBg; },
  get rankingModalButton() { return pay_result_rankingModalButton; },
};

export const PurchaseImage = {
  // Starts with a capital letter because the file name does; `purchaseImageTab` would be
  // `undefined` at run time.
  get PurchaseImageTab() { return purchase_PurchaseImageTab; },
};

/**
 * Covers the `quote` folder, including the full set of check circles and the three slices of an
 * item frame.
 */
export const QuoteImage = {
  // Written entirely in lower case, unlike the camel-cased keys around it.
  get issync() { return quote_issync; },
  get customerIcon() { return quote_customerIcon; },
  get topBackground() { return quote_topBackground; },
  // The grey version is a separate file, so a change to `topBackground` does not carry over.
  get topBackgroundGray() { return quote_topBackgroundGray; },
  // Four keys cover two independent choices: `circleCheck` and `circleChecked` for unchecked and
  // checked, then the same two with `Disabled` added. A caller picks from both conditions, for
  // example checked and disabled gives `circleCheckedDisabled`.
  get circleCheck() { return quote_circleCheck; },
  get circleChecked() { return quote_circleChecked; },
  get circleCheckDisabled() { return quote_circleCheckDisabled; },
  get circleCheckedDisabled() { return quote_circleCheckedDisabled; },
  // `suitClose`, `suitOpen` and `suitUp` are three separate files, so none of them is derived from
  // another by rotation here.
  get suitClose() { return quote_suitClose; },
  get suitOpen() { return quote_suitOpen; },
  get suitUp() { return quote_suitUp; },
  get upArrow() { return quote_upArrow; },
  get customerLineIcon() { return quote_customerLineIcon; },
  // Top, bottom and middle are separate `png` files. The middle one is listed last, so rely on the
  // keys and not on the order of the group when stacking them.
  get itemTopImage() { return quote_itemTopImage; },
  get itemBottomImage() { return quote_itemBottomImage; },
  get itemMiddleImage() { return quote_itemMiddleImage; },
};

/**
 * The largest group, for the `tire-inquiry` folder. Its keys use both `tire` and `tyre`, following
 * the file names, so search for both spellings before deciding that a picture is absent.
 */
export const TireInquiry = {
  get redTopArrow() { return tire_inquiry_redTopArrow; },
  get tireQuoteDetailBg() { return tire_inquiry_tireQuoteDetailBg; },
  get tireQuoteNavBg() { return tire_inquiry_tireQuoteNavBg; },
  // Has no `e` after `Quot`, unlike `tireQuoteNavBg` just above; the difference is part of the
  // key.
  get tireQuotHeardBg() { return tire_inquiry_tireQuotHeardBg; },
  // The counterpart is `hiddenQuote`, not a `hide` form of this name.
  get showQuote() { return tire_inquiry_showQuote; },
  get hiddenQuote() { return tire_inquiry_hiddenQuote; },
  get tireFilterIcon() { return tire_inquiry_tireFilterIcon; },
  // The active look is a file of its own, so a redrawn filter icon needs both this one and
  // `tireFilterIcon` updated.
  get tireFilterActiveIcon() { return tire_inquiry_tireFilterActiveIcon; },
  get tireVinImageClose() { return tire_inquiry_tireVinImageClose; },
  // One picture for each of three states: unquoted, quoted and expired. The group offers no
  // fallback, so a caller with any other state must decide what to show.
  get tireInquiryStateUnquote() { return tire_inquiry_tireInquiryStateUnquote; },
  get tireInquiryStateQuote() { return tire_inquiry_tireInquiryStateQuote; },
  get tireInquiryStateExpired() { return tire_inquiry_tireInquiryStateExpired; },
  // The downward arrow has a red variant in `arrowBottomRed`, while the upward arrow's red form is
  // found under the differently built key `redTopArrow`.
  get arrowBottom() { return tire_inquiry_arrowBottom; },
  get arrowBottomRed() { return tire_inquiry_arrowBottomRed; },
  get arrowTop() { return tire_inquiry_arrowTop; },
  get handSelectedSpecifications() { return tire_inquiry_handSelectedSpecifications; },
  // The key keeps the file's spelling of the middle word, which matters when searching for its
  // uses.
  get optionalPopverClose() { return tire_inquiry_optionalPopverClose; },
  // The guide consists of separate specification, brand, content and background pictures, each
  // read through its own key.
  get tireQuoteGuideSpec() { return tire_inquiry_tireQuoteGuideSpec; },
  get tireQuoteGuideBrand() { return tire_inquiry_tireQuoteGuideBrand; },
  get tireQuoteGuideContent() { return tire_inquiry_tireQuoteGuideContent; },
  get tireQuoteGuideBg() { return tire_inquiry_tireQuoteGuideBg; },
  get selectedCommonlyBrand() { return tire_inquiry_selectedCommonlyBrand; },
  get preciseSearchIcon() { return tire_inquiry_preciseSearchIcon; },
  // Switching to the disabled look means reading this key instead; nothing in the group reacts to
  // a disabled flag.
  get preciseSearchDisabledIcon() { return tire_inquiry_preciseSearchDisabledIcon; },
  // Pairs with `checkboxDefault`, the unselected look; there is no disabled variant in this group.
  get checkboxSelected() { return tire_inquiry_checkboxSelected; },
  get checkboxDefault() { return tire_inquiry_checkboxDefault; },
  // Contains both spellings, `tire` and `Tyre`, in one key.
  get tireQuoteFindTyreTips() { return tire_inquiry_tireQuoteFindTyreTips; },
  // The one `png` in this group.
  get shadowTopLine() { return tire_inquiry_shadowTopLine; },
  get tireTipImage() { return tire_inquiry_tireTipImage; },
  // The detail picture is separate from `tireTipImage`, so the two can differ in content as well
  // as size.
  get tireTipDetailImage() { return tire_inquiry_tireTipDetailImage; },
  get tireModalIconClose() { return tire_inquiry_tireModalIconClose; },
  // The run of keys starting here uses the `tyre` spelling and stays in the same group, because
  // grouping follows the folder and not the key's prefix.
  get tyreContinentalBg() { return tire_inquiry_tyreContinentalBg; },
  get tyreContinentalShare() { return tire_inquiry_tyreContinentalShare; },
  get tyreContinentalLogo() { return tire_inquiry_tyreContinentalLogo; },
  get tyreContinentalQuoteBg() { return tire_inquiry_tyreContinentalQuoteBg; },
  get tyreContinentalDownload() { return tire_inquiry_tyreContinentalDownload; },
  get tyreContinentalApplyHeader() { return tire_inquiry_tyreContinentalApplyHeader; },
  get tyreContinentalApplyTopBg() { return tire_inquiry_tyreContinentalApplyTopBg; },
  get tyreContinentalApplyTopIcon() { return tire_inquiry_tyreContinentalApplyTopIcon; },
  get tyreContinentalApplyRewardsBg() { return tire_inquiry_tyreContinentalApplyRewardsBg; },
  get tyreContinentalApplyScan() { return tire_inquiry_tyreContinentalApplyScan; },
  get tyreContinentalApplyTip() { return tire_inquiry_tyreContinentalApplyTip; },
  get tyreContinentalShareBg() { return tire_inquiry_tyreContinentalShareBg; },
  get tyreContinentalScanDemo() { return tire_inquiry_tyreContinentalScanDemo; },
  get plateScan() { return tire_inquiry_plateScan; },
  // A separate file from `plateScan`, so both need changing when the scan icon is redrawn.
  get plateScanDisabled() { return tire_inquiry_plateScanDisabled; },
  // The four `supplementInfoGuide` keys are parts of one naming family, but each resolves to its
  // own import and can be used alone.
  get supplementInfoGuideBlackBg() { return tire_inquiry_supplementInfoGuideBlackBg; },
  get supplementInfoGuideDown() { return tire_inquiry_supplementInfoGuideDown; },
  get supplementInfoGuideTalk() { return tire_inquiry_supplementInfoGuideTalk; },
  get supplementInfoGuideClose() { return tire_inquiry_supplementInfoGuideClose; },
  get selectImg() { return tire_inquiry_selectImg; },
  get exampleImg() { return tire_inquiry_exampleImg; },
  // A separate larger-named file next to `exampleImg`; the getters do no scaling, so a caller
  // chooses which of the two to load.
  get exampleBigImg() { return tire_inquiry_exampleBigImg; },
};
