import { FlashList, type FlashListProps, type FlashListRef } from '@shopify/flash-list';
import {
  type ComponentType,
  createContext,
  createElement,
  isValidElement,
  type ReactElement,
  type Ref,
  useContext,
  useLayoutEffect,
  useRef,
} from 'react';
import { View, type ViewProps } from 'react-native';

export type LongListProps<Row> = FlashListProps<Row> & { ref?: Ref<FlashListRef<Row>> };

const RowCount = createContext({ current: 0 });

/** A row's size is reported a moment after it was drawn. `FlashList` throws when the list has become too short for that row meanwhile. */
function Cell({ index, onLayout, ...view }: ViewProps & { index: number }) {
  const count = useContext(RowCount);
  return <View {...view} onLayout={(event) => index < count.current && onLayout?.(event)} />;
}

/** `FlashList` takes only a function for a component, and silently leaves out an `observer` or a `memo`, which are objects. */
const drawn = (part?: ComponentType | ReactElement | null) => (!part || isValidElement(part) ? part : createElement(part));

/** The virtual list of the application: take it in place of `FlashList`. */
export function LongList<Row>(props: LongListProps<Row>) {
  const count = useRef(0);
  useLayoutEffect(() => {
    count.current = props.data?.length ?? 0;
  });
  return (
    <RowCount value={count}>
      <FlashList
        CellRendererComponent={Cell}
        {...props}
        ListHeaderComponent={drawn(props.ListHeaderComponent)}
        ListFooterComponent={drawn(props.ListFooterComponent)}
        ListEmptyComponent={drawn(props.ListEmptyComponent)}
      />
    </RowCount>
  );
}
