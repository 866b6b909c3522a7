import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { ContactSources } from '../../core/constants/people';
import { I18n } from '../../core/I18n';
import { getObjectWithId } from '../../core/Utils';
import type { Contact } from '../../model/records/people';
import type { RootState } from '../../state/rootReducer';
import { makeCommonAlarmsWithContactSelector } from '../../state/selectors/alarms/commonAlarms';
import { makeCommonGroupsWithContactSelector } from '../../state/selectors/groups';
import { contactsSelector } from '../../state/selectors/people';
import type { Dispatch } from '../../state/store';
import { CountRow } from '../../ui/controls/CountRow';
import { HorizontalLine } from '../../ui/controls/lines';
import { Touchable } from '../../ui/controls/Touchable';
import { EntityNotFound } from '../../ui/frames/EntityNotFound';
import { ScreenContainer } from '../../ui/frames/ScreenContainer';
import { Tile, TilePage } from '../../ui/frames/TilePage';
import { useLasting } from '../../ui/frames/useLasting';
import { Icon } from '../../ui/icons/Icon';
import { navigate, push, removeRoute, type ScreenProps } from '../../ui/navigation/stack';
import { ContactAvatar, toAvatarSource } from '../../ui/people/ContactAvatar';
import { BigText, MyText, SecondaryText } from '../../ui/texts/MyText';
import { useColorTheme } from '../../ui/theme';
import { alertPeopleFromHeader } from '../../widgets/alertPeople/alertPeople';
import { AlertPeopleFab } from '../../widgets/alertPeople/AlertPeopleFab';
import { askToBlock, askToRemove, askToUnblock } from './contactActions';

type DetailsProps = Pick<ScreenProps<'ContactDetailsScreen'>, 'navigation'> & { contact: Contact };

const isByHand = ({ source }: Contact): boolean => source === ContactSources.QUOREL;

const toPerson = ({ id, name, mobileNumber }: Contact) => ({ id, name, mobileNumber });

function Head({ contact, navigation }: DetailsProps) {
  const { id: contactId, name, images } = contact;
  const { primary } = useColorTheme();
  const dispatch = useDispatch<Dispatch>();
  const thumbnail = toAvatarSource(images);
  const alertAtOnce = () => dispatch(alertPeopleFromHeader({ selectedContacts: [toPerson(contact)] }, navigation));
  const rename = () => navigate(navigation, 'EditContactNameScreen', { contactId, currentContactName: name });
  return (
    <View style={styles.head}>
      <Touchable
        aria-label={I18n.t('profileImage')}
        disabled={!thumbnail}
        onPress={() => push(navigation, 'ShowContactImageScreen', { contactId })}
      >
        <ContactAvatar name={name} avatarSource={thumbnail} />
      </Touchable>
      <Touchable disabled={!isByHand(contact)} onPress={rename} style={styles.name}>
        <BigText>{name}</BigText>
        <SecondaryText>{I18n.t(isByHand(contact) ? 'quorelContact' : 'phoneContact')}</SecondaryText>
      </Touchable>
      <Touchable aria-label={I18n.t('alertContact', { name })} onPress={() => void alertAtOnce()}>
        <Icon name="ic_instant_alarm" size={28} color={primary} />
      </Touchable>
    </View>
  );
}

function InCommon({ contact, navigation }: DetailsProps) {
  const { id: contactId, name: contactName } = contact;
  const [selectGroups] = useState(makeCommonGroupsWithContactSelector);
  const [selectAlarms] = useState(makeCommonAlarmsWithContactSelector);
  const groups = useSelector((state: RootState) => selectGroups(state, { contactId }).groupsInCommon.length);
  const alarms = useSelector((state: RootState) => selectAlarms(state, { contactId }).alarmsInCommon.length);
  const openGroups = () => navigate(navigation, 'CommonGroupsScreen', { contactId, contactName });
  const openAlarms = () => navigate(navigation, 'CommonAlarmsScreen', { contactId, contact: toPerson(contact) });
  return (
    <>
      <CountRow label={I18n.t('groupsInCommon')} count={groups} onPress={groups > 0 ? openGroups : undefined} />
      <HorizontalLine />
      <CountRow label={I18n.t('alarmsInCommon')} count={alarms} onPress={openAlarms} />
    </>
  );
}

/** Whom the user added can be taken out again, whom the phone book brought can only be kept silent. */
function LastRow({ contact, close }: { contact: Contact; close: () => void }) {
  const { warningTextColor } = useColorTheme();
  const dispatch = useDispatch<Dispatch>();
  const isBlocked = useSelector(({ userInfo }: RootState) => userInfo.blockedContacts.includes(contact.id));
  const [label, act] = isByHand(contact)
    ? (['deleteContact', askToRemove(contact, close)] as const)
    : isBlocked
      ? (['unblockContact', askToUnblock(contact)] as const)
      : (['blockContact', askToBlock(contact)] as const);
  return (
    <Touchable onPress={() => dispatch(act)} style={styles.row}>
      <MyText style={{ color: warningTextColor }}>{I18n.t(label)}</MyText>
    </Touchable>
  );
}

/** Somebody among the user's contacts, and what the user shares with them. */
export function ContactDetailsScreen({ navigation, route }: ScreenProps<'ContactDetailsScreen'>) {
  const { contactId } = route.params;
  const { darkTint } = useColorTheme();
  const found = useSelector((state: RootState) => getObjectWithId(contactsSelector(state), contactId));
  const contact = useLasting(contactId, found);
  const close = () => removeRoute(navigation, route.key);
  if (!contact) {
    return (
      <ScreenContainer>
        <EntityNotFound entityType={I18n.t('entityContact')} goBack={close} />
      </ScreenContainer>
    );
  }
  return (
    <>
      <TilePage style={styles.page}>
        <Tile style={styles.tile}>
          <Head contact={contact} navigation={navigation} />
        </Tile>
        <Tile style={styles.tile}>
          <View style={styles.row}>
            <MyText style={styles.label}>{I18n.t('mobileNumber')}</MyText>
            <MyText selectable style={{ color: darkTint }}>
              {contact.mobileNumber}
            </MyText>
          </View>
          <HorizontalLine />
          <InCommon contact={contact} navigation={navigation} />
        </Tile>
        <Tile style={styles.tile}>
          <LastRow contact={contact} close={close} />
        </Tile>
      </TilePage>
      <AlertPeopleFab name={contact.name} people={{ selectedContacts: [toPerson(contact)] }} />
    </>
  );
}

const styles = StyleSheet.create({
  page: { paddingBottom: 100 },
  tile: { paddingVertical: 0, paddingHorizontal: 5 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 10, padding: 10 },
  name: { flex: 1, minHeight: 48, justifyContent: 'center' },
  row: { minHeight: 50, flexDirection: 'row', alignItems: 'center', gap: 5, paddingHorizontal: 10 },
  label: { flex: 1 },
});
