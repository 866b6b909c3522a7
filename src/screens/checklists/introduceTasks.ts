import { I18n } from '../../core/I18n';
import { logError } from '../../core/LogUtils';
import { StorageManager } from '../../platform/storage/StorageManager';
import { openOnTop, type OwnNavigation } from '../../ui/navigation/stack';

/** What task lists are for is told once on each phone. */
export async function introduceTasks(stack: OwnNavigation): Promise<void> {
  try {
    const { taskListIntroShown } = await StorageManager.retrieveData(['taskListIntroShown']);
    if (taskListIntroShown === 'true') {
      return;
    }
    openOnTop(stack, 'AlertWithImageTextAndButtonsScreen', (close) => ({
      title: I18n.t('tasksIntroTitle'),
      titleStyle: { textAlign: 'center' },
      imageSource: 'to-do-list',
      imageStyle: { width: 240, height: 180 },
      message: I18n.t('tasksIntroDescription'),
      buttons: { text: I18n.t('ok'), onPress: close },
    }));
    await StorageManager.storeData({ taskListIntroShown: 'true' });
  } catch (error) {
    logError(error, 'Unable to tell what task lists are for');
  }
}
