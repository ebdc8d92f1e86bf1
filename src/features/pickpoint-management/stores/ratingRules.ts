const reasonIdToTagMap: Partial<Record<number, string>> = {
  319: 'Состояние ПВЗ',
  320: 'Работа сотрудника',
  321: 'Скорость обслуживания',
  322: 'Отсутствие пакетов',
};

export const getTagsString = (reasons?: readonly number[] | null) =>
  (reasons ?? []).map((id) => (reasonIdToTagMap[id] ? `#${reasonIdToTagMap[id]} ` : '')).join('');

export const truncateText = (text: string, limit: number) => (text.length > limit ? `${text.slice(0, limit)}...` : text);

export const ORANGE = '#FF9655';
const MARK_COLORS: Partial<Record<number, string>> = { 1: '#FA2A55', 2: ORANGE, 3: ORANGE, 4: ORANGE, 5: '#21C774' };

export const getColorForRating = (mark?: number) => MARK_COLORS[mark ?? 0] ?? '#000000';

/** From 5.00 down to 4.70. Counted in hundredths of the rating and thousandths of a percent, so that nothing is rounded. */
export function getMotivationRows() {
  return Array.from({ length: 31 }, (_, step) => {
    const hundredths = 500 - step;
    const thousandths = (hundredths - 495) * 2400;
    return {
      rating: (hundredths / 100).toFixed(2),
      motivation: `${thousandths > 0 ? '+' : ''}${(thousandths / 1000).toFixed(3)}%`,
      isRound: hundredths % 5 === 0,
      sign: Math.sign(thousandths),
    };
  });
}
