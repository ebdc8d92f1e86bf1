import { observableRef } from 'mobx';
import { Country, defaultCountry } from '@/helpers/countries';
import { onlyDigits } from '@/helpers/format';
import { CompanyType, TaxCheckStatusType } from '@/stores/enums';
import { Loadable } from '@/stores/Loadable';
import { setter } from '@/stores/setter';
import { track } from '@/stores/track';
import { countryInnValue } from '../../shared/companyLabels';
import { Citizenship, countriesWithMultipleDocuments, type DocumentType, defaultCitizenship, documentOf } from './citizenship';
import {
  companyRestrictions,
  componyNameWithComponyType,
  normalizePayAccount,
  russianRestrictions,
  TaxType,
  taxCheckStatusName,
} from './companyRules';

/** A stored company may lack any of its details. What it lacks is not sent back with an update. */
export type Detail = string | undefined;

/** The part of `CompanyDetailsViewModel` that holds what the owner types, and the lengths it must have. */
export class CompanyFields extends Loadable {
  selectedCountry = defaultCountry;
  selectedCitizenship = defaultCitizenship;
  anotherCitizenship = '';
  documentType: DocumentType | null = null;
  companyType = CompanyType.ip;
  taxType: Detail = TaxType.withoutVat;
  email: Detail = '';
  needRemoteValidateBik = true;
  /** In Russia the last number that was typed in full; `innText` is what the input shows. */
  inn = '';
  innText = '';
  fio = '';
  okpo: Detail = '';
  ogrn: Detail = '';
  okopf: Detail = '';
  kpp: Detail = '';
  companyName: Detail = '';
  bik: Detail = '';
  payAccount = '';
  bankInn: Detail = '';
  corAccount: Detail = '';
  bankName: Detail = '';
  bankCode: Detail = '';
  beneficiaryPayAccount: Detail = '';
  localPayAccount = '';
  localBik: Detail = '';
  taxModalVisible = false;
  taxFiles: string[] = [];
  taxCheckStatus: number | undefined = TaxCheckStatusType.review;

  passport = '';
  identificationNumber = '';
  /** Both dates are kept as typed, "DD.MM.YYYY". */
  dateOfIssue = '';
  dateOfBirthday = '';
  departmentCode = '';
  passportUrls: string[] = [];
  gender = '';
  placeOfBirth = '';
  passportIssued = '';
  registrationAddress = '';
  /** Despite its name, the temporary address. */
  permanentResidenceAddress = '';
  /** The temporary address follows the permanent one. */
  isCheckedPermanentResidenceAddress = false;

  setSelectedCitizenship = setter(this, 'selectedCitizenship');
  setAnotherCitizenship = setter(this, 'anotherCitizenship');
  setDocumentType = setter(this, 'documentType');
  setCompanyType = setter(this, 'companyType');
  setTaxType = setter(this, 'taxType');
  setInn = setter(this, 'inn');
  setInnText = setter(this, 'innText');
  setFio = setter(this, 'fio');
  setOkpo = setter(this, 'okpo');
  setOgrn = setter(this, 'ogrn');
  setOkopf = setter(this, 'okopf');
  setKpp = setter(this, 'kpp');
  setCompanyName = setter(this, 'companyName');
  setBankName = setter(this, 'bankName');
  setBankCode = setter(this, 'bankCode');
  setLocalBik = setter(this, 'localBik');
  setTaxModalVisible = setter(this, 'taxModalVisible');
  setTaxFiles = setter(this, 'taxFiles');
  setTaxCheckStatus = setter(this, 'taxCheckStatus');
  setPassport = setter(this, 'passport');
  setIdentificationNumber = setter(this, 'identificationNumber');
  setDateOfIssue = setter(this, 'dateOfIssue');
  setDepartmentCode = setter(this, 'departmentCode');
  setGender = setter(this, 'gender');
  setDateOfBirthday = setter(this, 'dateOfBirthday');
  setPlaceOfBirth = setter(this, 'placeOfBirth');
  setPassportIssued = setter(this, 'passportIssued');
  setPermanentResidenceAddress = setter(this, 'permanentResidenceAddress');
  setPassportUrls = setter(this, 'passportUrls');
  setNeedRemoteValidateBik = setter(this, 'needRemoteValidateBik');

  constructor() {
    super();
    track(this, CompanyFields, { selectedCountry: observableRef, selectedCitizenship: observableRef });
  }

  get country() {
    return this.selectedCountry.country;
  }

  get isIP() {
    return this.companyType === CompanyType.ip;
  }

  get isCIS() {
    return this.country !== Country.ru;
  }

  get citizenship() {
    const { value } = this.selectedCitizenship;
    return value === Citizenship.other ? this.anotherCitizenship : value;
  }

  get hasDocumentChoice() {
    return countriesWithMultipleDocuments.includes(this.selectedCitizenship.value);
  }

  get presentedDocument() {
    return documentOf(this.selectedCitizenship.value, this.documentType);
  }

  get restrictions() {
    return companyRestrictions(this.country, this.companyType);
  }

  get innMaxLength() {
    return this.restrictions.inn;
  }

  get payAccountMaxLength() {
    return this.restrictions.payAccount;
  }

  get okpoMaxLength() {
    return russianRestrictions[this.companyType].okpo;
  }

  get ogrnMaxLength() {
    return russianRestrictions[this.companyType].ogrn;
  }

  get bikMaxLength() {
    return russianRestrictions[this.companyType].bik;
  }

  get okopfMaxLength() {
    return russianRestrictions[CompanyType.ooo].okopf;
  }

  get kppMaxLength() {
    return russianRestrictions[CompanyType.ooo].kpp;
  }

  get innLable() {
    return countryInnValue[this.country];
  }

  get companyTypeName() {
    return componyNameWithComponyType(this.country).find(({ type }) => type === this.companyType)?.label ?? '';
  }

  get hasTaxFiles() {
    return this.taxFiles.length > 0;
  }

  get taxCheckStatusName() {
    return this.taxCheckStatus === undefined ? undefined : taxCheckStatusName[this.taxCheckStatus];
  }

  get isTaxCheckStatusSuccess() {
    return this.taxCheckStatus === TaxCheckStatusType.success;
  }

  /** Keyboards add a space to a suggestion. */
  setEmail = (email: Detail) => {
    this.email = email?.trim();
  };

  setBik = (bik: Detail) => {
    this.bik = bik;
    this.needRemoteValidateBik = true;
  };

  setBankInn = (text: Detail) => {
    this.bankInn = text && onlyDigits(text);
  };

  setCorAccount = (text: Detail) => {
    this.corAccount = text && onlyDigits(text);
  };

  setBeneficiaryPayAccount = (text: Detail) => {
    this.beneficiaryPayAccount = text && onlyDigits(text);
  };

  setPayAccount = (text: Detail) => {
    this.payAccount = normalizePayAccount(text ?? '', this.country);
  };

  setLocalPayAccount = (text: Detail) => {
    this.localPayAccount = normalizePayAccount(text ?? '', this.country);
  };

  setRegistrationAddress = (address: string) => {
    this.registrationAddress = address;
    if (this.isCheckedPermanentResidenceAddress) this.permanentResidenceAddress = address;
  };

  setIsCheckedPermanentResidenceAddress = (isSame: boolean) => {
    this.isCheckedPermanentResidenceAddress = isSame;
    if (isSame) this.permanentResidenceAddress = this.registrationAddress;
  };
}
