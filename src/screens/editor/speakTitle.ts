import { ProgressStates } from '../../core/constants/options';
import { I18n } from '../../core/I18n';
import { logError } from '../../core/LogUtils';
import type { AlarmForm } from '../../model/editor/form';
import { getDefaultAlarmName } from '../../model/texts/defaultName';
import { modules } from '../../platform/phone';
import { dismissProgress, showProgress } from '../../ui/progress';

/** As the phone will say it when the alarm rings. */
export async function speakTitle({ name, type }: AlarmForm): Promise<void> {
  showProgress(ProgressStates.IN_PROGRESS, I18n.t('initializingTts'));
  try {
    await modules.AudioManager.speak(name || getDefaultAlarmName(type));
    dismissProgress();
  } catch (error) {
    logError(error, 'Unable to speak alarm name');
    showProgress(ProgressStates.ERROR, I18n.t('errorSpeakingAlarmName'), true);
  }
}
