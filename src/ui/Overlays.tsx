import { Modal, StyleSheet, View } from 'react-native';
import type { Progress } from '../model/records/progress';
import { useBackKey } from './backKey';
import { useMeantPress } from './controls/hurriedTaps';
import { useTopDialog } from './dialogs/alarmCover';
import { DialogPanel } from './dialogs/DialogPanel';
import { Notices } from './dialogs/Notices';
import { closeDialog, openDialogs } from './dialogs/openDialogs';
import { useFocusReturn } from './focus';
import { AboveKeyboard } from './frames/AboveKeyboard';
import { ProgressPanel } from './ProgressPanel';
import { useColorTheme } from './theme';

type OverlaysProps = { progress: Progress; onCloseProgress: () => void };

/**
 * Everything that lies above all screens: the progress panel, dialogs, toasts and notices. Progress and dialogs share one
 * window, because iPhones show only one at a time.
 */
export function Overlays({ progress, onCloseProgress }: OverlaysProps) {
  const { dialog, isCovered } = useTopDialog();
  const hasProgress = progress.message !== '' && !isCovered;
  const isShown = dialog !== undefined || hasProgress;
  const { transluscentBackground } = useColorTheme();

  const dismiss = () => {
    if (dialog?.isCancelable) {
      closeDialog(dialog);
    } else if (!dialog && progress.closeable) {
      onCloseProgress();
    }
  };
  // A stray tap takes away neither what was typed nor what went wrong.
  const dismissByTap = useMeantPress(() => dialog && !dialog.hasField && dismiss());
  useBackKey(isShown, dismiss);
  const opener = useFocusReturn(isShown);
  const name = dialog ? dialog.title || dialog.message || opener : progress.message;

  return (
    <>
      <Notices />
      {/* Goes at once: while it faded, a browser would take the focus back from a field tapped meanwhile. */}
      <Modal
        transparent
        visible={isShown}
        aria-label={name}
        animationType={isShown ? 'fade' : 'none'}
        onRequestClose={dismiss}
      >
        <AboveKeyboard style={[styles.window, { backgroundColor: transluscentBackground }]}>
          <View
            aria-hidden
            style={StyleSheet.absoluteFill}
            onStartShouldSetResponder={() => true}
            onResponderRelease={dismissByTap}
          />
          {dialog && <DialogPanel key={openDialogs.getKey(dialog)} dialog={dialog} name={name} />}
          {!dialog && hasProgress && <ProgressPanel progress={progress} onClose={onCloseProgress} />}
        </AboveKeyboard>
      </Modal>
    </>
  );
}

const styles = StyleSheet.create({
  window: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
