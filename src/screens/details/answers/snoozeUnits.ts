import { MSEC_IN_DAY, MSEC_IN_HOUR, MSEC_IN_MINUTE } from '../../../core/constants/alarm';
import { I18n } from '../../../core/I18n';

type SnoozeUnit = {
  label: string;
  /** One of it in milliseconds. */
  value: number;
  pickerTitle: string;
  choices: readonly number[];
  defaultCount: number;
};

const countTo = (count: number) => Array.from({ length: count }, (_, index) => index + 1);

export const minutes: SnoozeUnit = {
  label: I18n.t('snoozeUnitMinutes'),
  value: MSEC_IN_MINUTE,
  pickerTitle: I18n.t('selectMinutes'),
  choices: [...countTo(5), ...countTo(11).map((index) => (index + 1) * 5)],
  defaultCount: 15,
};

export const snoozeUnits: readonly SnoozeUnit[] = [
  minutes,
  {
    label: I18n.t('snoozeUnitHours'),
    value: MSEC_IN_HOUR,
    pickerTitle: I18n.t('selectHours'),
    choices: countTo(24),
    defaultCount: 1,
  },
  {
    label: I18n.t('snoozeUnitDays'),
    value: MSEC_IN_DAY,
    pickerTitle: I18n.t('selectDays'),
    choices: countTo(30),
    defaultCount: 1,
  },
];

/** The number stays where the new unit offers it, too. */
export const keepCount = (count: number, { choices, defaultCount }: SnoozeUnit): number =>
  choices.includes(count) ? count : defaultCount;
