import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AlertDurations } from '../../core/constants/options';
import { RANDOM_RINGTONE_VALUE } from '../../core/constants/ringing';
import { I18n } from '../../core/I18n';
import { phone } from '../../core/phone';
import type { AlarmRingtone } from '../../model/records/ringer';
import { HorizontalLine } from '../../ui/controls/lines';
import { Touchable } from '../../ui/controls/Touchable';
import { usePageToast } from '../../ui/dialogs/usePageToast';
import { ScrollPage } from '../../ui/frames/ScrollPage';
import { useEditPage } from '../../ui/frames/useEditPage';
import { Icon } from '../../ui/icons/Icon';
import { push, type ScreenProps } from '../../ui/navigation/stack';
import { MyText } from '../../ui/texts/MyText';
import { useColorTheme } from '../../ui/theme';
import { findMusic } from './findMusic';
import { RingtoneRow } from './RingtoneRow';
import { usePreview } from './usePreview';

/** The sound of one alarm, or of all. Each can be heard before it is chosen. */
export function SelectAlarmRingtoneScreen({ navigation, route }: ScreenProps<'SelectAlarmRingtoneScreen'>) {
  const { selectedRingtone, ringtones, onSaveAlarmRingtone, isGlobal } = route.params;
  const [chosen, setChosen] = useState(selectedRingtone);
  const { darkTint } = useColorTheme();
  const preview = usePreview();
  const tell = usePageToast();
  useEditPage({ isChanged: false, onSave: () => onSaveAlarmRingtone(chosen), saveLabel: 'next' });

  const choose = (ringtone: AlarmRingtone) => {
    setChosen(ringtone);
    if (ringtone.type === 'inbuilt' && ringtone.value === RANDOM_RINGTONE_VALUE) {
      preview.stop();
      tell({
        message: I18n.t(isGlobal ? 'alarmWillRingWithRandomRingtoneGlobal' : 'alarmWillRingWithRandomRingtone'),
        duration: AlertDurations.LONG,
      });
    } else {
      preview.play(ringtone);
    }
  };
  const pickMusic = async () => {
    preview.stop();
    const customRingtones = await findMusic();
    // An alarm that has begun to ring meanwhile must not be covered.
    if (customRingtones.length > 0 && navigation.isFocused()) {
      push(navigation, 'SelectCustomAlarmRingtoneScreen', { selectedRingtone, onSaveAlarmRingtone, customRingtones });
    }
  };

  return (
    <ScrollPage>
      {ringtones.map((ringtone) => (
        <View key={ringtone.value}>
          <RingtoneRow {...ringtone} chosen={chosen} onChoose={choose} />
          <HorizontalLine />
        </View>
      ))}
      {phone.os === 'android' && (
        <Touchable onPress={() => void pickMusic()} style={styles.music}>
          <MyText style={styles.label}>{I18n.t('pickASong')}</MyText>
          <Icon name="ic_chevron" size={18} color={darkTint} />
        </Touchable>
      )}
      {phone.os === 'android' && selectedRingtone.type === 'music' && (
        <RingtoneRow {...selectedRingtone} chosen={chosen} onChoose={choose} />
      )}
    </ScrollPage>
  );
}

const styles = StyleSheet.create({
  music: { minHeight: 49, flexDirection: 'row', alignItems: 'center', gap: 10, paddingHorizontal: 15 },
  label: { flex: 1 },
});
