/*
 * Drives the reducers through the real store: a test dispatches actions and reads the resulting
 * state. The store is shared and is not reset between tests, so each test first dispatches the
 * state it relies on.
 */
import { setNotificationIsRecieved } from '#/uncalled/store/actions';
import { AppStore } from './AppStore';
import { resetAll, setDefaultAddressId, updateProductSetsData, updateUser } from './actions';
import { clearAddress, type MallLocation, updateLocation } from './mallHome';

const { dispatch, getState } = AppStore;
const addresses = [{ id: '1', isDefaultAddress: true }, { id: '2' }];

// The columns are the requested id, the entries then flagged as default, and the address taken. Id
// '9' is not in the list, so no entry is flagged and address '1' stands in, while
// `defaultAddressId` still says '9'.
test.each([
  ['2', ['2'], '2'],
  ['9', [], '1'],
])('the default address moves to %s', (id, defaults, address) => {
  dispatch(updateUser({ addressList: addresses }));
  dispatch(setDefaultAddressId(id));
  const { addressList, defaultAddress, defaultAddressId } = getState().user;
  expect(addressList.filter(({ isDefaultAddress }) => isDefaultAddress).map((entry) => entry.id)).toEqual(defaults);
  expect([defaultAddress?.id, defaultAddressId]).toEqual([address, id]);
});

test('signing out forgets the user but for the login id and the notification switch', () => {
  dispatch(updateUser({ userLoginId: 'L', cellphone: '138', addressList: addresses }));
  // The switch starts as true, so false after the reset proves that it was kept and not set anew.
  dispatch(setNotificationIsRecieved(false));
  dispatch(updateProductSetsData('s', {}));
  dispatch(resetAll());
  const { user, system, productSets } = getState();
  expect(user).toMatchObject({ userLoginId: 'L', addressList: [], defaultAddressId: '0' });
  // `toMatchObject` ignores surplus fields, so the absence of the number needs a check of its own.
  expect(user).not.toHaveProperty('cellphone');
  expect([system.isMessageNotification, productSets]).toEqual([false, {}]);
});

test('the location counts for its most precise area', () => {
  const areaOf = (location?: MallLocation) => {
    dispatch(updateLocation(location));
    return getState().mallHome.userAddressGeoId;
  };
  expect([
    areaOf({ villageGeoId: '1', countyGeoId: '2' }),
    areaOf({ villageGeoId: '', countyGeoId: '2' }),
    areaOf(),
  ]).toEqual(['1', '2', '']);
  dispatch(clearAddress());
  expect(getState().mallHome.location?.cityGeoName).toBe('北京城区');
});
