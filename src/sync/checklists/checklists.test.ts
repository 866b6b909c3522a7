import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { limits } from '../../core/limits';
import type { Checklist } from '../../model/records/checklist';
import { getShownTasks } from '../../model/checklist/tasks';
import { createChance } from '../../model/testing/chance';
import {
  closeBackend,
  idOf,
  openPhone,
  openUser,
  startBackend,
  type TestBackend,
  type TestPhone,
} from '../testing/phone';

let backend: TestBackend;
beforeEach(async () => {
  backend = await startBackend();
});
afterEach(() => closeBackend(backend));

const read = async (place: string): Promise<unknown> => (await backend.services.db.ref(place).get()).val();
const write = (changes: object) => backend.services.db.ref().update(changes);
const listsOf = ({ store }: TestPhone) => store.getState().alarms.checklists;
const find = (phone: TestPhone, id: string) => listsOf(phone).find((list) => list.id === id);
const tasksOf = (list?: Checklist) =>
  list && getShownTasks(list).map(({ name, checked }) => `${checked ? '✓' : ''}${name}`);
const isSent = ({ store }: TestPhone) => store.getState().pendingActions.pendingActions.length === 0;
const areRead = ({ store }: TestPhone) => store.getState().appState.areChecklistsRead;

async function restart(phone: TestPhone): Promise<TestPhone> {
  await phone.persistor.written();
  await phone.close();
  return openPhone(backend, { ...phone.storage.texts, uid: idOf(phone) });
}

test('tasks that are added, ticked and renamed faster than the backend answers are all there after a restart', async () => {
  const phone = await openUser(backend, 'Anna');
  const { store, sync } = phone;
  const id = store.dispatch(sync.createChecklist());
  const add = (name: string): string => {
    store.dispatch(sync.addTask(id, name));
    return find(phone, id)?.items[0]?.id ?? '';
  };
  const long = 'x'.repeat(limits.maxTaskLength);
  const [milk, bread] = ['Milk', 'Bread', ' Eggs '].map(add);
  const { promise: isUnderWay, resolve: goOn } = Promise.withResolvers<void>();
  const stop = store.subscribeToEach(() => store.getState().pendingActions.pendingActions[0]?.isSent && goOn());
  store.dispatch(sync.checkTask(id, milk ?? '', true));
  await isUnderWay;
  stop();
  expect(isSent(phone)).toBe(false);
  add(long);
  store.dispatch(sync.renameTask(id, bread ?? '', ' Rye bread '));
  store.dispatch(sync.renameChecklist(id, 'Shopping '));
  add('Tea');
  const tasks = ['Tea', long, ' Eggs ', 'Rye bread', '✓Milk'];
  await vi.waitUntil(() => isSent(phone));

  const again = await restart(phone);
  await again.openHome();
  await vi.waitUntil(() => areRead(again));
  expect(again.alerts).toEqual([]);
  expect(find(again, id)).toMatchObject({ name: 'Shopping ', persistedOnline: true });
  expect(tasksOf(find(again, id))).toEqual(tasks);
});

test('a list deleted elsewhere goes, also after a change that the closed phone has sent, and no change brings it back', async () => {
  const phone = await openUser(backend, 'Anna');
  const id = phone.store.dispatch(phone.sync.createChecklist());
  await vi.waitUntil(() => isSent(phone));
  phone.setNetwork(false);
  phone.store.dispatch(phone.sync.addTask(id, 'Milk'));

  const closed = await restart(phone);
  closed.setNetwork(true);
  await closed.store.dispatch(closed.sync.authenticateUser());
  await closed.store.dispatch(closed.sync.handlePendingActions());
  expect(await read(`checklists/${id}/items`)).not.toBeNull();
  const deletion = { [`checklists/${id}`]: null, [`userInfos/${idOf(phone)}/checklists/${id}`]: null };
  await write(deletion);

  const { store, sync, ...again } = await restart(closed);
  await again.openHome();
  await vi.waitUntil(() => store.getState().alarms.checklists.length === 0);
  for (const change of [sync.addTask(id, 'Tea'), sync.renameChecklist(id, 'Tea'), sync.showCompletedTasks(id, false)]) {
    store.dispatch(change);
  }
  expect(store.getState().pendingActions.pendingActions).toEqual([]);
});

test('what is changed offline leaves what was changed in the browser meanwhile', async () => {
  const phone = await openUser(backend, 'Anna');
  const { store, sync } = phone;
  const id = store.dispatch(sync.createChecklist());
  const add = (name: string): string => {
    store.dispatch(sync.addTask(id, name));
    return find(phone, id)?.items[0]?.id ?? '';
  };
  const [milk = '', bread = '', eggs = '', tea = '', salt = ''] = ['Milk', 'Bread', 'Eggs', 'Tea', 'Salt'].map(add);
  await vi.waitUntil(() => isSent(phone));

  phone.setNetwork(false);
  store.dispatch(sync.checkTask(id, bread, true));
  store.dispatch(sync.checkTask(id, eggs, true));
  store.dispatch(sync.renameTask(id, tea, 'Green tea'));
  store.dispatch(sync.removeTask(id, milk));
  add('Jam');
  const items = `checklists/${id}/items`;
  await write({
    [`checklists/${id}/name`]: 'Shopping',
    [`${items}/-rice`]: { id: '-rice', order: 9, name: 'Rice', checked: false },
    [`${items}/${bread}/name`]: 'Rye bread',
    [`${items}/${eggs}`]: null,
    [`${items}/${tea}`]: null,
    [`${items}/${salt}`]: null,
  });
  phone.setNetwork(true);
  await store.dispatch(sync.authenticateUser());
  await store.dispatch(sync.handlePendingActions());

  await vi.waitUntil(() => find(phone, id)?.persistedOnline);
  expect(find(phone, id)?.name).toBe('Shopping');
  expect(tasksOf(find(phone, id))).toEqual(['Rice', 'Jam', 'Green tea', '✓Rye bread']);
  expect(Object.keys((await read(items)) ?? {})).toHaveLength(4);
});

test('a list that was deleted in the browser comes back with the tasks written since, and not for a tick', async () => {
  const phone = await openUser(backend, 'Anna');
  const { store, sync } = phone;
  const add = (id: string, name: string): string => {
    store.dispatch(sync.addTask(id, name));
    return find(phone, id)?.items[0]?.id ?? '';
  };
  const [ticked = '', added = ''] = [1, 2].map(() => store.dispatch(sync.createChecklist()));
  const [milk] = [add(ticked, 'Milk'), add(added, 'Bread')];
  await vi.waitUntil(() => isSent(phone));

  phone.setNetwork(false);
  store.dispatch(sync.checkTask(ticked, milk, true));
  add(added, 'Jam');
  const places = [ticked, added].flatMap((id) => [`checklists/${id}`, `userInfos/${idOf(phone)}/checklists/${id}`]);
  await write(Object.fromEntries(places.map((place) => [place, null])));
  phone.setNetwork(true);
  await store.dispatch(sync.authenticateUser());
  await store.dispatch(sync.handlePendingActions());

  await vi.waitFor(() => expect(listsOf(phone).map(tasksOf)).toEqual([['Jam']]));
  expect(await read('checklists')).toEqual({ [added]: expect.anything() });
});

/** Its home screen does not stand: nobody notices when its line dies. */
async function openUnwatched(): Promise<TestPhone> {
  const phone = await openPhone(backend);
  await phone.store.dispatch(phone.sync.continueWithoutRegistration());
  phone.setNetwork(true);
  await phone.store.dispatch(phone.sync.authenticateUser());
  return phone;
}

test('a new list whose answer was lost keeps what was added to it in the browser since', async () => {
  const phone = await openUnwatched();
  phone.setLine(false);
  const id = phone.store.dispatch(phone.sync.createChecklist());
  await vi.waitUntil(() => phone.store.getState().pendingActions.pendingActions[0]?.isSent);
  const items = { '-rice': { id: '-rice', order: 0, name: 'Rice', checked: false } };
  await write({ [`checklists/${id}`]: { id, creator: idOf(phone), items } });

  const again = await restart(phone);
  await again.openHome();
  await vi.waitUntil(() => isSent(again) && find(again, id)?.persistedOnline);
  expect(tasksOf(find(again, id))).toEqual(['Rice']);
});

test('a new task whose answer was lost stays as it was ticked in the browser since', async () => {
  const phone = await openUnwatched();
  const { store, sync } = phone;
  const id = store.dispatch(sync.createChecklist());
  await vi.waitUntil(() => isSent(phone));
  phone.setLine(false);
  store.dispatch(sync.addTask(id, 'Milk'));
  await vi.waitUntil(() => store.getState().pendingActions.pendingActions[0]?.isSent);
  const [milk] = find(phone, id)?.items ?? [];
  await write({ [`checklists/${id}/items/${milk?.id}`]: { ...milk, checked: true } });

  const again = await restart(phone);
  await again.openHome();
  await vi.waitUntil(() => isSent(again) && find(again, id)?.persistedOnline);
  expect(tasksOf(find(again, id))).toEqual(['✓Milk']);
});

test('a task removed elsewhere ignores the tick', async () => {
  const phone = await openUser(backend, 'Anna');
  const { store, sync } = phone;
  const id = store.dispatch(sync.createChecklist());
  store.dispatch(sync.addTask(id, 'Milk'));
  const before = find(phone, id);
  store.dispatch(sync.checkTask(id, '-gone', true));
  expect(find(phone, id)).toBe(before);
});

test('whoever begins offline has exactly one default list in the end', async () => {
  const phone = await openPhone(backend);
  const { store, sync } = phone;
  await store.dispatch(sync.continueWithoutRegistration());
  store.dispatch(sync.createChecklist());
  const openTab = () => store.dispatch(sync.createMissingDefaultChecklist());
  openTab();
  expect(listsOf(phone)).toHaveLength(1);
  await phone.openHome();
  await vi.waitUntil(() => areRead(phone));
  openTab();
  openTab();
  expect(listsOf(phone).map(({ name, isDefault }) => ({ name, isDefault }))).toEqual([
    { name: 'untitled' },
    { isDefault: true },
  ]);
  await vi.waitUntil(() => isSent(phone));

  const { deviceUid } = phone.storage.texts;
  await phone.close();
  const emptied = await openPhone(backend, { deviceUid, uid: idOf(phone) }); // which has forgotten all else
  await emptied.openHome();
  await vi.waitUntil(() => areRead(emptied));
  emptied.store.dispatch(emptied.sync.createMissingDefaultChecklist());
  expect(listsOf(emptied)).toHaveLength(2);
});

/** Gives the task that was removed, if one was. */
function changeAtRandom(phone: TestPhone, id: string, chance: () => number): string | undefined {
  const { store, sync } = phone;
  const tasks = find(phone, id)?.items ?? [];
  const task = tasks[Math.floor(chance() * tasks.length)];
  const kind = chance();
  const name = `Task ${kind}`;
  if (!task || kind < 0.4) {
    store.dispatch(sync.addTask(id, name));
  } else if (kind < 0.6) {
    store.dispatch(sync.checkTask(id, task.id, !task.checked));
  } else if (kind < 0.8) {
    store.dispatch(sync.renameTask(id, task.id, name));
  } else if (kind < 0.9) {
    store.dispatch(sync.renameChecklist(id, name));
  } else {
    store.dispatch(sync.removeTask(id, task.id));
    return task.id;
  }
  return undefined;
}

test('of 40 lists that two phones of one user change at random, 60 times each, none loses a task, and both phones end the same', async () => {
  const first = await openUser(backend, 'Anna');
  const ids = Array.from({ length: 40 }, () => first.store.dispatch(first.sync.createChecklist()));
  await vi.waitUntil(() => isSent(first));
  const second = await openPhone(backend, { deviceUid: first.storage.texts.deviceUid, uid: idOf(first) });
  await second.openHome();
  await vi.waitUntil(() => ids.every((id) => find(second, id)));

  const phones = [first, second];
  const chance = createChance(1);
  const seen = new Set<string>();
  const removed = new Set<string | undefined>();
  for (const online of [phones, [], [first], [second], [], phones]) {
    for (const phone of phones) {
      phone.setLine(online.includes(phone));
      const change = (id: string) => {
        for (let count = 0; count < 5; count += 1) {
          removed.add(changeAtRandom(phone, id, chance));
          find(phone, id)?.items.forEach((task) => seen.add(task.id));
        }
      };
      phone.store.dispatch(phone.sync.changeMany(() => ids.forEach(change))); // so they are sent side by side
    }
    await vi.waitFor(() => expect(phones.map(isSent)).toEqual(phones.map((phone) => online.includes(phone))));
  }

  const show = (phone: TestPhone) => ids.map((id) => find(phone, id));
  await vi.waitFor(() => expect(show(second)).toEqual(show(first)));
  const left = new Set(show(first).flatMap((list) => list?.items.map((task) => task.id)));
  expect([...seen].filter((id) => !removed.has(id) && !left.has(id))).toEqual([]);
});
