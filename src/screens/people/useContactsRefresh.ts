import { useRef, useState } from 'react';
import { useDispatch } from 'react-redux';
import { AlertDurations } from '../../core/constants/options';
import { I18n } from '../../core/I18n';
import { limits } from '../../core/limits';
import { refreshContacts, type RefreshEntryPoint } from '../../device/ContactUtils';
import { session } from '../../model/session';
import type { AsyncAction, Dispatch } from '../../state/store';
import { whenOnline } from '../../sync/account/NetworkUtils';
import { showTransientAlert } from '../../ui/dialogs/toastList';

/** The list shows for that long that something happens, however long it takes. */
const SHOWN_FOR = 1000;

const warnWithoutPermission = (): AsyncAction => (_dispatch, getState) => {
  if (getState().appState.contactsPermissionStatus !== 'granted') {
    const message = I18n.t('phoneContactsNotSyncedPermissionDenied');
    showTransientAlert({ message, duration: AlertDurations.LONG });
  }
};

/** Looks for contacts anew, once the user has let a minute pass without asking for it. */
export function useContactsRefresh() {
  const dispatch = useDispatch<Dispatch>();
  const [isRefreshing, setIsRefreshing] = useState(false);
  const askedAt = useRef(-Infinity);

  const start = async (entryPoint: RefreshEntryPoint): Promise<void> => {
    const now = session.now();
    const isTooSoon = Math.abs(now - askedAt.current) < limits.contactRefreshDebounceInterval;
    askedAt.current = now;
    if (isTooSoon) {
      return;
    }
    dispatch(warnWithoutPermission());
    setIsRefreshing(true);
    setTimeout(() => setIsRefreshing(false), SHOWN_FOR);
    await dispatch(refreshContacts(entryPoint));
  };
  const refresh = (entryPoint: RefreshEntryPoint) =>
    dispatch(whenOnline('cantReloadContacts', () => start(entryPoint)));
  return { isRefreshing, refresh };
}
