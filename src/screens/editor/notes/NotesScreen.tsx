import { useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
import { I18n } from '../../../core/I18n';
import { limits } from '../../../core/limits';
import { getNotesToEdit, readEditedNotes } from '../../../model/texts/editedNotes';
import { HeaderButton } from '../../../ui/controls/HeaderButton';
import { showAlert } from '../../../ui/dialogs/alerts';
import { AboveKeyboard } from '../../../ui/frames/AboveKeyboard';
import { SafeAreaScreenContainer } from '../../../ui/frames/ScreenContainer';
import { removeRoute, type ScreenProps } from '../../../ui/navigation/stack';
import { fontFamily } from '../../../ui/texts/font';
import { useColorTheme } from '../../../ui/theme';
import NotesEditor from './NotesEditor';

const getLabels = () => ({
  keyboard: I18n.t('hideKeyboard'),
  bold: I18n.t('bold'),
  italic: I18n.t('italic'),
  underline: I18n.t('underline'),
  bulletList: I18n.t('bulletList'),
  orderedList: I18n.t('numberedList'),
});

/** Notes with their form. Only the header's cross asks about changes: the back key leaves at once. */
export function NotesScreen({ navigation, route }: ScreenProps<'NotesScreen'>) {
  const { notes, onNotesChange } = route.params;
  const { textColor, darkTint, screenBackgroundColor: backgroundColor, primary } = useColorTheme();
  const [start] = useState(() => getNotesToEdit(notes));
  const html = useRef(start);
  const isReady = useRef(false);
  const isChanged = useRef(false);

  const close = () => removeRoute(navigation, route.key);
  const save = useEffectEvent(() => {
    if (!isReady.current) {
      return;
    }
    const saved = readEditedNotes(html.current);
    if (saved.length > limits.maxNotesLength) {
      const percent = Math.ceil(100 * (1 - limits.maxNotesLength / saved.length));
      showAlert(I18n.t('notes'), I18n.t('notesTooLong', { percent }));
      return;
    }
    onNotesChange(saved);
    close();
  });
  const leave = useEffectEvent(() => {
    if (!isChanged.current) {
      close();
      return;
    }
    showAlert(I18n.t('confirm'), I18n.t('discardChanges'), [
      { text: I18n.t('no') },
      { text: I18n.t('yes'), onPress: close },
    ]);
  });
  useLayoutEffect(() => {
    navigation.setOptions({
      headerBackVisible: false,
      headerLeft: () => <HeaderButton label={I18n.t('close')} icon="ic_close" onPress={() => leave()} />,
      headerRight: () => <HeaderButton label={I18n.t('next')} onPress={() => save()} />,
    });
  }, [navigation]);

  return (
    <SafeAreaScreenContainer edges={['bottom']}>
      <AboveKeyboard>
        <NotesEditor
          html={start}
          placeholder={I18n.t('enterNotesForAlarm')}
          labels={getLabels()}
          colors={{ text: textColor, hint: darkTint, background: backgroundColor, primary }}
          fontFamily={fontFamily}
          onReady={async () => {
            isReady.current = true;
          }}
          onChange={async (changed) => {
            html.current = changed;
            isChanged.current = true;
          }}
          dom={{ style: { flex: 1 } }}
        />
      </AboveKeyboard>
    </SafeAreaScreenContainer>
  );
}
