import { useEffect, useRef } from 'react';
import { StyleSheet, View, type FlatList } from 'react-native';
import { useSelector } from 'react-redux';
import { AlarmTypes } from '../../../core/constants/alarm';
import { I18n } from '../../../core/I18n';
import { getFirstName } from '../../../core/texts/StringUtils';
import { getObjectWithId } from '../../../core/Utils';
import { isActive } from '../../../model/groups/memberOrder';
import type { AlarmGroup, AlarmParticipant, AlarmType } from '../../../model/records/alarm';
import type { RootState } from '../../../state/rootReducer';
import { sortedContactListSelector } from '../../../state/selectors/contacts';
import { ComponentListView } from '../../../ui/lists/ComponentListView';
import { ContactAvatarWithCross } from '../../../ui/people/BackupAvatar';
import { ContactAvatar, toAvatarSource } from '../../../ui/people/ContactAvatar';
import { BigText, MyText, SecondaryText } from '../../../ui/texts/MyText';
import { useColorTheme } from '../../../ui/theme';

type Shared = { onUnselect: (id: string) => void };

type SelectedStripProps = Shared & {
  alarmType: AlarmType;
  group: AlarmGroup | null;
  /** In the order in which they were chosen. */
  people: AlarmParticipant[];
};

function SelectedContact({ id, name: givenName, onUnselect }: AlarmParticipant & Shared) {
  const contact = useSelector((state: RootState) => getObjectWithId(sortedContactListSelector(state), id));
  const name = contact?.name ?? givenName;
  const avatarSource = toAvatarSource(contact && 'images' in contact ? contact.images : undefined);
  return (
    <View style={styles.person}>
      <ContactAvatarWithCross
        name={name}
        avatarSource={avatarSource}
        removeLabel={I18n.t('removeFromSelection', { name })}
        onClickCross={() => onUnselect(id)}
      />
      <MyText numberOfLines={1} style={styles.firstName}>
        {`${contact ? '' : '~'}${getFirstName(name)}`}
      </MyText>
    </View>
  );
}

function describeMembers({ members }: AlarmGroup): string {
  if (members.length === 0) {
    return I18n.t('noMembers');
  }
  const numActiveMembers = members.filter(isActive).length;
  const numInactiveMembers = members.length - numActiveMembers;
  return I18n.t('selectedGroupDescription', { numActiveMembers, numInactiveMembers, count: numInactiveMembers });
}

function SelectedGroup({ group }: { group: AlarmGroup }) {
  const listed = useSelector(({ groups }: RootState) => getObjectWithId(groups.groups, group.id));
  return (
    <View style={styles.group}>
      <ContactAvatar name={group.name} avatarSource={toAvatarSource(listed?.images)} />
      <View style={styles.groupTexts}>
        <BigText numberOfLines={1}>{group.name}</BigText>
        <SecondaryText>{describeMembers(group)}</SecondaryText>
      </View>
    </View>
  );
}

/** Who takes part so far. */
export function SelectedStrip({ alarmType, group, people, onUnselect }: SelectedStripProps) {
  const { darkTint } = useColorTheme();
  const list = useRef<FlatList<AlarmParticipant>>(null);
  useEffect(() => {
    // Once the one chosen last has its place.
    const timer = setTimeout(() => list.current?.scrollToEnd(), 100);
    return () => clearTimeout(timer);
  }, [people.length]);

  if (group) {
    return <SelectedGroup group={group} />;
  }
  if (people.length === 0) {
    const isPersonal = alarmType === AlarmTypes.CASCADING;
    return (
      <MyText style={[styles.hint, { color: darkTint }]}>
        {I18n.t(isPersonal ? 'selectParticipantsForPersonalAlarm' : 'selectParticipantsForGroupAlarm')}
      </MyText>
    );
  }
  return (
    <ComponentListView
      horizontal
      data={people}
      component={SelectedContact}
      otherProps={{ onUnselect }}
      keyExtractor={({ id }) => id}
      storeRef={(attached) => {
        list.current = attached;
      }}
    />
  );
}

const styles = StyleSheet.create({
  hint: { flex: 1, padding: 15, lineHeight: 22 },
  group: { flex: 1, flexDirection: 'row', alignItems: 'center', padding: 10 },
  groupTexts: { flex: 1, marginLeft: 10 },
  person: { width: 70, alignItems: 'center', paddingVertical: 10 },
  firstName: { marginTop: 5, maxWidth: 64, textAlign: 'center' },
});
