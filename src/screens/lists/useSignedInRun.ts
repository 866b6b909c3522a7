import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useEffectEvent } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { readPhoneState } from '../../device/phoneState';
import type { RootState } from '../../state/rootReducer';
import type { Dispatch } from '../../state/store';
import { followTimeFormat } from '../../sync/user/timeFormat';
import type { OwnNavigation } from '../../ui/navigation/stack';
import { startSignedInRun } from './signedInRun';
import { attempt } from './startChecks';

/** The run lasts as long as the screen stands, whatever lies above it. */
export function useSignedInRun(stack: OwnNavigation): void {
  const dispatch = useDispatch<Dispatch>();
  const start = useEffectEvent(() => dispatch(startSignedInRun(stack)));
  useEffect(() => start(), []);

  // The page above may have asked for permissions.
  useFocusEffect(useCallback(() => dispatch(readPhoneState()), [dispatch]));

  // Settings that arrive from the backend may be those of another phone.
  const timeFormat = useSelector(({ userSettings }: RootState) => userSettings.timeFormat);
  const isSignedIn = useSelector(({ appState }: RootState) => appState.authenticatedWithFirebase);
  useEffect(() => {
    if (isSignedIn) {
      attempt(dispatch(followTimeFormat()));
    }
  }, [dispatch, timeFormat, isSignedIn]);
}
