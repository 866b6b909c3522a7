import { useDispatch, useSelector } from 'react-redux';
import { I18n } from '../../core/I18n';
import type { TextKey } from '../../i18n/en';
import type { RootState } from '../../state/rootReducer';
import type { Dispatch } from '../../state/store';
import { withConnectAndAuthentication } from '../../sync/account/NetworkUtils';

/** Saves once the backend can be used. False when it cannot, which the user is told, or when nothing was saved. */
export function useOnlineSave(title: TextKey, save: () => Promise<boolean>): () => Promise<boolean> {
  const dispatch = useDispatch<Dispatch>();
  const { isConnected, authenticatedWithFirebase } = useSelector(({ appState }: RootState) => appState);
  return async () => {
    let isSaved = false;
    const saveNow = async () => {
      isSaved = await save();
    };
    const texts = [I18n.t(title), I18n.t('deviceOffline')] as const;
    await withConnectAndAuthentication(saveNow, isConnected, authenticatedWithFirebase, ...texts, dispatch);
    return isSaved;
  };
}
