import { useEffect, useRef, type ComponentRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { colors } from '../../core/colorThemes';
import { Touchable } from '../controls/Touchable';
import { MediumText, MyText } from '../texts/MyText';
import { useColorTheme } from '../theme';
import { closeDialog, type Dialog, type DialogButton } from './openDialogs';

type ButtonProps = { dialog: Dialog; button: DialogButton };

function PanelButton({ dialog, button }: ButtonProps) {
  const { primary } = useColorTheme();
  const color = button.isDestructive ? colors.red : primary;
  return (
    <Touchable onPress={() => closeDialog(dialog, button.onPress)} style={styles.button}>
      <MyText style={[styles.buttonLabel, { color }]}>{button.text}</MyText>
    </Touchable>
  );
}

/** The dialog itself: title, message, content and buttons on a tile. */
export function DialogPanel({ dialog, name }: { dialog: Dialog; name: string | undefined }) {
  const { textBackgroundColor } = useColorTheme();
  const { title, message, content, hasField, buttons, neutralButton } = dialog;
  const panel = useRef<ComponentRef<typeof View>>(null);

  // Otherwise Enter would still press what opened the dialog.
  useEffect(() => {
    if (!hasField) {
      panel.current?.focus();
    }
  }, [hasField]);

  return (
    <View
      ref={panel}
      tabIndex={-1}
      role="alertdialog"
      aria-label={name}
      style={[styles.panel, { backgroundColor: textBackgroundColor }]}
    >
      {!!title && <MediumText style={styles.title}>{title}</MediumText>}
      {!!message && (
        <ScrollView style={styles.scroll} contentContainerStyle={styles.message}>
          <MyText style={styles.messageText}>{message}</MyText>
        </ScrollView>
      )}
      {content}
      <View style={styles.buttons}>
        {neutralButton && (
          <View style={styles.neutral}>
            <PanelButton dialog={dialog} button={neutralButton} />
          </View>
        )}
        <View style={[styles.others, buttons.length > 2 && styles.list]}>
          {buttons.map((button, place) => (
            <PanelButton key={place} dialog={dialog} button={button} />
          ))}
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  panel: {
    width: 322,
    maxWidth: '90%',
    maxHeight: '90%',
    paddingTop: 20,
    paddingBottom: 10,
    borderRadius: 10,
    boxShadow: '0 12px 32px #00000059',
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
  title: { fontWeight: 'bold', paddingHorizontal: 20, paddingBottom: 10 },
  scroll: { flexGrow: 0 },
  message: { paddingHorizontal: 20, paddingBottom: 15 },
  messageText: { lineHeight: 22 },
  buttons: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'flex-end', paddingHorizontal: 10 },
  others: { flexShrink: 1, flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'flex-end' },
  /** As iPhones have them. */
  list: { flexDirection: 'column', alignItems: 'flex-end' },
  neutral: { flexGrow: 1, flexDirection: 'row' },
  button: { minWidth: 64, minHeight: 48, paddingHorizontal: 10, justifyContent: 'center' },
  buttonLabel: { fontWeight: 'bold', textAlign: 'center' },
});
