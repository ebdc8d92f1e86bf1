import { ValidateFormService } from '@/helpers/validation';
import type { VSUiStore } from './VSUiStore';

const SUBJECT = 'видеонаблюдения';

class VSFormValidate extends ValidateFormService {
  validate(form: VSUiStore, errors: string[] = []) {
    if (form.isUrlEmpty) errors.push('Поле "Ссылка на сервис" не может быть пустым');
    if (form.isLoginEmpty) errors.push('Поле "Логин" не может быть пустым');
    if (form.isPasswordEmpty) errors.push('Поле "Пароль" не может быть пустым');
    return this.hasErrors(errors, SUBJECT);
  }
}

class VSTokenFormValidate extends ValidateFormService {
  validate(form: VSUiStore, errors: string[] = []) {
    if (form.isTokenEmpty) errors.push('Поле "Токен" не может быть пустым');
    if (form.isVendorNotSelected) errors.push('Нужно выбрать сервис из списка');
    return this.hasErrors(errors, SUBJECT);
  }
}

export const vsFormValidate = new VSFormValidate();
export const vsTokenFormValidate = new VSTokenFormValidate();
