import { useNavigation } from '@react-navigation/native';
import { useDispatch } from 'react-redux';
import { I18n } from '../../core/I18n';
import { shorten } from '../../core/texts/StringUtils';
import type { Dispatch } from '../../state/store';
import { Fab } from '../../ui/controls/Fab';
import { alertPeople, planAlarmWith, type AlarmStart } from './alertPeople';

const LONGEST_LABEL = 25;

type AlertPeopleFabProps = {
  /** Of the contact or the group. */
  name: string;
  /** Nobody while the contact or group isn't there: the choices then only close. */
  people: AlarmStart | undefined;
};

/** The round button on the page of a contact or a group: alerts them at once, or plans an alarm with them. */
export function AlertPeopleFab({ name, people }: AlertPeopleFabProps) {
  const navigation = useNavigation();
  const dispatch = useDispatch<Dispatch>();
  const start = (open: typeof alertPeople) => () => {
    if (people) {
      dispatch(open(people, navigation));
    }
  };
  return (
    <Fab
      label={I18n.t('newAlarm')}
      choices={[
        {
          label: shorten(I18n.t('alertContact', { name }), LONGEST_LABEL),
          icon: 'ic_instant_alarm',
          onPress: start(alertPeople),
        },
        {
          label: shorten(I18n.t('newAlarmWith', { name }), LONGEST_LABEL),
          icon: 'ic_alarm',
          onPress: start(planAlarmWith),
        },
      ]}
    />
  );
}
