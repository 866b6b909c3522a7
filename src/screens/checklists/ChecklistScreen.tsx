import { useEffect, useLayoutEffect, useMemo, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { I18n } from '../../core/I18n';
import { limits } from '../../core/limits';
import { getChecklistName } from '../../model/checklist/tasks';
import type { Checklist } from '../../model/records/checklist';
import type { RootState } from '../../state/rootReducer';
import { makeChecklistSelector } from '../../state/selectors/checklists';
import type { Dispatch } from '../../state/store';
import { renameChecklist } from '../../sync/checklists/changes';
import { HeaderButton } from '../../ui/controls/HeaderButton';
import { ThemedTextInput } from '../../ui/forms/ThemedTextInput';
import { SafeAreaScreenContainer } from '../../ui/frames/ScreenContainer';
import { removeRoute, type ScreenProps } from '../../ui/navigation/stack';
import { useColorTheme } from '../../ui/theme';
import { showChecklistMenu } from './checklistMenu';
import { TaskList } from './TaskList';

/** Each letter is kept at once. Somebody who types a title is not interrupted by what comes from elsewhere. */
function TitleField({ checklist, isNew }: { checklist: Checklist; isNew: boolean }) {
  const { textColor } = useColorTheme();
  const dispatch = useDispatch<Dispatch>();
  const [typed, setTyped] = useState<string>();
  const [nameAtFirst] = useState(() => getChecklistName(checklist));
  const change = (name: string) => {
    setTyped(name);
    dispatch(renameChecklist(checklist.id, name));
  };
  return (
    <ThemedTextInput
      aria-label={I18n.t('title')}
      placeholder={I18n.t('title')}
      value={typed ?? nameAtFirst}
      onChangeText={change}
      maxLength={limits.maxTaskLength}
      returnKeyType="done"
      autoFocus={isNew}
      selectTextOnFocus={isNew && typed === undefined}
      underlineColorAndroid="transparent"
      style={{ color: textColor, fontSize: 24, padding: 15 }}
    />
  );
}

/** One of the user's task lists, apart from the one that has a tab to itself. */
export function ChecklistScreen({ navigation, route }: ScreenProps<'ChecklistScreen'>) {
  const { checklistId, isNew } = route.params;
  const selectChecklist = useMemo(() => makeChecklistSelector(), []);
  const checklist = useSelector((state: RootState) => selectChecklist(state, { checklistId }));
  const dispatch = useDispatch<Dispatch>();

  useLayoutEffect(() => {
    navigation.setOptions({
      headerRight: () =>
        checklist && (
          <HeaderButton
            label={I18n.t('more')}
            icon="ic_more_vert"
            onPress={() => dispatch(showChecklistMenu(checklist, false))}
          />
        ),
    });
  }, [navigation, dispatch, checklist]);

  const isGone = !checklist; // deleted from the menu, or elsewhere
  useEffect(() => {
    if (isGone) {
      removeRoute(navigation, route.key);
    }
  }, [isGone, navigation, route.key]);

  return (
    <SafeAreaScreenContainer edges={['bottom']}>
      {checklist && (
        <TaskList
          checklist={checklist}
          header={<TitleField checklist={checklist} isNew={isNew} />}
          hint="addTasksToChecklist"
        />
      )}
    </SafeAreaScreenContainer>
  );
}
