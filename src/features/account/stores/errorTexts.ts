export const INVALID_EMAIL = 'Поле email заполнено некорректно';
export const INVALID_CONTACT_PHONE = 'Номер телефона для связи не валиден. Проверьте длину вводимого номера';
