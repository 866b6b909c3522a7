import { Image, StyleSheet } from 'react-native';
import { I18n } from '../../core/I18n';
import { ScreenContainer } from '../../ui/frames/ScreenContainer';
import { spokenAs } from '../../ui/icons/spokenAs';
import type { ScreenProps } from '../../ui/navigation/stack';

/** The photo of an alarm, as large as the screen allows. */
export function AlarmPhotoScreen({ route }: ScreenProps<'AlarmPhotoScreen'>) {
  return (
    <ScreenContainer>
      <Image
        source={{ uri: route.params.alarmPhotoUrl }}
        resizeMode="contain"
        {...spokenAs(I18n.t('alarmPhoto'))}
        style={styles.photo}
      />
    </ScreenContainer>
  );
}

const styles = StyleSheet.create({ photo: { flex: 1 } });
