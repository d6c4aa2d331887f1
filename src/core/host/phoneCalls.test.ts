/*
 * Checks the stored service number and the dialer, with a fake store and a mocked `Linking`.
 */
import { Linking } from 'react-native';
import { testStorage } from '#preview/testing/seams';
import { getContactNumber, makePhoneCall } from './phoneCalls';

test('the customer-service number is dialled as the host has stored it', async () => {
  expect(await getContactNumber()).toBe('');
  testStorage.setItem('contactNumberKey', '400-820-6688');
  await makePhoneCall(await getContactNumber());
  // The `telprompt` scheme is the iOS branch of `makePhoneCall`.
  expect(Linking.openURL).toHaveBeenCalledWith('telprompt:400-820-6688');
});

test('a device that cannot dial stays silent', async () => {
  // The rejection is caught and logged inside `makePhoneCall`, so its promise still resolves.
  jest.mocked(Linking.canOpenURL).mockRejectedValueOnce(new Error('No dialer'));
  await expect(makePhoneCall('110')).resolves.toBeUndefined();
});
