import { FlatList, type FlatListProps } from 'react-native';

interface LongListProps<Item> extends FlatListProps<Item> {
  /** What the items were searched for. Another search shows its finds from the first one on. */
  search?: string;
}

/** A list that may hold thousands of rows of any height: drawn in small steps, and only around those on show. */
export const LongList = <Item,>({ search, ...props }: LongListProps<Item>) => (
  <FlatList key={search} initialNumToRender={12} maxToRenderPerBatch={5} windowSize={5} {...props} />
);
