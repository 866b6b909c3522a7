import { useNavigation } from '@react-navigation/native';
import { useDispatch, useSelector } from 'react-redux';
import { I18n } from '../../../core/I18n';
import { isHeardHere } from '../../../device/rings/ringSituations';
import type { TextKey } from '../../../i18n/en';
import { getOwnNextRing } from '../../../model/alarm/currentOccurrence';
import type { RootState } from '../../../state/rootReducer';
import type { Dispatch } from '../../../state/store';
import { LabelledButton } from '../../../ui/forms/LabelledButton';
import { LabelledText } from '../../../ui/forms/LabelledText';
import { push } from '../../../ui/navigation/stack';
import { MyText } from '../../../ui/texts/MyText';
import { useColorTheme } from '../../../ui/theme';
import { choosePreReminder } from '../../../widgets/duration/choosePreReminder';
import { Card } from '../../../widgets/alarmFields/Card';
import { getRinging, getRingerSettings } from './fields';
import { keepRingerSettings } from './keepRingerSettings';
import type { ShownAlarm } from '../useShownAlarm';

/** Who takes part chooses how the alarm rings on the own phone; its creator does so in the editor. */
function useChanges({ alarm, isOwn, standing }: ShownAlarm): Partial<Record<TextKey, () => void>> {
  const navigation = useNavigation();
  const dispatch = useDispatch<Dispatch>();
  if (isOwn) {
    return {};
  }
  const ringerSettings = getRingerSettings(alarm, isOwn);
  return {
    soundAndVibration: () =>
      push(navigation, 'SelectRingerSettingsScreen', {
        ringerSettings,
        onSaveRingerSettings: (settings) => dispatch(keepRingerSettings(alarm.id, ringerSettings, settings)),
      }),
    preReminder: () => dispatch(choosePreReminder(alarm, standing.ring, navigation, true)),
  };
}

const LAST = { borderBottomWidth: 0 };

/** When the alarm comes again, and how it sounds. */
export function RingingCard(shown: ShownAlarm) {
  const { primary } = useColorTheme();
  const changes = useChanges(shown);
  const willRing = useSelector(
    (state: RootState) =>
      isHeardHere(shown.alarm, state) &&
      getOwnNextRing(shown.alarm, state.alarmActions.alarmAcknowledgements) !== undefined,
  );
  const fields = getRinging(shown);
  return fields.length === 0 ? null : (
    <Card>
      {fields.map(({ label, text }, index) => {
        const style = index === fields.length - 1 && LAST;
        const change = changes[label];
        return change ? (
          <LabelledButton
            key={label}
            labelText={I18n.t(label)}
            buttonLabel={
              <>
                {text}
                {willRing && <MyText style={{ color: primary }}>{` ${I18n.t('changeParanthesis')}`}</MyText>}
              </>
            }
            onPress={change}
            style={style}
          />
        ) : (
          <LabelledText key={label} label={I18n.t(label)} text={text} style={style} />
        );
      })}
    </Card>
  );
}
