import { equalTo, get, orderByChild, query } from 'firebase/database';
import { databaseRef, updateDatabase } from '../../cloud/database';
import { hasForm, isNumber, isOptional, isRecord, isText, orElse, readForm } from '../../core/guards';
import { limits } from '../../core/limits';
import { userInfoFieldPath, userTipStatusPath } from '../../model/paths';
import { session } from '../../model/session';
import { getUserId } from '../line/currentUser';

type TipButton = { label: string; key: string };

/** Something that the server would have one user know. */
export type UserTip = {
  key: string;
  title?: string | undefined;
  message?: string | undefined;
  imageKey?: string | undefined;
  buttons: TipButton[];
};

type StoredTip = Omit<UserTip, 'key' | 'buttons'> & {
  status: string;
  order?: number | undefined;
  /** A list as JSON. */
  buttons?: string | undefined;
};

const isStoredTip = hasForm<StoredTip>({
  status: isText,
  order: isOptional(isNumber),
  title: isOptional(isText),
  message: isOptional(isText),
  imageKey: isOptional(isText),
  buttons: isOptional(isText),
});
/** A button without a key is one that this release does not know. */
const readButton = readForm<TipButton>({ label: isText, key: orElse(isText, '') });

function readButtons(stored = '[]'): TipButton[] {
  const buttons: unknown = JSON.parse(stored);
  return Array.isArray(buttons) ? buttons.flatMap((button) => readButton(button) ?? []) : [];
}

/** The first tip that waits for the moment after a save, unless the user has just seen one. */
export async function findTipAfterSave(isWanted: (key: string) => boolean): Promise<UserTip | undefined> {
  const uid = getUserId();
  const shownAt: unknown = (await get(databaseRef(userInfoFieldPath(uid, 'lastUserTipShownAt')))).val();
  if (session.sharedNow() - Number(shownAt ?? 0) <= limits.minIntervalBetweenUserTips) {
    return undefined;
  }
  const tips = query(databaseRef(userInfoFieldPath(uid, 'userTips')), orderByChild('event'), equalTo('saveAlarm'));
  const stored: unknown = (await get(tips)).val();
  const [first] = Object.entries(isRecord(stored) ? stored : {})
    .flatMap(([key, tip]) => (isStoredTip(tip) && tip.status === 'sent' && isWanted(key) ? [{ key, ...tip }] : []))
    .sort((a, b) => (a.order ?? 0) - (b.order ?? 0));
  return first && { ...first, buttons: readButtons(first.buttons) };
}

export function markTipAsShown(key: string): Promise<void> {
  const uid = getUserId();
  return updateDatabase({
    [userTipStatusPath(uid, key)]: 'shown',
    [userInfoFieldPath(uid, 'lastUserTipShownAt')]: session.sharedNow(),
  });
}
