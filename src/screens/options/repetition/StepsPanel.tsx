import { useRef, type ComponentRef } from 'react';
import type { TextInput } from 'react-native';
import { I18n } from '../../../core/I18n';
import { getNextOccurrencesForHoursAndMinutesRepetition } from '../../../model/repeat/previews';
import { MyText } from '../../../ui/texts/MyText';
import { readDigits } from './frequencies';
import { NumberField } from './NumberField';
import { PanelBlock, Preview, type PanelProps } from './PanelBlock';

function describeRings(date: number, hours: number, minutes: number): string {
  const interval = [I18n.t('hoursString', { count: hours }), I18n.t('minutesString', { count: minutes })];
  const [dayString = '', ...others] = getNextOccurrencesForHoursAndMinutesRepetition(date, hours, minutes, 4);
  return I18n.t('alarmWillRingEveryMHoursAndNMinutes', {
    repeatString: interval.join(' ').trim(),
    dayString,
    otherDaysString: others.join('; '),
  });
}

/** Every few hours and minutes, round the clock. */
export function StepsPanel({ repeat, date, onChange }: PanelProps) {
  const field = useRef<ComponentRef<typeof TextInput>>(null);
  const [hours = '', minutes = ''] = repeat.split(':');
  const isValid = Number(hours) > 0 || Number(minutes) > 0;
  return (
    <PanelBlock
      isChosen={isValid}
      onPressBeside={() => field.current?.focus()}
      details={isValid ? <Preview>{describeRings(date, Number(hours), Number(minutes))}</Preview> : undefined}
    >
      <MyText>{I18n.t('repeatEvery')}</MyText>
      <NumberField
        ref={field}
        label={I18n.t('snoozeUnitHours')}
        value={hours}
        onType={(text) => onChange(`${readDigits(text)}:${minutes}`)}
        autoFocus
      />
      <MyText>{I18n.t('snoozeUnitHours')}</MyText>
      <NumberField
        label={I18n.t('snoozeUnitMinutes')}
        value={minutes}
        onType={(text) => onChange(`${hours}:${readDigits(text)}`)}
      />
      <MyText>{I18n.t('snoozeUnitMinutes')}</MyText>
    </PanelBlock>
  );
}
