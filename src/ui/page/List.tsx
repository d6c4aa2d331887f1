import type { Ref } from 'react';
import { FlatList, type FlatListProps } from 'react-native';

export type ListHandle<Row> = FlatList<Row>;

type Props<Row> = Omit<FlatListProps<Row>, 'keyExtractor'> & {
  /** A stable name for each row; never its position. */
  keyExtractor: (row: Row, index: number) => string;
  ref?: Ref<FlatList<Row>>;
};

/** Every long list: only the rows near the window are drawn. */
export const List = <Row,>(props: Props<Row>) => (
  <FlatList
    initialNumToRender={10}
    windowSize={11}
    showsVerticalScrollIndicator={false}
    keyboardShouldPersistTaps="handled"
    onEndReachedThreshold={0.3}
    {...props}
  />
);
