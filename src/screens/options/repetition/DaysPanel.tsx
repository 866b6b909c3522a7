import { useState } from 'react';
import {
  EVEN_NUMBERED_DAYS_REPEAT_STRING,
  ODD_NUMBERED_DAYS_REPEAT_STRING,
  RepeatAllDays,
} from '../../../core/constants/alarm';
import { I18n } from '../../../core/I18n';
import { getNumberWithOrdinal } from '../../../core/Utils';
import { createSelectedDaysString } from '../../../model/repeat/dayNames';
import {
  getRepeatOptionsForOddAndEvenNumberedDaysRepetition,
  isOddOrEvenDaysRepetition,
} from '../../../model/repeat/repeatStrings';
import { HorizontalLine } from '../../../ui/controls/lines';
import { CountBlock } from './CountBlock';
import { sortDays, toggleDay } from './dayRules';
import { DaysOfWeekPicker } from './DaysOfWeekPicker';
import { readCount } from './frequencies';
import { Choice, Preview, type PanelProps } from './PanelBlock';

type Parity = typeof ODD_NUMBERED_DAYS_REPEAT_STRING | typeof EVEN_NUMBERED_DAYS_REPEAT_STRING;

function describeDays(parity: Parity, days: readonly string[]): string {
  if (days.length === 0) {
    return I18n.t('selectAtleastOneDay');
  }
  const values = { daysString: createSelectedDaysString(days), count: days.length < 7 ? 1 : 7 };
  return parity === ODD_NUMBERED_DAYS_REPEAT_STRING
    ? I18n.t('oddNumberedRepetitionPreviewString', values)
    : I18n.t('evenNumberedRepetitionPreviewString', values);
}

const describeCount = (count: number) =>
  I18n.t('alarmWillRingEveryNDays', { dayWithOrdinal: getNumberWithOrdinal(count), count: count - 1 });

/** Every few days, or on the odd or even dates that fall on some weekdays. */
export function DaysPanel({ repeat, onChange }: PanelProps) {
  // In the order in which they were tapped, and kept while the user looks at another way to repeat.
  const [days, setDays] = useState<readonly string[]>(() => {
    const { selectedDays } = getRepeatOptionsForOddAndEvenNumberedDaysRepetition(repeat);
    return selectedDays.length > 0 ? selectedDays : RepeatAllDays;
  });
  const count = isOddOrEvenDaysRepetition(repeat) ? '' : readCount(repeat);

  const choose = (parity: Parity, chosen: readonly string[]) => {
    setDays(chosen);
    onChange(`${parity}:${sortDays(chosen).join(',')}`);
  };
  const drawParity = (parity: Parity) => {
    const isChosen = repeat.startsWith(parity);
    return (
      <Choice
        label={I18n.t(parity)}
        isChosen={isChosen}
        onPress={() => choose(parity, days)}
        details={
          isChosen ? (
            <>
              <DaysOfWeekPicker selectedDays={days} onSelectDay={(day) => choose(parity, toggleDay(days, day))} />
              <Preview>{describeDays(parity, days)}</Preview>
            </>
          ) : undefined
        }
      />
    );
  };

  return (
    <>
      <CountBlock
        unit={I18n.t('repeatEveryDays')}
        count={count}
        onChange={onChange}
        isClearedByTap
        details={count ? <Preview>{describeCount(Number(count))}</Preview> : undefined}
      />
      <HorizontalLine />
      {drawParity(ODD_NUMBERED_DAYS_REPEAT_STRING)}
      <HorizontalLine />
      {drawParity(EVEN_NUMBERED_DAYS_REPEAT_STRING)}
    </>
  );
}
