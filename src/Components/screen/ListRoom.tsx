import { createContext, type ReactNode, useContext, useEffect, useState } from 'react';
import { type LayoutChangeEvent, View } from 'react-native';

const RoomContext = createContext((_height: number) => {});

/** The content of a scroll area. An open list floats over it and would be cut off at its end, so the content grows by that list. */
export function ListRoom({ children }: { children: ReactNode }) {
  const [height, setHeight] = useState(0);
  return (
    <RoomContext value={setHeight}>
      {children}
      {height > 0 && <View style={{ height }} />}
    </RoomContext>
  );
}

/** Gives the `onLayout` of a floating list. */
export function useListRoom(shown = true) {
  const setHeight = useContext(RoomContext);
  useEffect(() => (shown ? () => setHeight(0) : undefined), [shown, setHeight]);
  return (event: LayoutChangeEvent) => setHeight(event.nativeEvent.layout.height);
}
