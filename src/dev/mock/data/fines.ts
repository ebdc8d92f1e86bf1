import { filler, range } from './build';

const CLOSED = 'Закрытие ПВЗ в рабочее время: между 14:49 MSK и 16:05 MSK';
const REFUNDED =
  'Здравствуйте!\nШтраф по тикету успешно оспорен. В ближайшее время денежные средства будут зачислены на баланс ПВЗ.\nС уважением, команда RA Rover!';
const LONG = filler('Длинное описание для проверки переноса строк. ', 456);

const kind = (type: string, title: string, ...groups: [sum: number, count: number, description?: string][]) =>
  groups.flatMap(([sum, count, description]) => range(count).map(() => ({ type, title, sum, description })));

const fines = [
  kind('closed_pp', 'Закрытие ПВЗ в течение рабочего дня Регионы', [4000, 23], [4000, 1, CLOSED], [32000, 2, CLOSED], [-4000, 4, REFUNDED]),
  kind('unfair_comp', 'Недобросовестная конкуренция', [0, 13], [100000, 2], [-100000, 2]),
  kind(
    'closed_pp_moscow',
    'Закрытие ПВЗ в течение рабочего дня в Москве или Московской области',
    [6000, 12, CLOSED],
    [12000, 3, CLOSED],
    [36000, 1, CLOSED],
  ),
  kind('refusal_to_install_elock', 'Электронный замок', [5000, 2], [70000, 2], [-70000, 1]),
  kind('no_video', 'Видеонаблюдение', [10000, 3], [-10000, 2]),
  kind('refusal_to_issue_goods', 'Отказ от выдачи товаров', [10000, 2], [-10000, 1]),
  kind('no_brand_clothes', 'Отсутствие форменной одежды ЗЛ', [5000, 2], [-5000, 1]),
  kind('false_atcv', 'Ложная активация ПВЗ', [100000, 1], [-100000, 1]),
  kind('lose_equip', 'Утрата оборудования и материалов', [10000, 1, LONG]),
  kind('queue', 'Очереди на ПВЗ', [5000, 1]),
].flat();

const POINTS = [300410, 300144, 300187, 300233, 300305];
const LAST = fines.length - 1;
const WITH_FILE = fines.findIndex(({ type }) => type === 'no_video');

/** Even steps from the newest fine to the oldest. */
const between = (newest: number, oldest: number, place: number) => Math.round(newest + ((oldest - newest) * place) / LAST);

export const finesMockData = (picture: string) => ({
  data: fines
    .map(({ type, title, sum, description }, index) => {
      // Mixes the kinds; no two fines get the same place, since their count is a prime.
      const place = (index * 31) % fines.length;
      const time = new Date(between(Date.UTC(2024, 7, 12, 15), Date.UTC(2024, 2, 5, 10), place));
      return {
        created: time.toISOString().replace('Z', '+03:00'),
        description: description ?? `Тестовое описание ${place + 1}`,
        fine_sum: sum,
        id: between(900, 28, place),
        title,
        type,
        files: index === WITH_FILE ? [picture] : null,
        pickpoint_id: place === LAST ? 0 : POINTS[place % POINTS.length],
        address: '',
        owner_id: place === LAST ? 48151623 : 0,
      };
    })
    .sort((a, b) => b.id - a.id),
});
