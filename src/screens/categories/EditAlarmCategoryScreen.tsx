import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { ALARM_CATEGORY_SOURCES } from '../../core/constants/alarm';
import { I18n } from '../../core/I18n';
import { phone } from '../../core/phone';
import { findNameProblem, suggestColor } from '../../model/categories';
import { session } from '../../model/session';
import type { RootState } from '../../state/rootReducer';
import { alarmCategoriesSelector } from '../../state/selectors/alarms/categories';
import { LabelledTextInput } from '../../ui/forms/LabelledTextInput';
import { OverlayPanel } from '../../ui/frames/OverlayPanel';
import { PanelButtons } from '../../ui/frames/PanelButtons';
import type { ScreenProps } from '../../ui/navigation/stack';
import { BigText, SecondaryText } from '../../ui/texts/MyText';
import { useColorTheme } from '../../ui/theme';
import { ColorPalette } from './ColorPalette';

/** As much as the database takes. */
const LONGEST_NAME = 1000;

/** Makes a category, or changes one that the user made. */
export function EditAlarmCategoryScreen({ route }: ScreenProps<'EditAlarmCategoryScreen'>) {
  const { alarmCategory, isEdit = false, onSave, onClose } = route.params;
  const categories = Object.values(useSelector((state: RootState) => alarmCategoriesSelector(state)));
  const { warningTextColor } = useColorTheme();
  const before = alarmCategory?.name ?? '';
  const [name, setName] = useState(before);
  const [color, setColor] = useState(() => alarmCategory?.color ?? suggestColor(categories, session.random()));
  const [problem, setProblem] = useState<ReturnType<typeof findNameProblem>>();

  const changeName = (text: string) => {
    setName(text);
    setProblem(undefined);
  };
  const save = () => {
    const found = findNameProblem(name, before, categories);
    setProblem(found);
    if (!found) {
      onSave({ name: name.trim(), color, source: ALARM_CATEGORY_SOURCES.USER });
      onClose();
    }
  };
  const title = I18n.t(isEdit ? 'editAlarmCategoryTitle' : 'newAlarmCategoryTitle');
  return (
    <OverlayPanel label={title} onEscape={onClose}>
      <BigText>{title}</BigText>
      <ScrollView style={styles.fields} keyboardShouldPersistTaps="handled">
        <LabelledTextInput
          labelText={I18n.t('name')}
          placeholder={I18n.t('newAlarmCategoryNamePlaceholder')}
          value={name}
          onValueChange={changeName}
          autoFocus={phone.os === 'android'}
          textInputProps={{ maxLength: LONGEST_NAME, onSubmitEditing: save }}
        />
        {problem && (
          <SecondaryText role="alert" style={{ color: warningTextColor }}>
            {I18n.t(problem)}
          </SecondaryText>
        )}
        <ColorPalette label={I18n.t('color')} selectedColor={color} onChange={setColor} />
      </ScrollView>
      <PanelButtons label={I18n.t('save')} onPress={save} onCancel={onClose} />
    </OverlayPanel>
  );
}

const styles = StyleSheet.create({ fields: { alignSelf: 'stretch', flexGrow: 0 } });
