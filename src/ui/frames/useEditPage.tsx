import { useIsFocused, useNavigation, usePreventRemove, useRoute } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useEffectEvent, useLayoutEffect, useRef } from 'react';
import { View } from 'react-native';
import { I18n } from '../../core/I18n';
import type { TextKey } from '../../i18n/en';
import { useBackKey } from '../backKey';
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
  /** The back key leaves without a question, and the changes are lost. */
  backKeyDiscards?: boolean;
  /** Gives the header a second button, which looks for something on the page. */
  onSearch?: () => void;
};

/**
 * For pages that work on a copy. The header's button saves it, and so does what this returns, for the Enter key of a
 * field. Whoever leaves with changes is asked, by the arrow or a swipe, and by the back key unless it discards them.
 */
export function useEditPage({
  isChanged,
  onSave,
  saveLabel = 'save',
  backKeyDiscards = false,
  onSearch,
}: EditPageOptions): () => void {
  const navigation = useNavigation<NativeStackNavigationProp<RouteParams>>();
  const { key } = useRoute();
  const isSaving = useRef(false);
  const isDone = useRef(false);

  const saveAnd = async (leave: () => void): Promise<void> => {
    if (isSaving.current || isDone.current) {
      return;
    }
    isSaving.current = true;
    try {
      isDone.current = (await onSave()) !== false;
    } finally {
      isSaving.current = false;
    }
    if (isDone.current) {
      leave();
    }
  };
  const close = () => removeRoute(navigation, key);
  const save = () => void saveAnd(close);

  useBackKey(useIsFocused() && backKeyDiscards && isChanged, () => {
    isDone.current = true;
    close();
  });

  usePreventRemove(isChanged, ({ data: { action } }) => {
    const leave = () => navigation.dispatch(action);
    // Whoever replaces the whole stack, as at the end of a session, has no way back to this page.
    if (isDone.current || action.type === 'RESET') {
      leave();
      return;
    }
    showAlert(undefined, I18n.t('changesAreLost'), [
      { text: I18n.t('yes'), onPress: () => void saveAnd(leave) },
      { text: I18n.t('no'), onPress: leave },
    ]);
  });

  const saveLatest = useEffectEvent(save);
  const searchLatest = useEffectEvent(() => onSearch?.());
  const canSearch = onSearch !== undefined;
  useLayoutEffect(() => {
    navigation.setOptions({
      headerRight: () => (
        <View style={{ flexDirection: 'row' }}>
          {canSearch && <HeaderButton label={I18n.t('search')} icon="ic_find" onPress={() => searchLatest()} />}
          <HeaderButton label={I18n.t(saveLabel)} onPress={() => saveLatest()} />
        </View>
      ),
    });
  }, [navigation, saveLabel, canSearch]);

  return save;
}
