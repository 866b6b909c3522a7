import type { ComponentType } from 'react';
import { I18n } from '../../../core/I18n';
import { CountBlock } from './CountBlock';
import { DayRulesPanel } from './DayRulesPanel';
import { DaysPanel } from './DaysPanel';
import type { Frequency } from './frequencies';
import type { PanelProps } from './PanelBlock';
import { StepsPanel } from './StepsPanel';

/** The fields of each frequency. They keep nothing that is stored. */
export const panels: Record<Frequency, ComponentType<PanelProps>> = {
  everyMHoursNMinutes: StepsPanel,
  days: DaysPanel,
  weeks: ({ repeat, onChange }) => (
    <CountBlock unit={I18n.t('repeatEveryWeeks')} count={repeat} onChange={onChange} autoFocus />
  ),
  months: (props) => <DayRulesPanel {...props} repeatType="months" />,
  years: (props) => <DayRulesPanel {...props} repeatType="years" />,
};
