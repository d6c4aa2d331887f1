import { createNavigationOptions } from '#/core/navigation/createNavigationOptions';
import { PlainPolicy } from './PlainPolicy';
import { usePolicy } from './usePolicy';

/** What users may do with the price comparison. */
export const UserLicenseAgreementScreen = () => <PlainPolicy address={usePolicy('USERLICENSE_JY')} />;
UserLicenseAgreementScreen.navigationOptions = () => createNavigationOptions('岱鸣比价平台用户使用许可');
