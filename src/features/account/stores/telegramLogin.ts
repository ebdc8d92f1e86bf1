const FIELD = 'Поле "Публичное имя в Telegram"';

export function getTelegramLoginError(value: string | undefined): string | undefined {
  if (!value) return `${FIELD} обязательно для заполнения`;
  if (!value.startsWith('@')) return `${FIELD} должно начинаться с "@"`;
  if (value.length < 2) return `${FIELD} должно содержать больше 2х символов`;
  const wrong = /\W/u.exec(value.slice(1))?.[0];
  return wrong && `${FIELD} содержит недопустимый символ: ${wrong}. Можно вводить буквы английского алфавита, цифры и _`;
}
