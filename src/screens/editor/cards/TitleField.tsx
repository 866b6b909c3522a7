import { I18n } from '../../../core/I18n';
import { getDefaultAlarmName } from '../../../model/texts/defaultName';
import { LabelledTextInputWithIcon } from '../../../ui/forms/LabelledTextInput';
import type { CardProps } from '../AlarmFields';

export function TitleField({ form: { name, type }, change }: Pick<CardProps, 'form' | 'change'>) {
  return (
    <LabelledTextInputWithIcon
      iconSource="ic_title"
      labelText={I18n.t('title')}
      value={name}
      placeholder={getDefaultAlarmName(type)}
      onValueChange={(text) => change(() => ({ name: text }))}
      style={{ borderBottomWidth: 0 }}
    />
  );
}
