import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import {
  CascadingAlarmIntervals,
  NO_BACKUPS,
  NO_RECIPIENT,
  RecipientAlarmIntervals,
} from '../../../core/constants/options';
import { I18n } from '../../../core/I18n';
import { isOut } from '../../../model/answers/places';
import { getParticipantAlarmDate } from '../../../model/rings/distances';
import { getLocalizedTimeAsString } from '../../../model/time/localeTexts';
import type { RootState } from '../../../state/rootReducer';
import { groupNameSelector } from '../../../state/selectors/groups';
import { peopleSelector, resolveContactName } from '../../../state/selectors/people';
import type { Dispatch } from '../../../state/store';
import { Touchable } from '../../../ui/controls/Touchable';
import { FieldFrame } from '../../../ui/forms/FieldFrame';
import { WithIcon } from '../../../ui/forms/WithIcon';
import type { OwnNavigation } from '../../../ui/navigation/stack';
import { ConnectionName } from '../../../ui/people/ConnectionName';
import { LabelText, MyText, SecondaryText } from '../../../ui/texts/MyText';
import { Card } from '../../../widgets/alarmFields/Card';
import type { CardProps } from '../AlarmFields';
import { chooseBuddy, chooseInterval, choosePeople } from '../people/choosePeople';
import { FormRow, openWithoutKeyboard } from './FormRow';
import { hasPeople, listParticipants } from '../people/listParticipants';
import { SlideIn } from './SlideIn';

/** In a personal alarm each has a time of their own, in a group alarm all have the same. */
function Participants({ form, edited }: Pick<CardProps, 'form' | 'edited'>) {
  const { type, date, backupGroup } = form;
  const people = useSelector(peopleSelector);
  const group = useSelector((state: RootState) => groupNameSelector(state, backupGroup));
  if (!hasPeople(form)) {
    return <MyText>{NO_BACKUPS}</MyText>;
  }
  const participants = listParticipants(form, edited);
  return (
    <>
      {!!group && <MyText numberOfLines={1}>{I18n.t('groupName', { name: group })}</MyText>}
      {participants.map((participant) => {
        const { id, name, known } = resolveContactName(participant, people);
        const time = type === 'Personal' && getLocalizedTimeAsString(getParticipantAlarmDate(form, participant.order));
        const note = isOut(participant) ? I18n.t('declined') : time;
        return (
          <View key={id} style={styles.person}>
            <ConnectionName id={id} name={name} known={known} style={styles.name} />
            {note && <SecondaryText>{note}</SecondaryText>}
          </View>
        );
      })}
      {type === 'Group' && !participants.every(isOut) && (
        <SecondaryText>
          {I18n.t('groupAlarmWillRingAtSameTime', { timeString: getLocalizedTimeAsString(date) })}
        </SecondaryText>
      )}
    </>
  );
}

function ParticipantsRow({ form, change, edited }: CardProps) {
  const navigation = useNavigation<OwnNavigation>();
  const dispatch = useDispatch<Dispatch>();
  const hasInterval = form.type === 'Personal' && hasPeople(form);
  const choose = () => dispatch(choosePeople(form, change, navigation));
  return (
    <Touchable onPress={() => openWithoutKeyboard(choose)}>
      <WithIcon iconSource="ic_person">
        <FieldFrame style={[styles.participants, !hasInterval && { borderBottomWidth: 0 }]}>
          <LabelText>{I18n.t(form.type === 'Personal' ? 'backups' : 'participants')}</LabelText>
          <Participants form={form} edited={edited} />
        </FieldFrame>
      </WithIcon>
    </Touchable>
  );
}

function Backups(props: CardProps) {
  const { form, change, returning } = props;
  const navigation = useNavigation();
  return (
    <Card>
      <ParticipantsRow {...props} />
      {form.type === 'Personal' && hasPeople(form) && (
        <SlideIn isOn={returning.interval}>
          <FormRow
            icon="ic_timer"
            label="cascadingAlarmInterval"
            value={form.cascadingAlarmInterval && CascadingAlarmIntervals[form.cascadingAlarmInterval].label}
            onPress={() => chooseInterval(form, change, navigation)}
            isLast
          />
        </SlideIn>
      )}
    </Card>
  );
}

function Buddy({ form, change }: CardProps) {
  const { recipient, recipientAlarmInterval } = form;
  const people = useSelector(peopleSelector);
  const navigation = useNavigation();
  return (
    <Card>
      <FormRow
        icon="ic_person"
        label="recipient"
        value={recipient ? resolveContactName(recipient, people).name : NO_RECIPIENT}
        onPress={() => chooseBuddy(form, change, navigation)}
      />
      <FormRow
        icon="ic_timer"
        label="remindMeAfter"
        value={recipientAlarmInterval && RecipientAlarmIntervals[recipientAlarmInterval].label}
        onPress={() => chooseInterval(form, change, navigation)}
        isLast
      />
    </Card>
  );
}

/** Whom the alarm is for, and who else hears of it. */
export function PeopleCard(props: CardProps) {
  return props.form.type === 'Recipient' ? <Buddy {...props} /> : <Backups {...props} />;
}

const styles = StyleSheet.create({
  participants: { flex: 1, gap: 5 },
  person: { flexDirection: 'row', alignItems: 'baseline', justifyContent: 'space-between', gap: 10 },
  name: { maxWidth: '100%', flexShrink: 1 },
});
