import { kept } from '../kept';
import { refuse, route } from '../route';

type Action = { id: number; description: string; [flag: string]: unknown };
type Step = { last_selected_action_id: number; pickpoint_id: number; value: string };

const again = { id: 0, description: 'В начало' };
const done: [string, ...Action[]] = ['Спасибо, обращение передано в поддержку.', again];

/** By the id of the chosen action: what the bot says, and what it offers next. */
const SCRIPT: Record<number, [message: string, ...choices: Action[]]> = {
  0: ['С чем нужна помощь?', { id: 1, description: 'Коробка повреждена' }, { id: 2, description: 'Поставка опоздала' }],
  1: ['Какая это коробка?', { id: 3, description: 'Номер коробки', is_need_value: true }],
  2: ['Когда приехала машина?', { id: 147, description: 'Дата и время', is_need_date: true }],
  3: ['Покажите повреждение.', { id: 4, description: 'Фото или видео', is_need_video: true }],
  4: done,
  147: done,
};

const dialogueOf = kept((): { id: number; description: string; value?: string }[] => []);

export const chatBot = [
  route<Step>('POST bot /api/v1/user/next-action', ({ point, body: { last_selected_action_id: id, pickpoint_id, value } }) => {
    if (pickpoint_id !== point.record.external_id) refuse(403, 'Нет доступа к этому ПВЗ');
    const [message, ...choices] = SCRIPT[id] ?? refuse(400, 'Неизвестное действие');
    const dialogue = dialogueOf(point);
    const chosen = Object.values(SCRIPT)
      .flatMap(([, ...actions]) => actions)
      .find((action) => action.id === id);
    if (id === 0) dialogue.length = 0;
    else dialogue.push({ id, description: chosen?.description ?? '', value });
    const said = { id: 1000 + id, description: message };
    dialogue.push(said);
    return { actions_history: dialogue, processed_actions: [{ ...said, is_read: true }, ...choices] };
  }),
];
