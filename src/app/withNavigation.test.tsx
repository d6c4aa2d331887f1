/*
 * Opens the order page through the shared render helper, looks for its order id, then presses
 * back.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { renderScreen } from '#preview/testing/renderScreen';

test('a page shows what it was opened with', async () => {
  await renderScreen('OrderDetail', { orderId: '8' });
  expect(screen.getByText(/"orderId": "8"/)).toBeTruthy();
  fireEvent.press(screen.getByLabelText('返回'));
});
