import axios from 'axios';
import { compareStructural } from 'mobx';
import { getQueryUrl, type Query } from '@/api/url';
import { errorText } from '@/helpers/errorText';
import { hostUrl, keys } from '@/platform/settings';

export interface CityOption {
  id: number;
  /** The locality itself. */
  prefix: string;
  /** Its region and country. */
  name: string;
  formattedAddress: string;
}

export interface AddressOption {
  name: string;
  street: string;
  description: string;
  house: string;
  postCode: number;
  kind: string;
  precision: string;
  lat: string;
  lng: string;
}

interface GeoObject {
  name: string;
  description: string;
  Point: { pos: string };
  metaDataProperty: {
    GeocoderMetaData: {
      kind: string;
      precision: string;
      Address?: { formatted?: string; Components?: { kind: string; name: string }[] };
      AddressDetails?: { Country?: { CountryNameCode?: string } };
    };
  };
}

type Answer = { response?: { GeoObjectCollection: { featureMember: { GeoObject: GeoObject }[] } } };

const metaOf = (object: GeoObject) => object.metaDataProperty.GeocoderMetaData;

const objectsOf = ({ response }: Answer) => response?.GeoObjectCollection.featureMember.map((member) => member.GeoObject) ?? [];

function cityObjectsOf(answer: Answer) {
  if (!answer.response) throw new Error('Не удалось найти населённый пункт');
  return objectsOf(answer);
}

const withoutRepeats = <T>(list: readonly T[], isSame: (a: T, b: T) => boolean) =>
  list.filter((item, place) => list.findIndex((other) => isSame(item, other)) === place);

const isEqualYApiGeoObjects = (a: GeoObject, b: GeoObject) => compareStructural(a, b);

const filterYApiGeoObjectsByKinds = (objects: GeoObject[], ...kinds: string[]) =>
  objects.filter((object) => kinds.includes(metaOf(object).kind));

const filterYApiGeoObjectsByCountry = (objects: GeoObject[], code: string) =>
  objects.filter((object) => metaOf(object).AddressDetails?.Country?.CountryNameCode === code);

const convertYApiGeoObjectToCityOption = (object: GeoObject, id: number): CityOption => ({
  id,
  prefix: object.name,
  name: object.description,
  formattedAddress: metaOf(object).Address?.formatted ?? '',
});

const getCitiesFromFeatureMember = (objects: GeoObject[]) =>
  withoutRepeats(objects, isEqualYApiGeoObjects).map((object, place) => convertYApiGeoObjectToCityOption(object, place + 1));

const getAddressFromFeatured = (answer: Answer) =>
  objectsOf(answer).map((object): AddressOption => {
    const { kind, precision, Address } = metaOf(object);
    const part = (wanted: string) => Address?.Components?.find((component) => component.kind === wanted)?.name;
    const [lng = '', lat = ''] = object.Point.pos.split(' ');
    const { name, description } = object;
    const street = part('street') ?? part('locality') ?? '';
    return { name, street, description, house: part('house') ?? '', postCode: 1, kind, precision, lat, lng };
  });

/** The client of the outside geocoding service. Coordinates are one text: the longitude, a blank, the latitude. */
export class YApi {
  // Not the application's client: the session's tokens must not reach an outside service.
  readonly #http = axios.create({ timeout: 10_000 });

  async getCitiesByCitiName(text: string, country: string): Promise<{ data: CityOption[] }> {
    const objects = cityObjectsOf(await this.callYapi({ geocode: text, results: 100 }));
    const cities = filterYApiGeoObjectsByCountry(filterYApiGeoObjectsByKinds(objects, 'locality'), country);
    const [first] = objects;
    if (first && cities.length === 0) return this.getCitiesByCoords(first.Point.pos, country);
    return { data: getCitiesFromFeatureMember(cities) };
  }

  async getCitiesByCoords(coordinates: string, country: string): Promise<{ data: CityOption[] }> {
    const objects = cityObjectsOf(await this.getLocalitiesByCoords(coordinates));
    return { data: getCitiesFromFeatureMember(filterYApiGeoObjectsByCountry(objects, country)) };
  }

  /** The matching streets, then the houses at the first of them. Fails when there is no such street. */
  async getStreet(text: string): Promise<AddressOption[]> {
    const streets = getAddressFromFeatured(await this.callYapi({ geocode: text, kind: 'street' }));
    const [first] = streets;
    if (!first) throw new Error('Улица не найдена');
    return this.getHousesByCoordinates(`${first.lng} ${first.lat}`, streets);
  }

  async getHousesByCoordinates(coordinates: string, first: readonly AddressOption[] = []): Promise<AddressOption[]> {
    const houses = getAddressFromFeatured(await this.getHousesByCoords(coordinates));
    const textOf = ({ name, house, description }: AddressOption) => `${name}${house}${description}`;
    return withoutRepeats([...first, ...houses], (a, b) => textOf(a) === textOf(b));
  }

  private getLocalitiesByCoords(coordinates: string) {
    return this.callYapi({ geocode: coordinates.replace(' ', ','), kind: 'locality' });
  }

  private getHousesByCoords(coordinates: string) {
    return this.callYapi({ geocode: coordinates.replace(' ', ','), kind: 'house' });
  }

  private callYapi(query: Query) {
    return this.get('1.x/', { ...query, apikey: keys.geocoder ?? '', format: 'json' });
  }

  private async get(path: string, query: Query): Promise<Answer> {
    try {
      return (await this.#http.get<Answer>(`${hostUrl('geocoder')}/${path}?${getQueryUrl(query)}`)).data;
    } catch (error) {
      // The client's own error holds the address, and so the key.
      throw new Error(errorText(error));
    }
  }
}

export const yApi = new YApi();
