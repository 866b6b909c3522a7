import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect } from 'react';
import { ScrollView } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { AlarmForm, EditedAlarm } from '../../model/editor/form';
import { AppCanvas } from '../../ui/frames/AppCanvas';
import { useEditPage } from '../../ui/frames/useEditPage';
import { HeaderTitle } from '../../ui/texts/HeaderTitle';
import { AlarmFields } from './AlarmFields';
import { useAlarmForm } from './useAlarmForm';

type AlarmEditorProps = {
  title: string;
  /** Later changes of it do not reach the form. */
  start: AlarmForm;
  edited?: EditedAlarm | undefined;
  /** False keeps the form open. */
  onSave: (form: AlarmForm) => Promise<boolean>;
};

/** The page that all editors of alarms share. Whoever goes back leaves everything as it was. */
export function AlarmEditor({ title, start, edited, onSave }: AlarmEditorProps) {
  const navigation = useNavigation();
  const { bottom } = useSafeAreaInsets();
  const state = useAlarmForm(start, edited?.stored);
  useEditPage({ isChanged: false, onSave: () => onSave(state.form) });
  useLayoutEffect(() => {
    navigation.setOptions({ headerTitle: () => <HeaderTitle title={title} /> });
  }, [navigation, title]);
  return (
    <AppCanvas>
      <ScrollView
        keyboardShouldPersistTaps="handled"
        automaticallyAdjustKeyboardInsets
        contentContainerStyle={{ paddingBottom: bottom + 20 }}
      >
        <AlarmFields {...state} edited={edited} />
      </ScrollView>
    </AppCanvas>
  );
}
