import { useState } from 'react';
import { phone } from '../../core/phone';
import { getMonth } from '../../model/time/calendar';
import { monthNames, nameDate } from '../../model/time/names';
import { MonthGrid } from './MonthGrid';

type DayPickerProps = {
  /** Days are counted from 1 January 1970. */
  day: number;
  firstDay: number;
  onChange: (day: number) => void;
};

export function DayPicker({ day, firstDay, onChange }: DayPickerProps) {
  const [month, setMonth] = useState(getMonth(day));
  return (
    <MonthGrid
      month={month}
      onMonthChange={setMonth}
      title={nameDate(month, monthNames)}
      chosenDay={day}
      onChoose={onChange}
      firstDay={firstDay}
      firstWeekday={phone.firstWeekday}
    />
  );
}
