import { afterAll, beforeAll, expect, test, vi } from 'vitest';
import type { Alarm, AlarmType } from '../model/records/alarm';
import { getMyAlarmNotificationInfo, getParticipantAlarmNotificationInfo } from '../model/rings/payload';
import { createTestAlarm, createTestParticipant } from '../model/testing/alarms';
import { createIPhone } from '../sync/testing/iPhone';
import {
  closeBackend,
  idOf,
  openPhone,
  openUser,
  startBackend,
  type TestBackend,
  type TestPhone,
} from '../sync/testing/phone';

const MINUTE = 60_000;
const DAY = 24 * 60 * MINUTE;
const start = Date.now();
const today = (Math.floor(start / MINUTE) - 40) * MINUTE;
const ivysPhone = createIPhone();

let backend: TestBackend;
/** Ivy answers on her iPhone's notifications, Andy does the same with Android. Olga is the other one in all alarms. */
let ivy: TestPhone;
let andy: TestPhone;
let olga: TestPhone;

type Answer = (phone: TestPhone, alarm: Alarm, occurrence: number) => Promise<void>;

const onAlarmScreen =
  (eventType: string): Answer =>
  ({ handleAlarmAction, GlobalConfig }, { id: alarmId, type: alarmType, creator }, occurrenceDate) => {
    const type = creator === GlobalConfig.uid ? 'alarm' : 'backupAlarm';
    return handleAlarmAction({ alarm: { eventType, alarmId, alarmType, type, occurrenceDate } });
  };
const done = onAlarmScreen('alarmDoneEvent');
const snooze = onAlarmScreen('snoozeAlarmEvent');
type Skip = 'skipPersonalAlarm' | 'skipPersonalParticipantAlarm' | 'skipRecipientAlarm' | 'skipRecipientCreatorAlarm';
const skip =
  (name: Skip): Answer =>
  ({ store, sync }, { id }, occurrence) =>
    store.dispatch(sync[name](id, occurrence));
const decline: Answer = ({ store, sync, GlobalConfig }, { id, creator }, occurrence) =>
  store.dispatch(
    creator === GlobalConfig.uid
      ? sync.markCreatorResponseForSimultaneousAlarm(id, 'Decline', true, occurrence)
      : sync.markParticipantResponseForSimultaneousAlarm(id, 'Decline', true, occurrence),
  );
const respond =
  (action: string): Answer =>
  ({ handleNotificationAction }, { id: alarmId, type: alarmType }) =>
    handleNotificationAction({ notification: { action, alarmId, alarmType } });

type Row = [button: string, type: AlarmType, by: 'creator' | 'participant', onAndroid: Answer, olgaHears: string[]];

const rows: Row[] = [
  ['i_am_up_action', 'Personal', 'creator', done, ['alarmAcknowledged']],
  ['skip_action', 'Personal', 'creator', skip('skipPersonalAlarm'), ['alarmSkipped']],
  ['snooze_alarm', 'Personal', 'creator', snooze, []],
  ['snooze_alarm', 'Group', 'participant', snooze, []],
  ['personal_participant_alarm_skip_action', 'Personal', 'participant', skip('skipPersonalParticipantAlarm'), []],
  ['recipient_alarm_done_action', 'Recipient', 'participant', done, ['alarmAcknowledged']],
  ['recipient_alarm_skip_action', 'Recipient', 'participant', skip('skipRecipientAlarm'), ['alarmSkipped']],
  ['recipient_creator_alarm_skip_action', 'Recipient', 'creator', skip('skipRecipientCreatorAlarm'), []],
  ['respond_yes_action', 'Group', 'creator', done, ['simultaneousAlarmResponse']],
  ['respond_yes_action', 'Group', 'participant', done, ['simultaneousAlarmResponse']],
  ['respond_no_action', 'Group', 'creator', decline, ['simultaneousAlarmResponse']],
  ['respond_no_action', 'Group', 'participant', decline, ['simultaneousAlarmResponse']],
  ['accept_action', 'Personal', 'participant', respond('Accept'), ['backupResponded']],
  ['accept_action', 'Recipient', 'participant', respond('Accept'), ['backupResponded']],
  ['reject_action', 'Group', 'participant', respond('Decline'), ['backupResponded']],
];

const read = async (place: string): Promise<unknown> => (await backend.services.db.ref(place).get()).val();
const find = ({ store }: TestPhone, id: string): Alarm | undefined => {
  const { alarms, backupAlarms } = store.getState();
  return [...alarms.alarms, ...backupAlarms.alarms].find((alarm) => alarm.id === id);
};

/** A daily alarm or a single one, which has rung for both by now, or to which the other one is invited. */
function makeAlarm(id: string, own: TestPhone, [button, type, by]: Row, isDaily: boolean): void {
  const date = /accept|reject/.test(button) ? today + DAY : today;
  const [creator, other] = by === 'creator' ? [own, olga] : [olga, own];
  const guest = createTestParticipant(idOf(other), { name: 'Guest', order: 1, responseStatus: 'Not Responded' });
  const people = type === 'Recipient' ? { recipient: guest } : { backupContacts: [guest] };
  const alarm = createTestAlarm({
    ...{ id, type, creator: idOf(creator), date: isDaily ? date - DAY : date, historyStartDate: today - 2 * DAY },
    ...(isDaily ? {} : { repeatType: '', repeat: '' }),
    ...{ cascadingAlarmInterval: '5mins', recipientAlarmInterval: '5mins', ...people },
  });
  creator.store.dispatch(creator.sync.addAlarm(alarm));
}

const idFor = (owner: string, [button, type, by]: Row, isDaily: boolean): string =>
  `-${owner}-${button}-${type}-${by}-${isDaily ? 'daily' : 'once'}`;

/** The phone ends the app, and starts it without screens for whatever comes next. */
async function closeApp(phone: TestPhone, iPhone?: typeof ivysPhone): Promise<TestPhone> {
  await phone.persistor.written();
  await phone.close();
  return openPhone(backend, { ...phone.storage.texts, uid: idOf(phone) }, iPhone);
}

beforeAll(async () => {
  backend = await startBackend();
  [ivy, andy, olga] = [
    await openUser(backend, 'Ivy', ivysPhone),
    await openUser(backend, 'Andy'),
    await openUser(backend, 'Olga'),
  ];
  await olga.store.dispatch(olga.sync.registerPushToken());
  const ids: string[] = [];
  for (const row of rows) {
    for (const isDaily of [true, false]) {
      for (const [owner, phone] of [
        ['ivy', ivy],
        ['andy', andy],
      ] as const) {
        ids.push(idFor(owner, row, isDaily));
        makeAlarm(ids.at(-1) ?? '', phone, row, isDaily);
      }
    }
  }
  await vi.waitFor(() =>
    expect(ids.filter((id) => !find(olga, id) || !find(id.startsWith('-ivy') ? ivy : andy, id))).toEqual([]),
  );
  await vi.waitFor(() =>
    expect([ivy, andy, olga].map(({ store }) => store.getState().pendingActions.pendingActions.length)).toEqual([
      0, 0, 0,
    ]),
  );
  ivy = await closeApp(ivy, ivysPhone);
  andy = await closeApp(andy);
});
afterAll(() => closeBackend(backend));

/** In words that fit both owners. */
function compare(phone: TestPhone, id: string, known: unknown): unknown {
  const text = JSON.stringify(known)
    .replaceAll(id, 'ALARM')
    .replaceAll(idOf(phone), 'OWNER')
    .replaceAll(phone === ivy ? 'Ivy' : 'Andy', 'Owner')
    .replace(/"-[\w-]{19}"/g, '"KEY"')
    .replace(/\b\d{13}\b/g, (time) => (Number(time) > start - MINUTE ? '"NOW"' : time));
  return JSON.parse(text);
}

const getAnswers = ({ store }: TestPhone, id: string) => store.getState().alarmActions.alarmAcknowledgements[id];

/** What waits to be sent, and what the phone goes by until then. */
function getOffline(phone: TestPhone, id: string): unknown {
  const queue = phone.store.getState().pendingActions.softPendingActions;
  return compare(phone, id, [queue.map((entry) => ({ ...entry, id: '', alarm: '' })), getAnswers(phone, id)]);
}

/** All that anybody knows. */
const getAll = async (phone: TestPhone, id: string): Promise<unknown> =>
  compare(phone, id, {
    queue: phone.store.getState().pendingActions,
    owner: [find(phone, id), getAnswers(phone, id)],
    backend: [await read(`alarms/${id}`), await read(`alarmActions/${id}`)],
    olga: [find(olga, id), getAnswers(olga, id), olga.pushes.filter(({ alarmId }) => alarmId === id)],
  });

test.each(rows)('%s: %s alarm, answered by its %s', async (...row) => {
  const [button, , by, onAndroid, olgaHears] = row;
  for (const isDaily of [true, false]) {
    const [ivys, andys] = [idFor('ivy', row, isDaily), idFor('andy', row, isDaily)];
    const [alarm, twin] = [find(ivy, ivys), find(andy, andys)];
    if (!alarm || !twin) {
      throw new Error('The phones do not have the alarm');
    }
    const hasLine = isDaily;
    [ivy, andy].forEach((phone) => phone.setNetwork(hasLine));
    const getInfo = by === 'creator' ? getMyAlarmNotificationInfo : getParticipantAlarmNotificationInfo;
    await ivy.press(button, { data: { ...getInfo(alarm, today), occurrenceDate: today } });
    await onAndroid(andy, twin, today);
    const again = ivysPhone.getPending().some(({ data }) => data.alarmId === ivys && data.isForSnooze);
    expect(again).toBe(button === 'snooze_alarm');
    if (!hasLine) {
      expect(ivy.store.getState().pendingActions.softPendingActions).toHaveLength(1);
      expect(getOffline(ivy, ivys)).toEqual(getOffline(andy, andys));
      [ivy, andy].forEach((phone) => phone.setNetwork(true));
    }
    await ivy.receive({ type: 'internalNotification', alarmId: ivys }); // the next task looks at the alarm
    await andy.receive({ type: 'internalNotification', alarmId: andys });
    const hear = () => olga.pushes.filter(({ alarmId, type }) => alarmId === ivys && type !== 'backupAlarmAdded');
    await vi.waitFor(() => expect(hear().map(({ type }) => type)).toEqual(olgaHears));
    await vi.waitFor(async () => expect(await getAll(ivy, ivys)).toEqual(await getAll(andy, andys)));
  }
});

test('a button answers for the ring under which it stands, and no other', async () => {
  const alarm = createTestAlarm({ id: '-twice', creator: idOf(ivy), date: today - DAY, historyStartDate: 0 });
  ivy.store.dispatch(ivy.sync.addAlarm(alarm));
  const data = getMyAlarmNotificationInfo(alarm, today);
  await ivy.press('i_am_up_action', { data: { ...data, occurrenceDate: today - DAY } });
  const answered = () => Object.keys(getAnswers(ivy, alarm.id) ?? {});
  expect(answered()).toHaveLength(1);
  await ivy.press('skip_action', { data: { ...data, alarmId: '-twice/status' } });
  await ivy.press('tomorrow_action', { data });
  expect(answered()).toHaveLength(1);
  for (const [autoSnooze, length] of [
    ['true', 5],
    ['false', 10],
  ] as const) {
    await ivy.press('snooze_alarm', { data: { ...data, autoSnooze, autoSnoozeDuration: 5 * MINUTE } });
    expect(find(ivy, '-twice')?.lastSnoozeByCreatorFor).toBe(length * MINUTE);
  }
  await ivy.press('skip_action', { data });
  expect(answered()).toHaveLength(2);
});

test('the badge counts invitations that the user has seen and not answered', async () => {
  const invite = (message: string) => ivy.receive({ type: 'backupAlarmAdded', alarmId: '-gone', message });
  await Promise.all([invite('Olga added you'), invite('Olga added you'), invite('')]); // the last one was silenced
  expect(ivysPhone.badge).toBe(2);
  await ivy.receive({ type: 'alarmAcknowledged', alarmId: '-gone', message: 'Olga is up' });
  const data = { alarmId: idFor('ivy', rows.at(-1)!, true), alarmType: 'Group', type: 'backupAlarmAdded' };
  await ivy.press('accept_action', { data });
  expect(ivysPhone.badge).toBe(1);
});
