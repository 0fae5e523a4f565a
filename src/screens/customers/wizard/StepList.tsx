import { FlatList, type FlatListProps } from 'react-native';
import { column } from '@/components/common/layout';

/** The entries of a step. It leaves room for the action below it and scrolls when that runs out. */
export const StepList = <Entry,>(props: FlatListProps<Entry>) => (
  <FlatList keyboardShouldPersistTaps="handled" {...props} style={[column, { flexGrow: 0, flexShrink: 1 }]} />
);
