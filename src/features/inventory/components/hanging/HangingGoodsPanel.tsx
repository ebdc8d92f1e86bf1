import { Fragment, type ReactNode } from 'react';
import { PanelStatisticItem } from '@/Components/charts/PanelStatisticItem';
import { PanelStatistics } from '@/Components/charts/PanelStatistics';
import { Price } from '@/Components/text/Price';
import { colors } from '@/helpers/colors';
import type { HangingPoint } from '../../stores/HangingGoodsReportUiStore';

const HEIGHT = 230;

const KINDS = [
  { label: 'Удержано', count: 'holdShkCount', sum: 'holdShkSum', textColor: colors.danger, color: 'red' },
  { label: 'Доплачено', count: 'addShkCount', sum: 'addShkSum', textColor: colors.success, color: 'green' },
  { label: 'К удержанию', count: 'expiredShkCount', sum: 'expiredShkSum', textColor: colors.yellow, color: 'yellow' },
] as const;

/** `offset` is the room that the children need. */
type Props = HangingPoint & { pickPointText: string; offset?: number; children?: ReactNode };

export function HangingGoodsPanel({ pickPointText, offset = 0, children, ...totals }: Props) {
  return (
    <PanelStatistics pickPointText={pickPointText} style={{ height: HEIGHT + offset }}>
      {children}
      {KINDS.map(({ label, textColor, color, ...keys }) => {
        const count = totals[keys.count];
        const sum = totals[keys.sum];
        return (
          <Fragment key={label}>
            {typeof count === 'number' && <PanelStatisticItem text={label} textColor={textColor} color={color} value={count} />}
            {typeof sum === 'number' && (
              <PanelStatisticItem
                text="на сумму"
                textColor={textColor}
                value={<Price size="big" value={sum} activeColor={color} postfix={totals.currency} />}
              />
            )}
          </Fragment>
        );
      })}
    </PanelStatistics>
  );
}
