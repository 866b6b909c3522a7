import { useState } from 'react';
import { I18n } from '../../core/I18n';
import { OverlayPanel } from '../../ui/frames/OverlayPanel';
import { PanelButtons } from '../../ui/frames/PanelButtons';
import type { ScreenProps } from '../../ui/navigation/stack';
import { BigText } from '../../ui/texts/MyText';
import { ColorPalette } from './ColorPalette';

/** For any category, also those that every user has. */
export function EditAlarmCategoryColorScreen({ route }: ScreenProps<'EditAlarmCategoryColorScreen'>) {
  const { alarmCategory, onSave, onClose } = route.params;
  const [color, setColor] = useState(alarmCategory.color);
  const title = I18n.t('editAlarmCategoryColorTitle', { name: alarmCategory.name });
  const save = () => {
    onSave({ color });
    onClose();
  };
  return (
    <OverlayPanel label={title} onEscape={onClose}>
      <BigText>{title}</BigText>
      <ColorPalette selectedColor={color} onChange={setColor} />
      <PanelButtons label={I18n.t('save')} onPress={save} onCancel={onClose} />
    </OverlayPanel>
  );
}
