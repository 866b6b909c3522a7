import { I18n } from '../../../core/I18n';
import { OverlayPanel } from '../../../ui/frames/OverlayPanel';
import { removeRoute, type ScreenProps } from '../../../ui/navigation/stack';
import { DurationPanel } from '../../../widgets/duration/DurationPanel';

export function ChooseDurationScreen({ navigation, route }: ScreenProps<'ChooseDurationScreen'>) {
  const { title = I18n.t('enterDuration'), onSaveDuration, ...params } = route.params;
  const close = () => removeRoute(navigation, route.key);
  const save = (duration: number) => {
    onSaveDuration(duration);
    close();
  };
  return (
    <OverlayPanel label={title} onEscape={close}>
      <DurationPanel {...params} title={title} onSaveDuration={save} onCancel={close} />
    </OverlayPanel>
  );
}
