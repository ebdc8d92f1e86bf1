import { runInAction } from 'mobx';
import type { CompanyRecord } from '@/api/requests/account.types';
import { shownAlerts } from '@/platform/alert.node';
import { CompanyDetailsViewModel } from './CompanyDetailsViewModel';
import { validateCompanyForm } from './validateCompanyForm';
import { validateDocument } from './validateDocuments';

const common = { id: 1, email: 'a@b.ru', name: 'Орлов Игорь', orgName: 'Parcel', orgType: 'ORG_IP' };
const ip = {
  ...common,
  country: 'RU',
  inn: '770123456703',
  okpo: '0123456789',
  ogrn: '321770000000011',
  bik: '049999999',
  payAccount: '40802810500000000001',
};
const ooo = { ...ip, orgType: 'ORG_OOO', inn: '7701234560', okpo: '12345678', ogrn: '1217700000013', okopf: '12300', kpp: '770101001' };
const foreign = { ...common, bankName: 'Bank', bankCode: 'CODE', beneficiaryPayAccount: '1'.repeat(20) };
const am = { ...foreign, country: 'AM', inn: '12345678', payAccount: '1' };
const by = { ...foreign, country: 'BY', inn: '123456789', payAccount: '1'.repeat(26) };
const kg = { ...foreign, country: 'KG', orgType: 'ORG_OOO', inn: '1'.repeat(14), payAccount: '1'.repeat(16) };

function modelOf(record: CompanyRecord) {
  const model = new CompanyDetailsViewModel();
  model.fillFrom(record);
  return model;
}

function messages(check: () => boolean) {
  shownAlerts.length = 0;
  expect(check()).toBe(shownAlerts.length === 0);
  return shownAlerts[0]?.message?.split(' \n\n') ?? [];
}
const holding = (parts: string[]) => parts.map((part) => expect.stringContaining(part));

// The record, what the company form says of it, and whether the registration may go on.
test.each<[CompanyRecord, string[], boolean]>([
  [ip, [], true],
  [ooo, [], true],
  [am, [], true],
  [by, [], true],
  [kg, [], true],
  [{ ...ip, okpo: '12345678', email: undefined }, [], true],
  [{ ...ip, name: '' }, [], false],
  [{ ...ip, email: '@ab.ru' }, ['email'], true],
  [{ ...ip, email: 'ab@ru.' }, ['email'], true],
  [{ ...ip, inn: '7701234560' }, ['Поле ИНН заполнено не корректно. Длина поля должна быть 12 цифр'], false],
  [{ ...ooo, inn: '7701234561' }, ['Неверное значение ИНН'], true],
  [{ ...by, inn: '1' }, ['Поле УНП'], false],
  [{ ...by, payAccount: '1'.repeat(25) }, ['должна быть 28 цифр'], false],
  [{ ...kg, payAccount: '1'.repeat(17) }, [], false],
  [{ ...am, payAccount: '' }, ['Расч. счет не может быть пустым'], false],
  [{ ...ooo, orgName: ' ab ' }, ['Название компании должно быть больше'], false],
  [{ ...ip, taxType: 'TAX_OSN' }, ['"С НДС"'], true],
  [
    { ...am, bankName: 'Банк', bankCode: '', orgName: 'Посылка', beneficiaryPayAccount: '1' },
    ['1. Поле Наименование', '2. Поле Код', '3. Поле Название организации должно быть указано на латинице', '4. Поле Номер счета'],
    false,
  ],
  [{ ...by, bankName: '' }, [], false],
  [{ ...ip, bik: '049999998' }, ['Не верно указан БИК'], false],
  [{ ...ip, bik: '04999999' }, ['Поле БИК'], false],
  [{ ...ip, okpo: '123456789', ogrn: '1217700000013' }, ['ОКПО', 'ОГРН'], false],
  [{ ...ooo, okpo: '0123456789', ogrn: '321770000000011', okopf: '1', kpp: undefined }, ['ОКПО', 'ОГРН', 'ОКОПФ', 'КПП'], false],
])('company %#', (record, faults, mayGoOn) => {
  const model = modelOf(record);
  expect(messages(() => validateCompanyForm.validate(model, [], true))).toEqual(holding(faults));
  expect(model.isIP ? model.isInvalidIpDetails : model.isInvalidOOODetails).toBe(!mayGoOn);
});

const ofEveryPassport = ['Дата выдачи', 'фотографии паспорта', 'дату рождения', 'Место рождения'];
const ofEveryCard = ['идентификационный номер', 'дату рождения', 'фотографии удостоверения'];

test.each([
  ['RU', null, ['постоянный', 'временный', 'пол', 'Код подразделения', 'Серия и номер', 'Кем выдан', ...ofEveryPassport]],
  ['BY', null, ['Номер паспорта', 'Идентификационный номер', 'Кем выдан', ...ofEveryPassport]],
  ['UZ', 'passport', ['Номер паспорта', 'Кем выдан', ...ofEveryPassport]],
  ['AM', 'passport', ['Номер паспорта', ...ofEveryPassport]],
  ['KZ', 'identification', ofEveryCard],
  ['KG', 'identification', ['Дата выдачи', ...ofEveryCard]],
  ['other', null, ['Гражданство', ...ofEveryCard]],
] as const)('an empty document of a citizen of %s (%s)', (value, documentType, faults) => {
  const model = modelOf(ip);
  runInAction(() => Object.assign(model, { selectedCitizenship: { label: '', value }, documentType }));
  expect(messages(() => validateDocument(model))).toEqual(holding([...faults]));
  expect(messages(() => validateCompanyForm.validate(model, ['offer']))).toHaveLength(faults.length);
});

test.each([
  ['31.02.2015', '05.03.19', ['Дата выдачи', 'дату рождения']],
  ['12.04.2015', '05.03.1990', []],
])('the dates %s and %s of a document are missed while they name no day', (dateOfIssue, dateOfBirthday, faults) => {
  const model = modelOf(ip);
  const filled = { passport: '4510123456', departmentCode: '770001', passportUrls: ['photo'], gender: 'MALE', placeOfBirth: 'Тверь' };
  const addresses = { passportIssued: 'ОВД', registrationAddress: 'Тверь', permanentResidenceAddress: 'Тверь' };
  runInAction(() => Object.assign(model, filled, addresses, { dateOfIssue, dateOfBirthday }));
  expect(messages(() => validateDocument(model))).toEqual(holding(faults));
});
