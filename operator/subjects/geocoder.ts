/*
 * Answers geocoder searches from a short table of towns, in the nested shape of a
 * `GeoObjectCollection`. The route sends a "lng,lat" pair to `atPlace` and other text to `byText`;
 * both build their results with `member`. Streets and houses are not stored: their numbers and
 * coordinates are computed from one another on the grid around a town's middle.
 */
import { openRoute, refuse } from '../route';

type Town = { name: string; region: string; country: string; code: string; lng: number; lat: number };

const russian = (name: string, region: string, lng: number, lat: number) => ({ name, region, country: 'Россия', code: 'RU', lng, lat });
const MOSCOW = russian('Москва', 'Москва', 37.61, 55.75);
const TOWNS: Town[] = [
  MOSCOW,
  russian('Казань', 'Республика Татарстан', 49.11, 55.79),
  russian('Тула', 'Тульская область', 37.61, 54.19),
  { name: 'Москва', region: 'Гродненская область', country: 'Беларусь', code: 'BY', lng: 25.3, lat: 53.6 },
  { name: 'Алматы', region: 'Алматы', country: 'Казахстан', code: 'KZ', lng: 76.94, lat: 43.24 },
];

/** Every town is a grid of houses: streets run from west to east, and the 100th has its number 12 in the middle of the town. */
const STEP = 0.0005;
/**
 * House numbers grow eastwards and street numbers northwards, one `STEP` each. In Москва, street
 * 102, house 14 lies at 37.611, 55.751.
 */
const MIDDLE = { street: 100, house: 12 };
/**
 * Keeps a number within 1 to 999 by going round: 1000 becomes 1, 0 becomes 999 and -5 becomes 994.
 * The inner sum is there because `%` keeps a negative sign.
 */
const wrapped = (number: number) => ((((number - 1) % 999) + 999) % 999) + 1;

/**
 * `at` overrides the computed position, which matters once a number has been wrapped and no longer
 * tells how far from the middle the house is.
 */
function member(town: Town, street?: number, house?: number, at?: { lng: number; lat: number }) {
  const streetName = street && `${street}-я улица`;
  const name = streetName ? [streetName, house].filter(Boolean).join(', ') : town.name;
  const lng = at?.lng ?? town.lng + ((house ?? MIDDLE.house) - MIDDLE.house) * STEP;
  const lat = at?.lat ?? town.lat + ((street ?? MIDDLE.street) - MIDDLE.street) * STEP;
  const parts = { country: town.country, province: town.region, locality: town.name, street: streetName, house };
  // Parts without a value drop out, so the last component left is the most exact one and gives
  // `kind`. Where region and town share a name both stay here, but the formatted address names
  // them once.
  const Components = Object.entries(parts).flatMap(([kind, part]) => (part ? [{ kind, name: String(part) }] : []));
  const GeocoderMetaData = {
    kind: Components.at(-1)?.kind,
    precision: house ? 'exact' : street ? 'street' : 'other',
    Address: { formatted: [...new Set(Components.map((part) => part.name))].join(', '), Components },
    AddressDetails: { Country: { AddressLine: name, CountryNameCode: town.code } },
  };
  return {
    GeoObject: {
      name,
      description: `${street ? town.name : town.region}, ${town.country}`,
      Point: { pos: `${+lng.toFixed(6)} ${+lat.toFixed(6)}` },
      metaDataProperty: { GeocoderMetaData },
    },
  };
}

function atPlace(lng: number, lat: number, kind: string | null) {
  // Measured in degrees; a place more than one degree from the nearest town finds nothing.
  const distance = (town: Town) => Math.hypot(town.lng - lng, town.lat - lat);
  const town = TOWNS.reduce((nearest, other) => (distance(other) < distance(nearest) ? other : nearest));
  if (distance(town) > 1) return [];
  if (kind === 'locality') return [member(town), member(town)];
  // Whole steps from the middle. For 37.6113, 55.7498 in Москва they are 3 and 0: house 15 on
  // street 100, followed by its neighbours 16 and 14.
  const [east, north] = [Math.round((lng - town.lng) / STEP), Math.round((lat - town.lat) / STEP)];
  const street = wrapped(MIDDLE.street + north);
  if (kind === 'street') return [member(town, street)];
  return [east, east + 1, east - 1].map((step) =>
    member(town, street, wrapped(MIDDLE.house + step), { lng: town.lng + step * STEP, lat: town.lat + north * STEP }),
  );
}

/** Understands the beginning of a town's name, and "Москва, 100-я улица, 12" with or without the town and the house. */
function byText(text: string, kind: string | null) {
  const wanted = text.trim().toLowerCase();
  // The first number is the street and the second the house; later ones are ignored.
  const [street, house] = wanted.match(/\d+/g)?.map(Number) ?? [];
  if (street) {
    // The first match in `TOWNS` wins, so an address in "Москва" means the Russian one. A search
    // by name alone returns both towns of that name.
    const town = TOWNS.find(({ name }) => wanted.includes(name.toLowerCase())) ?? MOSCOW;
    return street > 999 ? [] : [member(town, street, house)];
  }
  if (!wanted || kind === 'street') return [];
  // The real service names one place more than once, too.
  return TOWNS.filter(({ name }) => name.toLowerCase().startsWith(wanted)).flatMap((town) => [member(town), member(town)]);
}

export const geocoder = [
  openRoute('GET geocoder /1.x/', ({ query, headers }) => {
    if (headers['x-token']) refuse(400, 'Токен оператора не должен попадать к геокодеру');
    if (query.get('format') !== 'json') refuse(400, 'Не указан формат');
    const [text, kind] = [query.get('geocode') ?? '', query.get('kind')];
    const place = /^(-?[\d.]+),(-?[\d.]+)$/.exec(text);
    const featureMember = place ? atPlace(Number(place[1]), Number(place[2]), kind) : byText(text, kind);
    return { response: { GeoObjectCollection: { featureMember } } };
  }),
];
