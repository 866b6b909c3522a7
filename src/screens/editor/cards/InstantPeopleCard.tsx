import { useNavigation } from '@react-navigation/native';
import { useSelector } from 'react-redux';
import { I18n } from '../../../core/I18n';
import { getObjectWithId } from '../../../core/Utils';
import { peopleSelector, resolveContactName } from '../../../state/selectors/people';
import { Touchable } from '../../../ui/controls/Touchable';
import { FieldFrame } from '../../../ui/forms/FieldFrame';
import { WithIcon } from '../../../ui/forms/WithIcon';
import { push } from '../../../ui/navigation/stack';
import { ConnectionName } from '../../../ui/people/ConnectionName';
import { LabelText, MyText } from '../../../ui/texts/MyText';
import { Card } from '../../../widgets/alarmFields/Card';
import type { CardProps } from '../AlarmFields';
import { openWithoutKeyboard } from './FormRow';
import { listParticipants } from '../people/listParticipants';

/** Who is alerted. Of a group the user can leave members out this once. */
export function InstantPeopleCard({ form, change }: Pick<CardProps, 'form' | 'change'>) {
  const { backupGroup: group, type } = form;
  const navigation = useNavigation();
  const people = useSelector(peopleSelector);
  const chooseMembers = () =>
    group &&
    push(navigation, 'ChangeGroupMembersConfigScreen', {
      groupId: group.id,
      alarmType: type,
      members: group.members,
      headerTitle: I18n.t('activeParticipants'),
      updateMembersConfig: (changed) =>
        change(({ backupGroup }) => ({
          backupGroup: backupGroup && {
            ...backupGroup,
            members: backupGroup.members.map((member) => ({
              ...member,
              state: getObjectWithId(changed, member.id)?.state ?? member.state,
            })),
          },
        })),
    });
  const row = (
    <WithIcon iconSource="ic_person">
      <FieldFrame style={{ flex: 1, gap: 5, borderBottomWidth: 0 }}>
        <LabelText>{I18n.t('participants')}</LabelText>
        {group && <MyText numberOfLines={1}>{I18n.t('groupName', { name: group.name })}</MyText>}
        {listParticipants(form).map((participant) => {
          const { id, name, known } = resolveContactName(participant, people);
          return <ConnectionName key={id} id={id} name={name} known={known} style={{ maxWidth: '100%' }} />;
        })}
      </FieldFrame>
    </WithIcon>
  );
  return <Card>{group ? <Touchable onPress={() => openWithoutKeyboard(chooseMembers)}>{row}</Touchable> : row}</Card>;
}
