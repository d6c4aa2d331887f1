// Made by `npm run assets`; change the drawings, not this file.
import accident_accidentAddressIcon from '#/assets/images/accident/accidentAddressIcon.webp';
import accident_accidentPhoneIcon from '#/assets/images/accident/accidentPhoneIcon.webp';
import accident_accidentStoreIcon from '#/assets/images/accident/accidentStoreIcon.webp';
import accident_accidentTimeIcon from '#/assets/images/accident/accidentTimeIcon.webp';
import address_closeModal from '#/assets/images/address/closeModal.png';
import address_addNewAddress from '#/assets/images/address/addNewAddress.webp';
import address_editAddressIcon from '#/assets/images/address/editAddressIcon.webp';
import after_sale_bianzu from '#/assets/images/after-sale/bianzu.png';
import cart_unableCheck from '#/assets/images/cart/unableCheck.webp';
import certification_stepOneActive from '#/assets/images/certification/stepOneActive.webp';
import certification_stepOneDisabled from '#/assets/images/certification/stepOneDisabled.webp';
import certification_stepTwoActive from '#/assets/images/certification/stepTwoActive.webp';
import certification_stepTwoDisabled from '#/assets/images/certification/stepTwoDisabled.webp';
import certification_stepThreeActive from '#/assets/images/certification/stepThreeActive.webp';
import certification_stepThreeDisabled from '#/assets/images/certification/stepThreeDisabled.webp';
import certification_stepFourActive from '#/assets/images/certification/stepFourActive.webp';
import certification_stepFourDisabled from '#/assets/images/certification/stepFourDisabled.webp';
import certification_stepCheck from '#/assets/images/certification/stepCheck.webp';
import certification_companyInfoIcon from '#/assets/images/certification/companyInfoIcon.webp';
import common_close from '#/assets/images/common/close.webp';
import common_toolBarBack from '#/assets/images/common/toolBarBack.webp';
import common_lineShadow from '#/assets/images/common/lineShadow.png';
import common_circleDefault from '#/assets/images/common/circleDefault.webp';
import common_circleSelected from '#/assets/images/common/circleSelected.webp';
import common_circleSelectedOrigin from '#/assets/images/common/circleSelectedOrigin.webp';
import common_circleUncheck from '#/assets/images/common/circleUncheck.webp';
import common_popoverTriangle from '#/assets/images/common/popoverTriangle.png';
import common_deleteIcon from '#/assets/images/common/deleteIcon.webp';
import common_edit from '#/assets/images/common/edit.webp';
import common_bellIcon from '#/assets/images/common/bellIcon.webp';
import common_exit from '#/assets/images/common/exit.webp';
import common_warnIcon from '#/assets/images/common/warnIcon.webp';
import common_arrowRight from '#/assets/images/common/arrowRight.webp';
import common_newEnergy from '#/assets/images/common/newEnergy.webp';
import common_circleOrangeAdd from '#/assets/images/common/circleOrangeAdd.webp';
import common_borderBar from '#/assets/images/common/borderBar.png';
import common_checkMark from '#/assets/images/common/checkMark.webp';
import common_clearInputIcon from '#/assets/images/common/clearInputIcon.webp';
import common_editGray from '#/assets/images/common/editGray.webp';
import common_warmIcon from '#/assets/images/common/warmIcon.webp';
import common_location from '#/assets/images/common/location.webp';
import common_currentLocationIcon from '#/assets/images/common/currentLocationIcon.webp';
import common_arrowTop from '#/assets/images/common/arrowTop.webp';
import common_arrowBottom from '#/assets/images/common/arrowBottom.webp';
import common_inputSearchIcon from '#/assets/images/common/inputSearchIcon.webp';
import common_redClose from '#/assets/images/common/redClose.webp';
import common_chooseImage from '#/assets/images/common/chooseImage.webp';
import common_checkboxOff from '#/assets/images/common/checkboxOff.webp';
import common_checkboxOn from '#/assets/images/common/checkboxOn.webp';
import common_successIcon from '#/assets/images/common/successIcon.webp';
import common_whatKittipIcon from '#/assets/images/common/whatKittipIcon.webp';
import common_arrowRedTop from '#/assets/images/common/arrowRedTop.webp';
import common_arrowRedBottom from '#/assets/images/common/arrowRedBottom.webp';
import common_realNameRedTip from '#/assets/images/common/realNameRedTip.webp';
import common_realNameTip from '#/assets/images/common/realNameTip.webp';
import common_appliedIcon from '#/assets/images/common/appliedIcon.webp';
import common_storeIcon from '#/assets/images/common/storeIcon.webp';
import common_blackClose from '#/assets/images/common/blackClose.webp';
import common_tip from '#/assets/images/common/tip.webp';
import common_vinScan from '#/assets/images/common/vinScan.webp';
import common_imageDeleteIcon from '#/assets/images/common/imageDeleteIcon.webp';
import common_videoPlayIcon from '#/assets/images/common/videoPlayIcon.webp';
import common_iconCopy from '#/assets/images/common/iconCopy.webp';
import common_timer from '#/assets/images/common/timer.webp';
import common_phoneCallBlue from '#/assets/images/common/phoneCallBlue.webp';
import common_addThirdCar from '#/assets/images/common/addThirdCar.webp';
import common_distance from '#/assets/images/common/distance.webp';
import common_map from '#/assets/images/common/map.webp';
import common_teleprocessing from '#/assets/images/common/teleprocessing.webp';
import common_reportTransfer from '#/assets/images/common/reportTransfer.webp';
import empty_addressListEmpty from '#/assets/images/empty/addressListEmpty.webp';
import empty_partsEmpty from '#/assets/images/empty/partsEmpty.webp';
import empty_queltoError from '#/assets/images/empty/queltoError.webp';
import empty_queltoLoading from '#/assets/images/empty/queltoLoading.gif';
import empty_queltoFollow from '#/assets/images/empty/queltoFollow.webp';
import empty_queltoLocationError from '#/assets/images/empty/queltoLocationError.webp';
import epc_headerBackgroud from '#/assets/images/epc/headerBackgroud.webp';
import epc_blueEpcIcon from '#/assets/images/epc/blueEpcIcon.webp';
import good_info_arrowRed from '#/assets/images/good-info/arrowRed.webp';
import hot_sale_couponReceived from '#/assets/images/hot-sale/couponReceived.webp';
import inquiry_epcIcon from '#/assets/images/inquiry/epcIcon.webp';
import inquiry_arrowRight from '#/assets/images/inquiry/arrowRight.webp';
import inquiry_inputVinBg from '#/assets/images/inquiry/inputVinBg.webp';
import inquiry_epcMark from '#/assets/images/inquiry/epcMark.webp';
import inquiry_refreshPrice from '#/assets/images/inquiry/refreshPrice.webp';
import inquiry_unRefreshPrice from '#/assets/images/inquiry/unRefreshPrice.webp';
import inquiry_addParts from '#/assets/images/inquiry/addParts.webp';
import inquiry_inquiryUnselected from '#/assets/images/inquiry/inquiryUnselected.webp';
import inquiry_inquirySelected from '#/assets/images/inquiry/inquirySelected.webp';
import inquiry_quoteSelected from '#/assets/images/inquiry/quoteSelected.webp';
import inquiry_quoteUnSelected from '#/assets/images/inquiry/quoteUnSelected.webp';
import inquiry_quoteDisable from '#/assets/images/inquiry/quoteDisable.webp';
import inquiry_hasInquiry from '#/assets/images/inquiry/hasInquiry.webp';
import inquiry_quoteHasInquiry from '#/assets/images/inquiry/quoteHasInquiry.webp';
import inquiry_inquiryCartIcon from '#/assets/images/inquiry/inquiryCartIcon.webp';
import inquiry_quoteBought from '#/assets/images/inquiry/quoteBought.webp';
import inquiry_filterIcon from '#/assets/images/inquiry/filterIcon.webp';
import inquiry_storeReminder from '#/assets/images/inquiry/storeReminder.webp';
import inquiry_addChecked from '#/assets/images/inquiry/addChecked.webp';
import inquiry_editRemark from '#/assets/images/inquiry/editRemark.webp';
import inquiry_listMenu from '#/assets/images/inquiry/listMenu.webp';
import inquiry_supplementCamera from '#/assets/images/inquiry/supplementCamera.webp';
import inquiry_codedBackground from '#/assets/images/inquiry/codedBackground.webp';
import inquiry_codingBackground from '#/assets/images/inquiry/codingBackground.webp';
import inquiry_uncodingIcon from '#/assets/images/inquiry/uncodingIcon.webp';
import inquiry_storeActivityLeftIcon from '#/assets/images/inquiry/storeActivityLeftIcon.webp';
import invoice_triangle from '#/assets/images/invoice/triangle.png';
import invoice_bubbleTriangle from '#/assets/images/invoice/bubbleTriangle.png';
import member_closeModal from '#/assets/images/member/closeModal.png';
import new_order_invalidEmpty from '#/assets/images/new-order/invalidEmpty.webp';
import new_order_recommendBubble from '#/assets/images/new-order/recommendBubble.webp';
import new_order_riskBubble from '#/assets/images/new-order/riskBubble.webp';
import new_order_payDownArrow from '#/assets/images/new-order/payDownArrow.webp';
import new_order_payUpArrow from '#/assets/images/new-order/payUpArrow.webp';
import order_borderBar from '#/assets/images/order/borderBar.png';
import order_headset from '#/assets/images/order/headset.webp';
import order_kitTipsIcon from '#/assets/images/order/kitTipsIcon.webp';
import order_circleCheck from '#/assets/images/order/circleCheck.webp';
import order_circleChecked from '#/assets/images/order/circleChecked.webp';
import order_circleCheckDisabled from '#/assets/images/order/circleCheckDisabled.webp';
import order_repeatPartsIcon from '#/assets/images/order/repeatPartsIcon.webp';
import order_trakSelectedIcon from '#/assets/images/order/trakSelectedIcon.webp';
import order_couponGrayBgIcon from '#/assets/images/order/couponGrayBgIcon.webp';
import order_couponVelkBgIcon from '#/assets/images/order/couponVelkBgIcon.webp';
import order_dashLine from '#/assets/images/order/dashLine.png';
import order_outDateIcon from '#/assets/images/order/outDateIcon.webp';
import order_hasUseIcon from '#/assets/images/order/hasUseIcon.webp';
import order_overdueSoon from '#/assets/images/order/overdueSoon.webp';
import order_unStart from '#/assets/images/order/unStart.webp';
import order_couponWhiteBg from '#/assets/images/order/couponWhiteBg.webp';
import order_circleSelectedIcon from '#/assets/images/order/circleSelectedIcon.webp';
import order_circleDisabledIcon from '#/assets/images/order/circleDisabledIcon.webp';
import order_circleDefaultIcon from '#/assets/images/order/circleDefaultIcon.webp';
import order_orderNoBg from '#/assets/images/order/orderNoBg.png';
import order_orderFrame from '#/assets/images/order/orderFrame.webp';
import order_listRound from '#/assets/images/order/listRound.png';
import order_couponHighlightBg from '#/assets/images/order/couponHighlightBg.webp';
import order_couponNormalBg from '#/assets/images/order/couponNormalBg.webp';
import order_weChatPay from '#/assets/images/order/weChatPay.webp';
import order_aliPay from '#/assets/images/order/aliPay.webp';
import order_quickPay from '#/assets/images/order/quickPay.webp';
import order_cashierLine from '#/assets/images/order/cashierLine.png';
import order_arrowTop from '#/assets/images/order/arrowTop.webp';
import order_arrowBottom from '#/assets/images/order/arrowBottom.webp';
import order_whiteNoteIcon from '#/assets/images/order/whiteNoteIcon.webp';
import order_creditIcon from '#/assets/images/order/creditIcon.webp';
import order_rightArrow from '#/assets/images/order/rightArrow.webp';
import order_closeIcon from '#/assets/images/order/closeIcon.webp';
import order_packIcon from '#/assets/images/order/packIcon.webp';
import order_couponMerchantBgIcon from '#/assets/images/order/couponMerchantBgIcon.webp';
import pay_result_paySuccess from '#/assets/images/pay-result/paySuccess.webp';
import pay_result_paySuccessNew from '#/assets/images/pay-result/paySuccessNew.webp';
import pay_result_payFailNew from '#/assets/images/pay-result/payFailNew.webp';
import pay_result_payLoadingNew from '#/assets/images/pay-result/payLoadingNew.webp';
import pay_result_payBlack from '#/assets/images/pay-result/payBlack.webp';
import pay_result_payWarnIcon from '#/assets/images/pay-result/payWarnIcon.webp';
import personal_center_headerBgImage from '#/assets/images/personal-center/headerBgImage.webp';
import personal_center_avatarImage from '#/assets/images/personal-center/avatarImage.webp';
import personal_center_arrowRight from '#/assets/images/personal-center/arrowRight.webp';
import personal_center_arrowBottom from '#/assets/images/personal-center/arrowBottom.webp';
import personal_center_deleteImage from '#/assets/images/personal-center/deleteImage.webp';
import personal_center_postNoSelectedImage from '#/assets/images/personal-center/postNoSelectedImage.webp';
import personal_center_postSelectedImage from '#/assets/images/personal-center/postSelectedImage.webp';
import personal_center_radioOn from '#/assets/images/personal-center/radioOn.webp';
import personal_center_radioOff from '#/assets/images/personal-center/radioOff.webp';
import purchase_PurchaseImageArrow from '#/assets/images/purchase/PurchaseImageArrow.webp';
import purchase_PurchaseImageSearch from '#/assets/images/purchase/PurchaseImageSearch.webp';
import purchase_PurchaseImageCarDefault from '#/assets/images/purchase/PurchaseImageCarDefault.webp';
import purchase_purchase_emptyView from '#/assets/images/purchase/purchase_emptyView.webp';
import purchase_purchaseImageLightArrow from '#/assets/images/purchase/purchaseImageLightArrow.webp';
import quote_defaultCarLogo from '#/assets/images/quote/defaultCarLogo.webp';
import quote_cartStoreBg from '#/assets/images/quote/cartStoreBg.webp';
import setting_addCompanyFail from '#/assets/images/setting/addCompanyFail.webp';
import setting_addCompanySuccess from '#/assets/images/setting/addCompanySuccess.webp';
import setting_triangle from '#/assets/images/setting/triangle.png';
import setting_alphabetBg from '#/assets/images/setting/alphabetBg.webp';
import setting_warnIcon from '#/assets/images/setting/warnIcon.webp';
import setting_trashIcon from '#/assets/images/setting/trashIcon.webp';
import setting_editIcon from '#/assets/images/setting/editIcon.webp';
import setting_eyeOpenIcon from '#/assets/images/setting/eyeOpenIcon.webp';
import setting_eyeCloseIcon from '#/assets/images/setting/eyeCloseIcon.webp';
import setting_invitationCode from '#/assets/images/setting/invitationCode.webp';
import tire_inquiry_cashDisCountBg from '#/assets/images/tire-inquiry/cashDisCountBg.webp';

/**
 * The picture objects share one shape: a folder under assets/images becomes an object and a file's
 * base name its key, so that accident/accidentPhoneIcon.webp is read as
 * AccidentImage.accidentPhoneIcon. The keys are getters without setters: TypeScript treats them as
 * read-only, and an assignment throws at run time, since module code is strict.
 */
export const AccidentImage = {
  // The import is read on access and not while the object is built. Where the bundler moves a
  // require to its place of use, as Metro does with inline requires, this body is that place, and
  // the picture's module is loaded on first access. A plain property would load it together with
  // the whole object.
  get accidentAddressIcon() { return accident_accidentAddressIcon; },
  get accidentPhoneIcon() { return accident_accidentPhoneIcon; },
  get accidentStoreIcon() { return accident_accidentStoreIcon; },
  // Copying the object undoes that: { ...AccidentImage } or Object.values(AccidentImage) runs all
  // four getters at once and leaves plain values.
  get accidentTimeIcon() { return accident_accidentTimeIcon; },
};

/**
 * The import names carry the folder in front, as in address_closeModal, because they share one
 * module scope. The keys need to be unique only within their object and go without it.
 */
export const AddressImage = {
  // MemberImage has a closeModal too, from a file of its own: a new drawing in the address folder
  // does not reach it.
  get closeModal() { return address_closeModal; },
  get addNewAddress() { return address_addNewAddress; },
  get editAddressIcon() { return address_editAddressIcon; },
};

/**
 * An identifier can't hold the hyphen of after-sale. It turns into an underscore in the import
 * name, after_sale_bianzu, and gives way to a capital in the object's name.
 */
export const AfterSaleImage = {
  get bianzu() { return after_sale_bianzu; },
};

/**
 * A folder with a single picture gets an object as well, so a second picture adds a key and leaves
 * the callers of this one alone.
 */
export const CartImage = {
  get unableCheck() { return cart_unableCheck; },
};

/**
 * Steps one to four have an Active and a Disabled picture each. The number is written as a word,
 * so a caller that counts its steps needs a mapping: step 3, when active, is stepThreeActive, and
 * a key built as 'step' + 3 + 'Active' finds nothing.
 */
export const CertificationImage = {
  get stepOneActive() { return certification_stepOneActive; },
  get stepOneDisabled() { return certification_stepOneDisabled; },
  get stepTwoActive() { return certification_stepTwoActive; },
  get stepTwoDisabled() { return certification_stepTwoDisabled; },
  get stepThreeActive() { return certification_stepThreeActive; },
  get stepThreeDisabled() { return certification_stepThreeDisabled; },
  get stepFourActive() { return certification_stepFourActive; },
  get stepFourDisabled() { return certification_stepFourDisabled; },
  // Stands outside the four pairs: it has neither a step number nor a Disabled partner.
  get stepCheck() { return certification_stepCheck; },
  get companyInfoIcon() { return certification_companyInfoIcon; },
};

/**
 * Some of these keys exist in other objects for other files: arrowRight in InquiryImage and
 * PersonalCenterImage, arrowTop in OrderImage, arrowBottom in OrderImage and PersonalCenterImage,
 * borderBar in OrderImage, warnIcon in SettingImage. The object before the dot decides which file
 * is meant, so changing only that object in a caller still finds a key but takes another picture.
 */
export const CommonImage = {
  // close, redClose and blackClose are separate files: a change to one drawing has to be repeated
  // in the others if they are to stay alike.
  get close() { return common_close; },
  get toolBarBack() { return common_toolBarBack; },
  // A png, like popoverTriangle and borderBar, while the rest of this object is webp. The key
  // doesn't show the format, so a file can change from one to the other with a new import path and
  // no change in the callers.
  get lineShadow() { return common_lineShadow; },
  // circleDefault and circleUncheck are two files, and so are circleSelected and
  // circleSelectedOrigin. None stands in for another, so a control should take its states from the
  // same keys wherever it is drawn.
  get circleDefault() { return common_circleDefault; },
  get circleSelected() { return common_circleSelected; },
  get circleSelectedOrigin() { return common_circleSelectedOrigin; },
  get circleUncheck() { return common_circleUncheck; },
  get popoverTriangle() { return common_popoverTriangle; },
  get deleteIcon() { return common_deleteIcon; },
  get edit() { return common_edit; },
  get bellIcon() { return common_bellIcon; },
  get exit() { return common_exit; },
  // One letter away from warmIcon, which exists too: a slip between the two still names a valid
  // key and shows the other file.
  get warnIcon() { return common_warnIcon; },
  get arrowRight() { return common_arrowRight; },
  get newEnergy() { return common_newEnergy; },
  get circleOrangeAdd() { return common_circleOrangeAdd; },
  get borderBar() { return common_borderBar; },
  get checkMark() { return common_checkMark; },
  get clearInputIcon() { return common_clearInputIcon; },
  get editGray() { return common_editGray; },
  get warmIcon() { return common_warmIcon; },
  // Destructured without a new name, location hides a global of that name in the caller's scope;
  // close does the same. Reading it as CommonImage.location avoids that.
  get location() { return common_location; },
  get currentLocationIcon() { return common_currentLocationIcon; },
  // arrowTop and arrowBottom are one pair, arrowRedTop and arrowRedBottom a second. In the red
  // pair the colour stands between the noun and the direction, whereas redClose has it in front,
  // so the keys can't be put together by one rule.
  get arrowTop() { return common_arrowTop; },
  get arrowBottom() { return common_arrowBottom; },
  get inputSearchIcon() { return common_inputSearchIcon; },
  get redClose() { return common_redClose; },
  get chooseImage() { return common_chooseImage; },
  // The object holds no state. The caller chooses by its own flag, as in checked ?
  // CommonImage.checkboxOn : CommonImage.checkboxOff.
  get checkboxOff() { return common_checkboxOff; },
  get checkboxOn() { return common_checkboxOn; },
  get successIcon() { return common_successIcon; },
  // The key repeats the file name letter for letter, with the small t: whatKitTipIcon is not a
  // key. OrderImage.kitTipsIcon is another file.
  get whatKittipIcon() { return common_whatKittipIcon; },
  get arrowRedTop() { return common_arrowRedTop; },
  get arrowRedBottom() { return common_arrowRedBottom; },
  // realNameRedTip, realNameTip and tip are three files; the red one is not made from the plain
  // one by a tint here.
  get realNameRedTip() { return common_realNameRedTip; },
  get realNameTip() { return common_realNameTip; },
  get appliedIcon() { return common_appliedIcon; },
  get storeIcon() { return common_storeIcon; },
  get blackClose() { return common_blackClose; },
  get tip() { return common_tip; },
  get vinScan() { return common_vinScan; },
  get imageDeleteIcon() { return common_imageDeleteIcon; },
  get videoPlayIcon() { return common_videoPlayIcon; },
  get iconCopy() { return common_iconCopy; },
  get timer() { return common_timer; },
  get phoneCallBlue() { return common_phoneCallBlue; },
  get addThirdCar() { return common_addThirdCar; },
  get distance() { return common_distance; },
  // A picture like its neighbours. CommonImage is a plain object and not an array, so there is no
  // callback to pass.
  get map() { return common_map; },
  get teleprocessing() { return common_teleprocessing; },
  get reportTransfer() { return common_reportTransfer; },
};

/**
 * Nothing here falls back from one key to another: the caller picks the picture that fits its
 * state, and a key that doesn't exist gives undefined.
 */
export const EmptyImage = {
  get addressListEmpty() { return empty_addressListEmpty; },
  get partsEmpty() { return empty_partsEmpty; },
  get queltoError() { return empty_queltoError; },
  // The one gif among these pictures, the others being webp or png. A gif can hold several frames,
  // which saving it in a still format would lose.
  get queltoLoading() { return empty_queltoLoading; },
  get queltoFollow() { return empty_queltoFollow; },
  // A file apart from queltoError, so whoever shows an error has to decide which of the two
  // applies.
  get queltoLocationError() { return empty_queltoLocationError; },
};

/**
 * The folder decides the object, not the subject in a file's name: epcIcon and epcMark lie in the
 * inquiry folder and are therefore found in InquiryImage.
 */
export const EpcImage = {
  // File, import and key agree on the spelling headerBackgroud. Another spelling has to reach the
  // file name, the import, the key and the callers together.
  get headerBackgroud() { return epc_headerBackgroud; },
  get blueEpcIcon() { return epc_blueEpcIcon; },
};

export const GoodInfoImage = {
  // No direction in the key, unlike arrowRedTop and arrowRedBottom in CommonImage, which are other
  // files.
  get arrowRed() { return good_info_arrowRed; },
};

/**
 * Only the hot-sale folder feeds this object; the pictures whose keys begin with coupon in
 * OrderImage come from the order folder.
 */
export const HotSaleImage = {
  get couponReceived() { return hot_sale_couponReceived; },
};

/**
 * Keys that begin with inquiry and keys that begin with quote stand side by side, but their
 * capitals differ: inquiryUnselected has a small s, quoteUnSelected a capital one. A key built as
 * prefix + 'Unselected' finds the first and gives undefined for the second.
 */
export const InquiryImage = {
  get epcIcon() { return inquiry_epcIcon; },
  get arrowRight() { return inquiry_arrowRight; },
  get inputVinBg() { return inquiry_inputVinBg; },
  get epcMark() { return inquiry_epcMark; },
  // refreshPrice and unRefreshPrice are two files for the caller to choose between; the R turns
  // into a capital after the prefix.
  get refreshPrice() { return inquiry_refreshPrice; },
  get unRefreshPrice() { return inquiry_unRefreshPrice; },
  get addParts() { return inquiry_addParts; },
  get inquiryUnselected() { return inquiry_inquiryUnselected; },
  get inquirySelected() { return inquiry_inquirySelected; },
  get quoteSelected() { return inquiry_quoteSelected; },
  get quoteUnSelected() { return inquiry_quoteUnSelected; },
  // The quote keys include a disabled picture, the inquiry keys don't: there is no inquiryDisable
  // to match it.
  get quoteDisable() { return inquiry_quoteDisable; },
  // hasInquiry has no prefix, while quoteHasInquiry has one, so adding a prefix to a shared ending
  // doesn't lead to both.
  get hasInquiry() { return inquiry_hasInquiry; },
  get quoteHasInquiry() { return inquiry_quoteHasInquiry; },
  get inquiryCartIcon() { return inquiry_inquiryCartIcon; },
  get quoteBought() { return inquiry_quoteBought; },
  get filterIcon() { return inquiry_filterIcon; },
  get storeReminder() { return inquiry_storeReminder; },
  get addChecked() { return inquiry_addChecked; },
  get editRemark() { return inquiry_editRemark; },
  get listMenu() { return inquiry_listMenu; },
  get supplementCamera() { return inquiry_supplementCamera; },
  // codedBackground and codingBackground differ only in the ending of their first word, and both
  // exist, so a mix-up is not caught as an unknown key. For uncodingIcon there is no Background
  // key.
  get codedBackground() { return inquiry_codedBackground; },
  get codingBackground() { return inquiry_codingBackground; },
  get uncodingIcon() { return inquiry_uncodingIcon; },
  get storeActivityLeftIcon() { return inquiry_storeActivityLeftIcon; },
};

/**
 * SettingImage has a triangle too, and CommonImage a popoverTriangle, each from its own folder. A
 * new shape has to be drawn in every folder that is to follow it.
 */
export const InvoiceImage = {
  get triangle() { return invoice_triangle; },
  get bubbleTriangle() { return invoice_bubbleTriangle; },
};

/**
 * Shares its key with AddressImage. The folder prefix keeps the imports member_closeModal and
 * address_closeModal apart; two imports of the same name would be a syntax error.
 */
export const MemberImage = {
  get closeModal() { return member_closeModal; },
};

/**
 * The new-order folder is separate from order: new_order_ starts the import names of this object,
 * order_ those of OrderImage.
 */
export const NewOrderImage = {
  get invalidEmpty() { return new_order_invalidEmpty; },
  get recommendBubble() { return new_order_recommendBubble; },
  get riskBubble() { return new_order_riskBubble; },
  // The direction stands before the noun and is called Down or Up, whereas CommonImage and
  // OrderImage have arrowBottom and arrowTop. A helper that builds keys from a direction can't
  // serve both.
  get payDownArrow() { return new_order_payDownArrow; },
  get payUpArrow() { return new_order_payUpArrow; },
};

export const OrderImage = {
  // Bears the same key as CommonImage.borderBar but has its own png in the order folder, so the
  // two can come to look different.
  get borderBar() { return order_borderBar; },
  get headset() { return order_headset; },
  get kitTipsIcon() { return order_kitTipsIcon; },
  // circleCheck, circleChecked and circleCheckDisabled make one set; circleDefaultIcon,
  // circleSelectedIcon and circleDisabledIcon further down make another. Take all three states of
  // a control from the same set, as nothing here ties the size or the drawing of one set to the
  // other.
  get circleCheck() { return order_circleCheck; },
  get circleChecked() { return order_circleChecked; },
  get circleCheckDisabled() { return order_circleCheckDisabled; },
  get repeatPartsIcon() { return order_repeatPartsIcon; },
  // Has no partner for the state that isn't selected: the caller has to show that in another way.
  get trakSelectedIcon() { return order_trakSelectedIcon; },
  // Three coupon keys end in BgIcon (Gray, Velk, Merchant) and three in plain Bg (White,
  // Highlight, Normal). The ending is part of the key, so couponGrayBg and couponWhiteBgIcon find
  // nothing.
  get couponGrayBgIcon() { return order_couponGrayBgIcon; },
  get couponVelkBgIcon() { return order_couponVelkBgIcon; },
  get dashLine() { return order_dashLine; },
  get outDateIcon() { return order_outDateIcon; },
  get hasUseIcon() { return order_hasUseIcon; },
  get overdueSoon() { return order_overdueSoon; },
  get unStart() { return order_unStart; },
  get couponWhiteBg() { return order_couponWhiteBg; },
  get circleSelectedIcon() { return order_circleSelectedIcon; },
  get circleDisabledIcon() { return order_circleDisabledIcon; },
  get circleDefaultIcon() { return order_circleDefaultIcon; },
  get orderNoBg() { return order_orderNoBg; },
  get orderFrame() { return order_orderFrame; },
  get listRound() { return order_listRound; },
  get couponHighlightBg() { return order_couponHighlightBg; },
  get couponNormalBg() { return order_couponNormalBg; },
  // weChatPay, aliPay and quickPay are chosen by name. A caller that holds a payment method in
  // another form has to map it to one of these keys and decide what to show for a method that has
  // none.
  get weChatPay() { return order_weChatPay; },
  get aliPay() { return order_aliPay; },
  get quickPay() { return order_quickPay; },
  get cashierLine() { return order_cashierLine; },
  get arrowTop() { return order_arrowTop; },
  get arrowBottom() { return order_arrowBottom; },
  get whiteNoteIcon() { return order_whiteNoteIcon; },
  get creditIcon() { return order_creditIcon; },
  // The direction comes first here, in contrast to arrowTop and arrowBottom in the same object;
  // arrowRight is a key of other objects only.
  get rightArrow() { return order_rightArrow; },
  get closeIcon() { return order_closeIcon; },
  get packIcon() { return order_packIcon; },
  get couponMerchantBgIcon() { return order_couponMerchantBgIcon; },
};

/**
 * The success picture exists with and without New, as two files. The fail and loading pictures
 * exist only with New, so dropping that ending works for paySuccessNew alone.
 */
export const PayResultImage = {
  get paySuccess() { return pay_result_paySuccess; },
  get paySuccessNew() { return pay_result_paySuccessNew; },
  get payFailNew() { return pay_result_payFailNew; },
  get payLoadingNew() { return pay_result_payLoadingNew; },
  get payBlack() { return pay_result_payBlack; },
  get payWarnIcon() { return pay_result_payWarnIcon; },
};

/**
 * arrowRight and arrowBottom belong to this folder; the keys of the same name in CommonImage stand
 * for other files and don't change with these.
 */
export const PersonalCenterImage = {
  get headerBgImage() { return personal_center_headerBgImage; },
  // Comes with the app's bundle and is the same for every user, so a picture that differs from
  // person to person has to come from elsewhere.
  get avatarImage() { return personal_center_avatarImage; },
  get arrowRight() { return personal_center_arrowRight; },
  get arrowBottom() { return personal_center_arrowBottom; },
  get deleteImage() { return personal_center_deleteImage; },
  // The state that isn't selected is written NoSelected here, but Unselected or UnSelected in
  // InquiryImage: a suffix taken from there doesn't fit.
  get postNoSelectedImage() { return personal_center_postNoSelectedImage; },
  get postSelectedImage() { return personal_center_postSelectedImage; },
  get radioOn() { return personal_center_radioOn; },
  get radioOff() { return personal_center_radioOff; },
};

/**
 * The files already have purchase in their names, so the word appears twice in
 * PurchaseImage.PurchaseImageArrow. Capitals follow the files: three keys begin with a capital P,
 * the last two with a small one, and property names are case-sensitive.
 */
export const PurchaseImage = {
  get PurchaseImageArrow() { return purchase_PurchaseImageArrow; },
  get PurchaseImageSearch() { return purchase_PurchaseImageSearch; },
  get PurchaseImageCarDefault() { return purchase_PurchaseImageCarDefault; },
  // The file itself is called purchase_emptyView. The folder in front of it makes the import
  // purchase_purchase_emptyView, and the key keeps the one prefix that belongs to the file.
  get purchase_emptyView() { return purchase_purchase_emptyView; },
  get purchaseImageLightArrow() { return purchase_purchaseImageLightArrow; },
};

/**
 * Holds what lies in the quote folder. The pictures for the states of a quote, such as
 * quoteSelected, lie in the inquiry folder and are read from InquiryImage.
 */
export const QuoteImage = {
  // Not chosen automatically: the caller decides when a car has no logo to show.
  // PurchaseImage.PurchaseImageCarDefault is a different file.
  get defaultCarLogo() { return quote_defaultCarLogo; },
  get cartStoreBg() { return quote_cartStoreBg; },
};

export const SettingImage = {
  get addCompanyFail() { return setting_addCompanyFail; },
  get addCompanySuccess() { return setting_addCompanySuccess; },
  get triangle() { return setting_triangle; },
  get alphabetBg() { return setting_alphabetBg; },
  // Not CommonImage.warnIcon: the setting folder has its own file under the same name.
  get warnIcon() { return setting_warnIcon; },
  get trashIcon() { return setting_trashIcon; },
  get editIcon() { return setting_editIcon; },
  // Two files for the two states, and the second is called eyeCloseIcon, without a d.
  get eyeOpenIcon() { return setting_eyeOpenIcon; },
  get eyeCloseIcon() { return setting_eyeCloseIcon; },
  get invitationCode() { return setting_invitationCode; },
};

/**
 * The one object here whose name doesn't end in Image: code that picks the picture objects out of
 * the module's exports by that ending passes over it.
 */
export const TireInquiry = {
  // The capital C inside cashDisCountBg comes from the file name; cashDiscountBg is not a key.
  get cashDisCountBg() { return tire_inquiry_cashDisCountBg; },
};
