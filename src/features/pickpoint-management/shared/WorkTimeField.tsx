import { observer } from 'mobx-react-lite';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { AppRadioButton } from '@/Components/inputs/AppRadioButton';
import { Checkbox } from '@/Components/inputs/Checkbox';
import { FromItem } from '@/Components/inputs/FromItem';
import { SingleDropDown } from '@/Components/inputs/SingleDropDown';
import { AppText } from '@/Components/text/AppText';
import { Header } from '@/Components/text/Header';
import { rem } from '@/Components/theme';
import { colors } from '@/helpers/colors';
import type { WeekDay, WorkHours } from '@/stores/pickPoints/timeTable';
import { type OnValid, useValidityReport } from './useValidityReport';
import {
  type DayHours,
  getErrorsMeta,
  getErrorsMetaForExtended,
  hourOptions,
  MIN_WORK_HOURS_FOR_EXTENDED,
  minuteOptions,
  type WeekDays,
  weekdaysList,
  workTimeCloseValues,
  workTimeOpenValues,
  workTimeValuesNew,
} from './workTime';

const LABEL = 'График работы с понедельника по воскресенье';

export interface WorkTimeFieldProps {
  /** Two presets, two short lists, or working days with one pair of times. */
  type?: 'default' | 'old' | 'extended';
  daily: WorkHours;
  days?: WeekDays;
  setDailyOpen?: (time: string) => void;
  setDailyClose?: (time: string) => void;
  setDay?: (day: WeekDay, hours: DayHours) => void;
  onValid?: OnValid;
  /** Holds for the type "old" only. */
  minWorkHours: number;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
}

export function WorkTimeField(props: WorkTimeFieldProps) {
  if (props.type === 'extended' && props.days) return <WorkTimeFieldExtended {...props} days={props.days} />;
  return props.type === 'old' ? <WorkTimeFieldOld {...props} /> : <WorkTimeFieldDefault {...props} />;
}

const WorkTimeFieldDefault = observer(({ daily, setDailyOpen, setDailyClose, onValid, disabled, style }: WorkTimeFieldProps) => {
  useValidityReport(daily.open && daily.close ? onValid : undefined, []);
  const choose = ({ open, close }: WorkHours) => {
    setDailyOpen?.(open);
    setDailyClose?.(close);
    onValid?.(true, []);
  };
  return (
    <FromItem label={LABEL} style={style}>
      {workTimeValuesNew.map((preset) => (
        <AppRadioButton
          key={preset.open}
          label={`С ${preset.open} до ${preset.close}`}
          checked={daily.open === preset.open && daily.close === preset.close}
          disabled={disabled}
          onPress={() => choose(preset)}
        />
      ))}
    </FromItem>
  );
});

const WorkTimeFieldOld = observer(({ daily, setDailyOpen, setDailyClose, minWorkHours, onValid, disabled, style }: WorkTimeFieldProps) => {
  const rules = getErrorsMeta(daily.open, daily.close, minWorkHours);
  useValidityReport(onValid, rules);
  // A drop-down is never "left" as an input is, so the row would keep its errors to itself.
  return (
    <FromItem label={LABEL} horizontal valid={rules} alwaysShowError={!disabled} style={style}>
      <Choice name="Время открытия" items={workTimeOpenValues} value={daily.open} onChange={setDailyOpen} disabled={disabled} />
      <Choice name="Время закрытия" items={workTimeCloseValues} value={daily.close} onChange={setDailyClose} disabled={disabled} />
    </FromItem>
  );
});

const WorkTimeFieldExtended = observer((props: WorkTimeFieldProps & { days: WeekDays }) => {
  const { days, setDay, disabled } = props;
  const rules = getErrorsMetaForExtended(days, MIN_WORK_HOURS_FOR_EXTENDED);
  useValidityReport(props.onValid, rules);

  const { open, close } = days[weekdaysList.find(({ value }) => !days[value].isDayOff)?.value ?? 'monday'];
  const hours = { open, close };
  /** A day off may be stored without real hours. It takes the shown ones, for the case that it becomes a working day. */
  const recordOf = (day: WeekDay): DayHours => ({ ...days[day], ...(days[day].open === days[day].close && hours) });

  const timeRow = (edge: keyof WorkHours, word: string, noun: string, setDaily?: (time: string) => void) => {
    const [hour = '', minute = ''] = hours[edge].split(':');
    const change = (time: string) => {
      setDaily?.(time);
      for (const { value: day } of weekdaysList) setDay?.(day, { ...recordOf(day), [edge]: time });
    };
    return (
      // The list of the upper row opens over the lower one.
      <View style={[styles.timeRow, edge === 'open' && styles.upper]}>
        <AppText style={[styles.text, styles.word]}>{word}</AppText>
        <View style={styles.share}>
          <Choice
            name={`Час ${noun}`}
            blank="ЧЧ"
            items={hourOptions}
            value={hour}
            onChange={(to) => change(`${to}:${minute}`)}
            disabled={disabled}
          />
        </View>
        <AppText style={styles.text}>:</AppText>
        <View style={styles.share}>
          <Choice
            name={`Минуты ${noun}`}
            blank="ММ"
            items={minuteOptions}
            value={minute}
            onChange={(to) => change(`${hour}:${to}`)}
            disabled={disabled}
          />
        </View>
      </View>
    );
  };

  return (
    <FromItem label={LABEL} valid={rules} alwaysShowError style={props.style}>
      <Header level="second">Рабочие дни</Header>
      <View>
        {weekdaysList.map(({ value: day, label }) => (
          <Checkbox
            key={day}
            checked={!days[day].isDayOff}
            readonly={disabled}
            onChange={(works) => setDay?.(day, { ...recordOf(day), isDayOff: !works })}
          >
            <AppText selectable={false} style={[styles.text, disabled && styles.grey]}>
              {label}
            </AppText>
          </Checkbox>
        ))}
      </View>
      <Header level="second">Часы работы в рабочие дни</Header>
      {timeRow('open', 'с', 'открытия', props.setDailyOpen)}
      {timeRow('close', 'до', 'закрытия', props.setDailyClose)}
    </FromItem>
  );
});

interface ChoiceProps {
  name: string;
  items: readonly { label: string; value: string }[];
  /** Is shown as it is when the list does not hold it. */
  value: string;
  blank?: string;
  disabled?: boolean;
  onChange?: (value: string) => void;
}

function Choice({ name, blank, onChange, ...field }: ChoiceProps) {
  return (
    <SingleDropDown
      {...field}
      accessibilityLabel={name}
      placeholder={field.value || blank}
      onSelectItem={({ value }) => onChange?.(value)}
    />
  );
}

const styles = StyleSheet.create({
  timeRow: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  upper: { zIndex: 1 },
  share: { flex: 1 },
  word: { width: 28 },
  text: { fontSize: rem(1.5), color: colors.black },
  grey: { color: colors.grayMute },
});
