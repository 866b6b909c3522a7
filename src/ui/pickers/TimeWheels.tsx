import { MSEC_IN_HOUR, MSEC_IN_MINUTE } from '../../core/constants/alarm';
import { convertNumberToAtLeastTwoDigitsString } from '../../core/Utils';
import { I18n } from '../../core/I18n';
import { getFirstHour } from '../../model/time/clocks';
import { getHalvesOfDay, isTwelveHourFormat } from '../../model/time/localeTexts';
import { Wheel, Wheels } from './Wheel';

type TimeWheelsProps = {
  /** Milliseconds since midnight. */
  timeOfDay: number;
  onChange: (timeOfDay: number) => void;
};

const hours24 = Array.from({ length: 24 }, (_, hour) => ({
  value: hour,
  label: convertNumberToAtLeastTwoDigitsString(hour),
}));
const hours12 = Array.from({ length: 12 }, (_, hour) => ({
  value: hour,
  label: String(hour || getFirstHour(I18n.currentLocale())),
}));
const minutes = Array.from({ length: 60 }, (_, minute) => ({
  value: minute,
  label: convertNumberToAtLeastTwoDigitsString(minute),
}));
const halves = getHalvesOfDay().map((label, index) => ({ value: index * 12, label }));

/** Hour and minute, as the user's clock counts them. */
export function TimeWheels({ timeOfDay, onChange }: TimeWheelsProps) {
  const hour = Math.floor(timeOfDay / MSEC_IN_HOUR);
  const minute = Math.floor((timeOfDay % MSEC_IN_HOUR) / MSEC_IN_MINUTE);
  const change = (newHour: number, newMinute: number) => onChange(newHour * MSEC_IN_HOUR + newMinute * MSEC_IN_MINUTE);
  const isTwelveHour = isTwelveHourFormat();
  const half = isTwelveHour && hour >= 12 ? 12 : 0;
  return (
    <Wheels>
      <Wheel
        label={I18n.t('chooseHours')}
        items={isTwelveHour ? hours12 : hours24}
        value={hour - half}
        onChange={(chosen) => change(chosen + half, minute)}
      />
      <Wheel label={I18n.t('chooseMins')} items={minutes} value={minute} onChange={(chosen) => change(hour, chosen)} />
      {isTwelveHour && (
        <Wheel
          label={halves.map(({ label }) => label).join('/')}
          items={halves}
          value={half}
          onChange={(chosen) => change(hour - half + chosen, minute)}
        />
      )}
    </Wheels>
  );
}
