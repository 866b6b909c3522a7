import type { Participants } from '../alarm/participants.ts';
import { mergeRingerSettings } from '../alarm/ringerSettings.ts';
import type { Alarm, AlarmParticipant } from '../records/alarm.ts';
import { pickChanges } from '../records/compare.ts';
import type { UserInfo } from '../records/user.ts';
import { session } from '../session.ts';
import { getDefaultAlarmName } from '../texts/defaultName.ts';
import { carryAnswersOver, numberMembers } from '../writes/answers.ts';
import { mergePeople } from '../writes/mergePeople.ts';
import type { AlarmForm, EditedAlarm } from './form.ts';
import { readEditedTime, readTime } from './readTime.ts';

/** Who the alarm says it is from. */
export type AlarmCreator = Pick<UserInfo, 'name' | 'formattedMobileNumberWithCC'>;

/** Of a contact or a group's member, what an alarm tells all who take part. */
export function pickParticipant({ id, name, mobileNumber, order, state }: AlarmParticipant): AlarmParticipant {
  return { id, name, mobileNumber, order, state };
}

/** The order of the list is the order in which contacts are alerted; members of a group have theirs. */
function readChoice({ type, backupContacts, backupGroup, recipient }: AlarmForm): Participants {
  return {
    type,
    backupContacts: backupContacts.map((contact, index) => ({ ...pickParticipant(contact), order: index + 1 })),
    backupGroup: backupGroup && {
      id: backupGroup.id,
      name: backupGroup.name,
      members: numberMembers(backupGroup.members.map(pickParticipant)),
    },
    recipient: recipient && pickParticipant(recipient),
  };
}

/** Who takes part once the form is saved. Whoever is picked again keeps what they answered, and with it their place. */
export function readPeople(form: AlarmForm, edited?: EditedAlarm): Participants {
  const choice = readChoice(form);
  return edited ? { ...choice, ...mergePeople(choice, readChoice(edited.shown), edited.stored) } : choice;
}

function readFields(form: AlarmForm) {
  const { type, notes, alarmPhotoUrl, cascadingAlarmInterval, recipientAlarmInterval } = form;
  const { preReminderDuration, ringerSettings } = form;
  return {
    name: form.name.trim() || getDefaultAlarmName(type),
    ...{ notes, alarmPhotoUrl, cascadingAlarmInterval, recipientAlarmInterval, preReminderDuration, ringerSettings },
  };
}

function readMarks({ creationMode }: AlarmForm, creator: AlarmCreator) {
  return {
    status: true,
    creationMode,
    creatorName: creator.name,
    creatorMobileNumber: creator.formattedMobileNumberWithCC,
    lastUpdatedAt: session.sharedNow(),
    release: session.settings().release,
  };
}

function makeNewAlarm(form: AlarmForm, creator: AlarmCreator): Alarm {
  const now = session.now();
  const alarm: Alarm = {
    id: form.id,
    source: form.source,
    creator: session.userId() ?? '',
    historyStartDate: now,
    ...readPeople(form),
    ...readTime(form),
    ...readFields(form),
    ...readMarks(form, creator),
  };
  return carryAnswersOver(alarm, undefined, now);
}

/** The alarm to be saved. Of an edited one all that the user did not touch stays as it is in the store. */
export function makeAlarm(form: AlarmForm, creator: AlarmCreator, edited?: EditedAlarm): Alarm {
  if (!edited) {
    return makeNewAlarm(form, creator);
  }
  const { shown, stored } = edited;
  const now = session.now();
  const fields = pickChanges(readFields(shown), readFields(form));
  const alarm: Alarm = {
    ...stored,
    ...readPeople(form, edited),
    ...readEditedTime(form, edited),
    ...fields,
    ...(fields.ringerSettings && {
      ringerSettings: mergeRingerSettings(fields.ringerSettings, shown.ringerSettings, stored.ringerSettings),
    }),
    ...readMarks(form, creator),
    historyStartDate: stored.historyStartDate ?? now,
    parentLink: null, // an edited copy no longer follows
  };
  return carryAnswersOver(alarm, stored, now);
}
