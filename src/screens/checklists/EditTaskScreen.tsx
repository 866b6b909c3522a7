import { useState } from 'react';
import { I18n } from '../../core/I18n';
import { OverlayPanel } from '../../ui/frames/OverlayPanel';
import { PanelButtons } from '../../ui/frames/PanelButtons';
import { removeRoute, type ScreenProps } from '../../ui/navigation/stack';
import { BigText } from '../../ui/texts/MyText';
import { TaskField } from './TaskField';

/** Gives a task another text. */
export function EditTaskScreen({ navigation, route }: ScreenProps<'EditTaskScreen'>) {
  const { task, onSaveTask } = route.params;
  const [text, setText] = useState(task.name);
  const mayBeSaved = (name: string) => name !== task.name && name.trim() !== '';
  const close = () => removeRoute(navigation, route.key);
  const save = (name: string) => {
    if (mayBeSaved(name)) {
      onSaveTask(task.id, name);
      close();
    }
  };
  const title = I18n.t('editTask');
  return (
    <OverlayPanel label={title} onEscape={close}>
      <BigText style={{ alignSelf: 'stretch', padding: 10 }}>{title}</BigText>
      <TaskField
        label={title}
        text={text}
        onChange={setText}
        onSubmit={save}
        autoFocus
        style={{ alignSelf: 'stretch' }}
      />
      <PanelButtons label={I18n.t('save')} disabled={!mayBeSaved(text)} onPress={() => save(text)} onCancel={close} />
    </OverlayPanel>
  );
}
