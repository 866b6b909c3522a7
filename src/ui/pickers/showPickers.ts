import { phone } from '../../core/phone';
import { session } from '../../model/session';
import { openRadioList } from '../dialogs/choices';
import { pop, push, type NavigationHandle } from '../navigation/stack';
import {
  showAndroidDatePicker,
  showAndroidHourPicker,
  showAndroidHoursAndMinutesPicker,
  showAndroidTimePicker,
} from './androidPickers';
import type { PickerOptions, PickerValue } from './options';

/** Every picker hands its result to `onPicked`; one that is cancelled calls nothing. */
type Picked = (value: number) => void;

/** The two ways out of a picker that is a screen of its own. */
function closing<Value>(navigation: NavigationHandle, onPicked: (value: Value) => void) {
  return {
    onConfirm(value: Value) {
      pop(navigation);
      onPicked(value);
    },
    onCancel: () => pop(navigation),
  };
}

export function showPicker<Value extends PickerValue>(
  navigation: NavigationHandle,
  options: PickerOptions<Value>,
  onPicked: (value: Value) => void,
): void {
  if (phone.os === 'android') {
    openRadioList(options, onPicked);
    return;
  }
  const { items, selectedItemValue } = options;
  const pickByValue = (value: PickerValue) => {
    const picked = items.find((item) => item.value === value);
    if (picked) {
      onPicked(picked.value);
    }
  };
  push(navigation, 'PickerIOSScreen', { items, selectedItemValue, ...closing(navigation, pickByValue) });
}

export function showDatePicker(
  navigation: NavigationHandle,
  date: number = session.now(),
  minimumDate: number = session.now(),
  onPicked: Picked,
): void {
  if (phone.os === 'android') {
    showAndroidDatePicker(date, minimumDate, onPicked);
  } else {
    push(navigation, 'DatePickerIOSScreen', { date, minimumDate, ...closing(navigation, onPicked) });
  }
}

export function showTimePicker(navigation: NavigationHandle, time: number = session.now(), onPicked: Picked): void {
  if (phone.os === 'android') {
    showAndroidTimePicker(time, onPicked);
  } else {
    push(navigation, 'TimePickerIOSScreen', { date: time, ...closing(navigation, onPicked) });
  }
}

/** Does nothing on Android, which asks for date and time one after the other. */
export function showIosDateTimePicker(
  navigation: NavigationHandle,
  date: number = session.now(),
  minimumDate: number = session.now(),
  onPicked: Picked,
): void {
  if (phone.os === 'ios') {
    push(navigation, 'DateTimePickerIOSScreen', { date, minimumDate, ...closing(navigation, onPicked) });
  }
}

/** 1 to 12 hours. */
export function showHourPicker(navigation: NavigationHandle, hours: number, onPicked: Picked): void {
  if (phone.os === 'android') {
    showAndroidHourPicker(hours, onPicked);
  } else {
    push(navigation, 'HourPickerIOSScreen', { hours, ...closing(navigation, onPicked) });
  }
}

/** An interval of up to 12 hours and 55 minutes, given in minutes. */
export function showHoursAndMinutesPicker(
  navigation: NavigationHandle,
  hours: number,
  minutes: number,
  onPicked: Picked,
): void {
  if (phone.os === 'android') {
    showAndroidHoursAndMinutesPicker(hours, minutes, onPicked);
  } else {
    push(navigation, 'HoursAndMinutesPickerIOSScreen', { hours, minutes, ...closing(navigation, onPicked) });
  }
}
