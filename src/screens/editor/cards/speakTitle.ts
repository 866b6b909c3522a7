import { I18n } from '../../../core/I18n';
import type { AlarmForm } from '../../../model/editor/form';
import { getDefaultAlarmName } from '../../../model/texts/defaultName';
import { modules } from '../../../platform/phone';
import { withProgress } from '../../../sync/line/withProgress';

/** As the phone will say it when the alarm rings. */
export function speakTitle({ name, type }: AlarmForm): Promise<boolean> {
  const texts = {
    doing: I18n.t('initializingTts'),
    failed: () => I18n.t('errorSpeakingAlarmName'),
    context: 'Unable to speak alarm name',
  };
  return withProgress(texts, () => modules.AudioManager.speak(name || getDefaultAlarmName(type)));
}
