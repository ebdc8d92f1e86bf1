import { BaseScreen } from '@/Components/screen/BaseScreen';
import { AppText } from '@/Components/text/AppText';
import { RateTable } from '../components/rating/RateTable';
import { getMotivationRows } from '../stores/ratingRules';

export function DetailedMotivationTableScreen() {
  const body = getMotivationRows().map(({ rating, motivation, isRound, sign }) => [
    <AppText key="rating" primary={isRound}>
      {rating}
    </AppText>,
    <AppText key="motivation" success={sign > 0} danger={sign < 0}>
      {motivation}
    </AppText>,
  ]);
  return (
    <BaseScreen>
      <RateTable header={['Рейтинг', 'Мотивация']} body={body} />
    </BaseScreen>
  );
}
