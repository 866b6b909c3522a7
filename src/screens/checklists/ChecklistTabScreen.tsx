import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { ActivityIndicator } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { GlobalConfig } from '../../core/GlobalConfig';
import { I18n } from '../../core/I18n';
import type { RootState } from '../../state/rootReducer';
import { defaultChecklistSelector, otherChecklistsSelector } from '../../state/selectors/checklists';
import type { Dispatch } from '../../state/store';
import { createChecklist, createMissingDefaultChecklist } from '../../sync/checklists/changes';
import { CommonStyles } from '../../ui/CommonStyles';
import { ScreenContainer } from '../../ui/frames/ScreenContainer';
import { push, type OwnNavigation } from '../../ui/navigation/stack';
import { MyText } from '../../ui/texts/MyText';
import { useColorTheme } from '../../ui/theme';
import { showChecklistMenu } from './checklistMenu';
import { introduceTasks } from './introduceTasks';
import { OtherChecklists } from './OtherChecklists';
import { TaskList } from './TaskList';

function Loading() {
  const { primary } = useColorTheme();
  return (
    <ScreenContainer style={[CommonStyles.center, { gap: 10 }]}>
      <MyText>{I18n.t('loadingTasks')}</MyText>
      <ActivityIndicator color={primary} />
    </ScreenContainer>
  );
}

/** The second tab: the list that every user has, and the way to all others. */
export function ChecklistTabScreen() {
  const tab = useNavigation();
  const stack: OwnNavigation = tab.getParent() ?? tab;
  const dispatch = useDispatch<Dispatch>();
  const checklist = useSelector((state: RootState) => defaultChecklistSelector(state));
  const others = useSelector((state: RootState) => otherChecklistsSelector(state));
  const areRead = useSelector(({ appState }: RootState) => appState.areChecklistsRead);

  useEffect(() => dispatch(createMissingDefaultChecklist()), [dispatch, checklist, areRead]);

  const introduce = useEffectEvent(() => void introduceTasks(stack));
  const showMenu = useEffectEvent(() => checklist && dispatch(showChecklistMenu(checklist, true)));
  const openNew = useEffectEvent(() =>
    push(stack, 'ChecklistScreen', { checklistId: dispatch(createChecklist()), isNew: true }),
  );
  useEffect(() => {
    introduce();
    const { eventEmitter } = GlobalConfig;
    const listeners = [
      eventEmitter.addListener('createNewChecklist', openNew),
      eventEmitter.addListener('showChecklistMoreOptions', showMenu),
    ];
    return () => listeners.forEach((listener) => listener.remove());
  }, []);

  return checklist ? (
    <TaskList
      checklist={checklist}
      hint={others.length === 0 ? 'addTasksToDefaultChecklist' : undefined}
      {...(others.length > 0 && { footer: <OtherChecklists checklists={others} /> })}
    />
  ) : (
    <Loading />
  );
}
