import { observableRef } from 'mobx';
import { truncate } from '@/features/pickpoint-management/shared/mapPin';
import { type AddressOption, type CityOption, yApi } from '@/features/pickpoint-management/shared/YApi';
import type { Country } from '@/helpers/countries';
import { errorText } from '@/helpers/errorText';
import { showError } from '@/helpers/messages';
import { backgroundTimeout, type Timer } from '@/helpers/timers';
import { getDevicePosition } from '@/platform/location';
import { Latest } from '@/stores/Latest';
import { Loadable } from '@/stores/Loadable';
import { setter } from '@/stores/setter';
import { track } from '@/stores/track';
import { resolveAddress } from './resolveAddress';

const CITY_PAUSE_MS = 1000;
const STREET_PAUSE_MS = 300;

const regionOf = ({ formattedAddress }: CityOption) => formattedAddress.split(', ')[1];

/** The part of the order form that says where the point lies. `loading` means that a city or a street is searched. */
export class OrderAddress extends Loadable {
  /** Of the legal entity. A reset keeps it. */
  country?: Country;
  city = '';
  region?: string = '';
  district = '';
  street = '';
  house = '';
  cities: CityOption[] = [];
  streets: AddressOption[] = [];
  selectedCity: CityOption | null = null;
  selectedStreet: AddressOption | null = null;
  houseWasSelected = false;
  /** Both are 0 while there is no place. */
  latitude = 0;
  longitude = 0;

  setSelectCountry = setter(this, 'country');

  /** One for cities and streets: typing into either field makes the other's search pointless. */
  readonly #searches = new Latest({ busy: this });
  readonly #devicePosition = new Latest();
  #pause?: Timer;

  handleSelectGeoPoint = (city: CityOption | undefined, address: AddressOption | undefined, latitude: number, longitude: number) => {
    this.ignoreDevicePosition();
    if (!city || !address) return;
    this.#stopSearch();
    if (city.prefix !== this.selectedCity?.prefix || city.name !== this.selectedCity.name) {
      this.streets = [];
      this.district = '';
    }
    this.selectedCity = city;
    this.city = city.prefix;
    this.region = regionOf(city);
    this.selectedStreet = address;
    this.setAddress(address);
    this.latitude = latitude;
    this.longitude = longitude;
  };

  constructor() {
    super();
    track(this, OrderAddress, { cities: observableRef, streets: observableRef });
  }

  get isCitySelected() {
    return this.selectedCity !== null;
  }

  get isSteedSelected() {
    return this.selectedStreet !== null;
  }

  get isFullAddressSelected() {
    return this.isCitySelected && this.isSteedSelected && this.houseWasSelected;
  }

  get locality() {
    return this.region?.trim() && this.region !== this.city ? `${this.region}, ${this.city}` : this.city;
  }

  get fullAddress() {
    if (!this.selectedStreet) return '';
    const { street, house } = this.selectedStreet;
    return `${this.locality}, ${street}${house.trim() ? `, ${house}` : ''}`;
  }

  get streetHouse() {
    return this.selectedStreet && this.house.trim() ? `${this.street}, ${this.house}` : this.street;
  }

  isCityNotValidForSearch() {
    return this.city.trim().length < 2;
  }

  setCity(text: string) {
    // A paste or a suggestion replaces the whole text in one stroke.
    if (!text.startsWith(this.locality.trim())) this.selectedCity = null;
    this.setStreet('');
    this.streets = [];
    this.region = '';
    this.city = text;
  }

  setSelectedCity(city: CityOption) {
    this.setCity(city.prefix);
    this.selectedCity = city;
    this.region = regionOf(city);
  }

  setStreet(text: string) {
    this.setSelectedStreet(null);
    this.street = text;
    this.district = '';
    this.house = '';
  }

  setSelectedStreet(address: AddressOption | null) {
    this.ignoreDevicePosition();
    this.#stopSearch();
    this.selectedStreet = address;
    this.latitude = Number.parseFloat(address?.lat ?? '') || 0;
    this.longitude = Number.parseFloat(address?.lng ?? '') || 0;
    if (address) this.setAddress(address);
    else this.houseWasSelected = false;
  }

  setAddress(address: AddressOption) {
    Object.assign(this, resolveAddress(address, this.district));
    this.houseWasSelected = this.house !== '';
  }

  loadCities() {
    this.#stopSearch();
    this.cities = [];
    if (this.isCityNotValidForSearch()) return;
    const search = async () => {
      await this.#wait(CITY_PAUSE_MS);
      return (await yApi.getCitiesByCitiName(this.city, this.country ?? '')).data;
    };
    this.#searches
      .load(search, (cities) => {
        this.cities = cities;
      })
      .catch((error) => showError('Ошибка загрузки городов', errorText(error)));
  }

  loadStreets() {
    this.#stopSearch();
    this.#pause = backgroundTimeout(() => {
      const { selectedCity: city, street } = this;
      if (!city || !street.trim()) return;
      this.#searches
        .load(
          () => yApi.getStreet([city.name, city.prefix, street].join(', ')),
          (streets) => {
            this.streets = streets;
          },
        )
        .catch((error) => showError('Ошибка загрузки улиц', errorText(error)));
    }, STREET_PAUSE_MS);
  }

  /** Takes the house at the device's position, unless the owner is quicker. Never fails. */
  async fillFromDevicePosition(): Promise<void> {
    const find = async () => {
      const position = await getDevicePosition();
      if (!position) return undefined;
      const place = `${position.longitude} ${position.latitude}`;
      const [cities, houses] = await Promise.all([yApi.getCitiesByCoords(place, this.country ?? ''), yApi.getHousesByCoordinates(place)]);
      return [cities.data[0], houses[0], truncate(position.latitude), truncate(position.longitude)] as const;
    };
    await this.#devicePosition.load(find, (found) => found && this.handleSelectGeoPoint(...found)).catch(() => {});
  }

  ignoreDevicePosition() {
    this.#devicePosition.drop();
  }

  protected resetAddress() {
    this.setCity('');
    this.selectedCity = null;
    this.cities = [];
  }

  /** Never ends when the search is stopped meanwhile. */
  #wait(ms: number) {
    return new Promise<void>((done) => {
      this.#pause = backgroundTimeout(done, ms);
    });
  }

  #stopSearch() {
    clearTimeout(this.#pause);
    this.#searches.drop();
  }
}
