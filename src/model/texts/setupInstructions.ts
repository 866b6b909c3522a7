import { I18n } from '../../core/I18n.ts';
import type { TextKey } from '../../i18n/en.ts';

const summaries: [title: TextKey, summary: TextKey][] = [
  ['setNotificationsStyle', 'setNotificationsStyleToDetailed'],
  ['setBannerStyle', 'setBannerStyleToPersistent'],
];

/** One line for the advice that this phone's maker makes necessary. It was stored in the language of that moment. */
export function getSetupSummary(title: string | undefined): string {
  const known = summaries.find(([key]) => I18n.t(key) === title);
  return I18n.t(known?.[1] ?? 'yourAlarmsMayNotRingTapToFix');
}
