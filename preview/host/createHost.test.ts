import { testHost, told } from '../testing/seams';

test.each(['InputVIN', 'constructor'])('%s is no page of the app: the host notes it and opens none', (name) => {
  testHost.open(`zededezo://route/rn/${name}`);
  expect([told('unknown').length, testHost.getState().pages]).toEqual([1, []]);
});
