import { getSnilsError, messagesOf, ValidateFormService } from '@/helpers/validation';
import type { ColleaguesUiStore } from './ColleaguesUiStore';

class ValidateColleaguesForm extends ValidateFormService {
  validate(form: ColleaguesUiStore): boolean {
    const tooShort = (field: string) => `Поле ${field} заполнено некорректно. Длина поля должна быть не меньше ${form.MIN_CHAR} букв`;
    const errors = messagesOf(
      form.isFirstNameInvalid && tooShort('Имя'),
      form.isLastNameInvalid && tooShort('Фамилия'),
      !form.phoneModal.isValidPhone && 'Телефон не валиден. Проверьте длину вводимого номера',
      form.isRussianPhone && form.snils !== '' && getSnilsError(form.snils),
    );
    return this.hasErrors(errors, 'добавления сотрудника');
  }
}

export const validateColleaguesForm = new ValidateColleaguesForm();
