import { useIsFocused } from '@react-navigation/native';
import { useRef, useState, type ComponentRef } from 'react';
import { Keyboard, StyleSheet, View, type TextInput } from 'react-native';
import { useDispatch } from 'react-redux';
import { I18n } from '../../core/I18n';
import type { Dispatch } from '../../state/store';
import { addTask } from '../../sync/checklists/changes';
import { Touchable } from '../../ui/controls/Touchable';
import { usePageFoot } from '../../ui/frames/pageFoot';
import { Icon } from '../../ui/icons/Icon';
import { useColorTheme } from '../../ui/theme';
import { TaskField } from './TaskField';

type NewTaskBarProps = { checklistId: string; onAdded: (taskId: string) => void };

/** Keeps what was typed while another page lies above. */
export function NewTaskBar({ checklistId, onAdded }: NewTaskBarProps) {
  const { lightPrimary, textBackgroundColor, primary } = useColorTheme();
  const dispatch = useDispatch<Dispatch>();
  const field = useRef<ComponentRef<typeof TextInput>>(null);
  const [text, setText] = useState('');
  const foot = usePageFoot();
  const add = (name: string) => {
    if (name.trim() === '') {
      Keyboard.dismiss();
      return;
    }
    onAdded(dispatch(addTask(checklistId, name)));
    setText('');
    field.current?.focus(); // a button takes it in browsers
  };
  return (
    useIsFocused() && (
      <View {...foot} style={[styles.bar, { backgroundColor: lightPrimary }]}>
        <TaskField
          ref={field}
          text={text}
          onChange={setText}
          onSubmit={add}
          style={[styles.field, { backgroundColor: textBackgroundColor }]}
        />
        {text !== '' && (
          <Touchable aria-label={I18n.t('addTask')} onPress={() => add(text)} style={styles.send}>
            <View style={[styles.disc, { borderColor: primary }]}>
              <Icon name="ic_arrow_up" size={20} color={primary} />
            </View>
          </Touchable>
        )}
      </View>
    )
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'flex-end', padding: 5 },
  field: { flex: 1, borderRadius: 5, margin: 5 },
  send: { width: 48, height: 50, alignItems: 'center', justifyContent: 'center' },
  disc: { width: 32, height: 32, borderRadius: 16, borderWidth: 2, alignItems: 'center', justifyContent: 'center' },
});
