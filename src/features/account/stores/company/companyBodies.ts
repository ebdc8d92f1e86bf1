import type { CompanyDetails, IdentityDocument, OwnerRegistration, PersonalDetails } from '@/api/requests/account.types';
import type { CompanyFields } from './CompanyFields';
import { toIsoDay } from './documentDates';

/** The fields for an account in Kazakhstan or Belarus show the country's code before anything is typed. */
const accountOf = (account: string, country: string) => (country.startsWith(account) ? '' : account);

export const detailsOf = (model: CompanyFields): CompanyDetails => ({
  bik: model.bik,
  email: model.email,
  inn: model.inn,
  kpp: model.kpp,
  ogrn: model.ogrn,
  okopf: model.okopf,
  okpo: model.okpo,
  orgName: model.companyName,
  orgType: model.companyType,
  taxType: model.taxType,
  taxFiles: [...model.taxFiles],
  payAccount: accountOf(model.payAccount, model.country),
  country: model.country,
  bankInn: model.bankInn,
  corAccount: model.corAccount,
  bankName: model.bankName,
  bankCode: model.bankCode,
  beneficiaryPayAccount: model.beneficiaryPayAccount,
  localPayAccount: accountOf(model.localPayAccount, model.country),
  localBik: model.localBik,
});

const identityOf = (model: CompanyFields): IdentityDocument => ({
  passport: model.passport,
  date_of_issue: toIsoDay(model.dateOfIssue),
  department_code: model.departmentCode,
  passport_urls: [...model.passportUrls],
  gender: model.gender,
  dateOfBirthday: toIsoDay(model.dateOfBirthday),
  placeOfBirth: model.placeOfBirth,
  passportIssued: model.passportIssued,
  registrationAddress: model.registrationAddress,
  permanentResidenceAddress: model.permanentResidenceAddress,
});

/** For an update. The form never shows the stored document, so an empty field means "leave it", not "erase it". */
export const filledIdentityOf = (model: CompanyFields): IdentityDocument =>
  Object.fromEntries(Object.entries(identityOf(model)).filter(([, value]) => (typeof value === 'string' ? value.trim() : value)?.length));

export const registrationOf = (model: CompanyFields, person: PersonalDetails): OwnerRegistration => ({
  ...detailsOf(model),
  ...identityOf(model),
  ...person,
  companyName: model.companyName,
  identificationNumber: model.identificationNumber,
  citizenship: model.citizenship,
});
