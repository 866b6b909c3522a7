import { useNavigation, usePreventRemove, useRoute } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useEffectEvent, useLayoutEffect, useRef } from 'react';
import { I18n } from '../../core/I18n';
import type { TextKey } from '../../i18n/en';
import { HeaderButton } from '../controls/HeaderButton';
import { showAlert } from '../dialogs/alerts';
import { removeRoute } from '../navigation/stack';
import type { RouteParams } from '../routes/routeParams';

type EditPageOptions = {
  /** The copy differs from what the page was opened with: it is not left without a question. */
  isChanged: boolean;
  /** Hands the copy over. The page then closes, unless the answer is false. */
  onSave: () => boolean | void | Promise<boolean | void>;
  saveLabel?: TextKey;
};

/**
 * For pages that work on a copy. The header's button saves it, and so does what this returns, for the Enter key of a
 * field. Whoever leaves with changes is asked, whether by the arrow, the back key or a swipe.
 */
export function useEditPage({ isChanged, onSave, saveLabel = 'save' }: EditPageOptions): () => void {
  const navigation = useNavigation<NativeStackNavigationProp<RouteParams>>();
  const { key } = useRoute();
  const isSaving = useRef(false);
  const isSaved = useRef(false);

  const saveAnd = async (leave: () => void): Promise<void> => {
    if (isSaving.current || isSaved.current) {
      return;
    }
    isSaving.current = true;
    try {
      isSaved.current = (await onSave()) !== false;
    } finally {
      isSaving.current = false;
    }
    if (isSaved.current) {
      leave();
    }
  };
  const save = () => void saveAnd(() => removeRoute(navigation, key));

  usePreventRemove(isChanged, ({ data: { action } }) => {
    const leave = () => navigation.dispatch(action);
    // Whoever replaces the whole stack, as at the end of a session, has no way back to this page.
    if (isSaved.current || action.type === 'RESET') {
      leave();
      return;
    }
    showAlert(undefined, I18n.t('changesAreLost'), [
      { text: I18n.t('yes'), onPress: () => void saveAnd(leave) },
      { text: I18n.t('no'), onPress: leave },
    ]);
  });

  const saveLatest = useEffectEvent(save);
  useLayoutEffect(() => {
    navigation.setOptions({
      headerRight: () => <HeaderButton label={I18n.t(saveLabel)} onPress={() => saveLatest()} />,
    });
  }, [navigation, saveLabel]);

  return save;
}
