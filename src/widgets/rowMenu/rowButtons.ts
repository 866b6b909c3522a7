import { colors } from '../../core/colorThemes';
import { isNameIn } from '../../core/guards';
import type { TextKey } from '../../i18n/en';
import type { LineIconName } from '../../ui/icons/Icon';
import type { MenuEntryId } from './menuEntries';

type RowButton = { text: TextKey; icon: LineIconName; color: string };

/** Entries that also stand behind a row, in short words. `more` opens the whole menu. */
export const rowButtons = {
  markAlarmDone: { text: 'done', icon: 'ic_done', color: colors.green },
  confirmGroupAlarm: { text: 'confirm', icon: 'ic_done', color: colors.green },
  snoozeAlarm: { text: 'snooze', icon: 'ic_snooze', color: colors.orange },
  deleteAlarm: { text: 'delete', icon: 'ic_delete_tall', color: colors.red },
  more: { text: 'more', icon: 'ic_more_vert', color: colors.indigo },
} as const satisfies Partial<Record<MenuEntryId | 'more', RowButton>>;

export type RowButtonId = keyof typeof rowButtons;

const isButton = isNameIn(rowButtons);

/** There is room for three. */
export function chooseRowButtons(entries: readonly MenuEntryId[]): RowButtonId[] {
  const prominent = entries.flatMap((entry) => (isButton(entry) ? [entry] : []));
  return prominent.length === entries.length && prominent.length <= 3 ? prominent : [...prominent.slice(0, 2), 'more'];
}
