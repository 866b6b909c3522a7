import { useState } from 'react';
import { useSelector } from 'react-redux';
import { I18n } from '../../core/I18n';
import type { RootState } from '../../state/rootReducer';
import { makeCommonGroupsWithContactSelector } from '../../state/selectors/groups';
import { ScreenContainer } from '../../ui/frames/ScreenContainer';
import { ScreenFooter } from '../../ui/frames/ScreenFooter';
import type { ScreenProps } from '../../ui/navigation/stack';
import { GroupList } from './GroupRow';

/** The groups that the user shares with a contact. */
export function CommonGroupsScreen({ route }: ScreenProps<'CommonGroupsScreen'>) {
  const { contactId, contactName } = route.params;
  const [selectGroups] = useState(makeCommonGroupsWithContactSelector);
  const { groupsInCommon } = useSelector((state: RootState) => selectGroups(state, { contactId }));
  return (
    <ScreenContainer>
      <GroupList groups={groupsInCommon} />
      <ScreenFooter footerText={I18n.t('viewingGroupsInCommon', { contactName })} />
    </ScreenContainer>
  );
}
