import { createContext, type ReactNode, type RefObject, useContext, useEffect, useRef, useState } from 'react';
import { type HostInstance, type LayoutChangeEvent, type ScrollView, StyleSheet, View } from 'react-native';

const MARGIN_UNDER_LIST = 8;
/** What stays in sight above a list: its field. */
const FIELD_HEIGHT = 60;

type OpenList = { view: HostInstance | null; height: number };

const RoomContext = createContext((_list?: OpenList) => {});

const edgesOf = (view?: HostInstance | null) =>
  new Promise<{ top: number; bottom: number }>((resolve) =>
    view?.measureInWindow((_x, top, _width, height) => resolve({ top, bottom: top + height })),
  );

/**
 * The content of a scroll area. An open list floats over it and would be cut off at its end,
 * so the content grows by that list, and the area scrolls until the list is in sight.
 */
export function ListRoom({ area, children }: { area: RefObject<ScrollView | null>; children: ReactNode }) {
  const [list, setList] = useState<OpenList>();
  const origin = useRef<View>(null);

  const reveal = async () => {
    const [frame, content, rows] = await Promise.all([area.current?.getNativeScrollRef(), origin.current, list?.view].map(edgesOf));
    if (!frame || !content || !rows) return;
    const step = Math.min(rows.bottom + MARGIN_UNDER_LIST - frame.bottom, rows.top - FIELD_HEIGHT - frame.top);
    if (step > 0) area.current?.scrollTo({ y: frame.top - content.top + step });
  };

  return (
    <RoomContext value={setList}>
      {children}
      {list && (
        <>
          <View ref={origin} collapsable={false} style={styles.origin} />
          <View style={{ height: list.height }} onLayout={() => void reveal()} />
        </>
      )}
    </RoomContext>
  );
}

/** Gives the properties of a floating list's view. */
export function useListRoom(shown = true) {
  const setList = useContext(RoomContext);
  const ref = useRef<View>(null);
  useEffect(() => (shown ? () => setList(undefined) : undefined), [shown, setList]);
  return { ref, onLayout: (event: LayoutChangeEvent) => setList({ view: ref.current, height: event.nativeEvent.layout.height }) };
}

const styles = StyleSheet.create({ origin: { position: 'absolute', top: 0 } });
