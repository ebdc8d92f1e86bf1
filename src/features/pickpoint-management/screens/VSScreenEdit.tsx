import { VSEditor } from '../components/cameras/VSEditor';

export function VSScreenEdit() {
  return <VSEditor header="Изменение данных для видеонаблюдения" titleBtn="Сохранить" />;
}
