import { useState } from 'react';
import { I18n } from '../../core/I18n';
import { session } from '../../model/session';
import type { ScreenProps } from '../navigation/stack';
import { getHourItems, getIntervalHourItems, getIntervalMinuteItems } from './hoursAndMinutes';
import { MomentPicker } from './MomentPicker';
import { moveToAllowedDay } from './moments';
import { PickerPanel } from './PickerPanel';
import { Wheel, Wheels } from './Wheel';

type DateScreenProps = ScreenProps<'DatePickerIOSScreen' | 'DateTimePickerIOSScreen' | 'TimePickerIOSScreen'>;

function useMoment({ route }: DateScreenProps) {
  const { date = session.now(), ...rest } = route.params;
  const minimumDate = 'minimumDate' in rest ? rest.minimumDate : undefined;
  const [first] = useState(minimumDate === undefined ? date : moveToAllowedDay(date, minimumDate));
  const [moment, setMoment] = useState(first);
  return { moment, picker: { moment: first, minimumDate, onChange: setMoment }, ...route.params, minimumDate };
}

export function DatePickerIOSScreen(props: ScreenProps<'DatePickerIOSScreen'>) {
  const { moment, picker, onConfirm, onCancel } = useMoment(props);
  return (
    <PickerPanel onSelect={() => onConfirm(moment)} onCancel={onCancel}>
      <MomentPicker hasDate {...picker} />
    </PickerPanel>
  );
}

export function DateTimePickerIOSScreen(props: ScreenProps<'DateTimePickerIOSScreen'>) {
  const { moment, minimumDate = moment, picker, onConfirm, onCancel } = useMoment(props);
  return (
    <PickerPanel onSelect={() => onConfirm(Math.max(moment, minimumDate))} onCancel={onCancel}>
      <MomentPicker hasDate hasTime {...picker} />
    </PickerPanel>
  );
}

export function TimePickerIOSScreen(props: ScreenProps<'TimePickerIOSScreen'>) {
  const { moment, picker, onConfirm, onCancel } = useMoment(props);
  return (
    <PickerPanel onSelect={() => onConfirm(moment)} onCancel={onCancel}>
      <MomentPicker hasTime {...picker} />
    </PickerPanel>
  );
}

export function HourPickerIOSScreen({ route }: ScreenProps<'HourPickerIOSScreen'>) {
  const { onConfirm, onCancel } = route.params;
  const [hours, setHours] = useState(route.params.hours || 4);
  return (
    <PickerPanel onSelect={() => onConfirm(hours)} onCancel={onCancel}>
      <Wheels>
        <Wheel label={I18n.t('chooseHours')} items={getHourItems()} value={hours} onChange={setHours} />
      </Wheels>
    </PickerPanel>
  );
}

export function HoursAndMinutesPickerIOSScreen({ route }: ScreenProps<'HoursAndMinutesPickerIOSScreen'>) {
  const { onConfirm, onCancel } = route.params;
  const [hours, setHours] = useState(route.params.hours || 2);
  const [minutes, setMinutes] = useState(route.params.minutes || 30);
  const minuteItems = getIntervalMinuteItems(hours);
  // What the list lacks, such as no minutes beside no hours, becomes its first entry.
  const shownMinutes = (minuteItems.find(({ value }) => value === minutes) ?? minuteItems[0])?.value ?? minutes;
  return (
    <PickerPanel onSelect={() => onConfirm(hours * 60 + shownMinutes)} onCancel={onCancel}>
      <Wheels>
        <Wheel label={I18n.t('chooseHours')} items={getIntervalHourItems()} value={hours} onChange={setHours} />
        <Wheel label={I18n.t('chooseMins')} items={minuteItems} value={shownMinutes} onChange={setMinutes} />
      </Wheels>
    </PickerPanel>
  );
}

export function PickerIOSScreen({ route }: ScreenProps<'PickerIOSScreen'>) {
  const { items, selectedItemValue, onConfirm, onCancel } = route.params;
  const [value, setValue] = useState(selectedItemValue || items[0]?.value);
  const confirm = () => (value === undefined ? onCancel() : onConfirm(value));
  return (
    <PickerPanel onSelect={confirm} onCancel={onCancel}>
      <Wheels>
        <Wheel label={I18n.t('select')} items={items} value={value ?? ''} onChange={setValue} />
      </Wheels>
    </PickerPanel>
  );
}
