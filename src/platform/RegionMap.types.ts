export type MapPlace = { latitude: number; longitude: number };
/** A centre, and the degrees that the map spans around it. */
export type MapRegion = MapPlace & { latitudeDelta: number; longitudeDelta: number };
export type MapMarker = MapPlace & { id: number; title: string };

/** What stands in place of a map without pictures. */
export const PLAIN_FIELD = '#E9ECE4';

/** Fills its parent. */
export type RegionMapProps = {
  /** Every new object moves the map, also one with the same numbers: that takes back a pan. */
  region: MapRegion;
  markers: readonly MapMarker[];
  /** The user has finished moving the map. */
  onMoved: (region: MapRegion) => void;
};
