import { Fragment } from 'react';
import { RepeatTypes } from '../../../core/constants/alarm';
import { I18n } from '../../../core/I18n';
import { readMonthDayRule } from '../../../model/repeat/repeatStrings';
import { createAlarmRepetitionString } from '../../../model/repeat/texts';
import { HorizontalLine } from '../../../ui/controls/lines';
import { CountBlock } from './CountBlock';
import { getDayRules } from './dayRules';
import { Choice, type PanelProps } from './PanelBlock';

type DayRulesPanelProps = PanelProps & { repeatType: 'months' | 'years' };

/** Every few months or years, or on the day of the month that the date is. */
export function DayRulesPanel({ repeatType, repeat, date, onChange }: DayRulesPanelProps) {
  const chosen = readMonthDayRule(repeatType, repeat);
  return (
    <>
      <CountBlock
        unit={I18n.t(repeatType === RepeatTypes.YEARS ? 'repeatEveryYears' : 'repeatEveryMonths')}
        count={chosen.kind === 'sameDay' && chosen.interval ? String(chosen.interval) : ''}
        onChange={onChange}
        isClearedByTap
      />
      {getDayRules(repeatType, date).map((rule) => (
        <Fragment key={rule}>
          <HorizontalLine />
          <Choice
            label={createAlarmRepetitionString(repeatType, rule)}
            isChosen={readMonthDayRule(repeatType, rule).kind === chosen.kind}
            onPress={() => onChange(rule)}
          />
        </Fragment>
      ))}
    </>
  );
}
