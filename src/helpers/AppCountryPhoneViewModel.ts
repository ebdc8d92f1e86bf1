import { observableRef } from 'mobx';
import { track } from '@/stores/track';
import { type CountryEntry, defaultCountry } from './countries';
import { onlyDigits } from './format';
import { phonesValidLength } from './phones';

/** One phone field of a form. The actions are bound, because forms hand them to the input as they are. */
export class AppCountryPhoneViewModel {
  /** Digits only, without the dial code. */
  phone = '';
  selectedCountry = defaultCountry;

  constructor() {
    track(this, AppCountryPhoneViewModel, { selectedCountry: observableRef });
  }

  get phonePrefix(): string {
    return this.selectedCountry.value;
  }

  get fullPhone(): number {
    return Number(this.phonePrefix + this.phone);
  }

  get isValidPhone(): boolean {
    return this.phonePrefix.length + this.phone.length === phonesValidLength[this.selectedCountry.country];
  }

  setPhone = (text: string): void => {
    this.phone = onlyDigits(text);
  };

  setSelectedCountry = (entry: CountryEntry): void => {
    this.selectedCountry = entry;
    this.phone = '';
  };

  setDefaultState = (): void => this.setSelectedCountry(defaultCountry);
}
