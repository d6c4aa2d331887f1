/*
 * Renders both columns with parts of two days mixed and checks each direction: pressing an entry
 * scrolls the cards, and scrolling the cards moves the highlight and the index.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { getPriceDetailSections } from '#/features/inquiries/needSections';
import { List, type ListHandle } from '#/ui/page/List';
import { Text } from '#/ui/text/Text';
import { PartColumns } from './PartColumns';

const HEIGHT = 100;

type ListPiece = { instance?: Partial<ListHandle<unknown>> };

/**
 * Needs a rendered tree, as it spies on the list's live instance. The empty mock records the call
 * and scrolls nothing.
 */
const watchScrolling = (position: number) => {
  const list = screen.UNSAFE_getAllByType(List)[position];
  const { instance } = list?.find((piece: ListPiece) => piece.instance?.scrollToIndex) ?? {};
  return jest.spyOn(instance as ListHandle<unknown>, 'scrollToIndex').mockImplementation();
};
const highlighted = () => screen.getByRole('button', { selected: true });

test('index and cards lead to the same part, also when the parts of several days are mixed', () => {
  const day = (partsName: string, inquiryDay: string) => ({ partsName, inquiryDay, qualityPrices: [] });
  const parts = [day('水箱', '1日'), day('水泵', '2日'), day('火花塞', '1日'), day('刹车盘', '2日')];
  const { needList, quoteList } = getPriceDetailSections({ parts });
  render(
    <PartColumns
      look="prices"
      needList={needList}
      rows={quoteList}
      heightOf={() => HEIGHT}
      renderCard={({ index }) => <Text>{`card ${index}`}</Text>}
    />,
  );
  // The index is the first list in the tree, the cards the second.
  const [index, cards] = [watchScrolling(0), watchScrolling(1)];

  fireEvent.press(screen.getByText('火花塞'));
  expect(highlighted()).toHaveTextContent('火花塞');
  // Third in the inquiry, though second in its day.
  expect(cards).toHaveBeenCalledWith(expect.objectContaining({ index: 2 }));

  fireEvent(screen.getByText('card 0'), 'scrollBeginDrag');
  const size = { width: 300, height: 4 * HEIGHT };
  // Cards are 100 high, so 301 lies just inside the fourth one, 刹车盘.
  const contentOffset = { x: 0, y: 3 * HEIGHT + 1 };
  fireEvent.scroll(screen.getByText('card 0'), {
    nativeEvent: { contentOffset, contentSize: size, layoutMeasurement: size },
  });
  // The index runs 1日, 水箱, 火花塞, 2日, 水泵, 刹车盘, which puts the last at 5.
  expect(highlighted()).toHaveTextContent('刹车盘');
  // The last line: above it stand both days and the other parts.
  expect(index).toHaveBeenCalledWith(expect.objectContaining({ index: 5 }));
});
