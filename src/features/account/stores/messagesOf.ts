/** The messages of the rules that failed, each written as `isWrong && 'message'`. */
export const messagesOf = (...rules: (string | false | undefined)[]) => rules.filter((rule): rule is string => Boolean(rule));

export const INVALID_EMAIL = 'Поле email заполнено некорректно';
export const INVALID_CONTACT_PHONE = 'Номер телефона для связи не валиден. Проверьте длину вводимого номера';
