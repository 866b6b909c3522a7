/** What people do in the editor of alarms. New ones ring from the next full or half hour on that leaves 30 minutes. */
import { expect, type Frame } from '@playwright/test';
import { alarmIn, choose, press, tap } from './house.ts';

export const openRow = (app: Frame, name: RegExp): Promise<void> => tap(app.getByRole('button', { name }));

const tick = (app: Frame, name: string) => tap(app.getByRole('checkbox', { name }));

/** Chooses the first people, or others than those who are chosen. */
export async function pick(app: Frame, ...names: string[]): Promise<void> {
  for (const name of names) await tick(app, name);
  await press(app, 'Next');
}

export async function openForm(app: Frame, kind: string): Promise<void> {
  for (const name of ['New Alarm', 'New Alarm']) await press(app, name);
  await tap(app.getByRole('link', { name: kind, exact: true }));
}

export async function repeatDaily(app: Frame): Promise<void> {
  await openRow(app, /^Repeat/);
  await press(app, 'Daily');
}

export async function save(app: Frame, title: string): Promise<void> {
  await app.getByLabel('Title').fill(title);
  await press(app, 'Save');
  await expect(alarmIn(app, title).first()).toBeVisible();
}

/** "Medicine", daily: for oneself, then these people. */
export async function makeMedicine(app: Frame, people = ['Ben Okoro', 'Cleo Martin']): Promise<void> {
  await openForm(app, 'Myself');
  if (people.length > 0) {
    await openRow(app, /^Backups/);
    await pick(app, ...people);
  }
  await repeatDaily(app);
  await save(app, 'Medicine');
}

/** "Homework", daily: for Ben, then for whoever makes it. */
export async function makeHomework(app: Frame, title = 'Homework', buddy = 'Ben Okoro'): Promise<void> {
  await openForm(app, 'Someone Else');
  await tick(app, buddy);
  await repeatDaily(app);
  await save(app, title);
}

/** "Rehearsal", daily: for the whole band at once. */
export async function makeRehearsal(app: Frame, setMore?: () => Promise<void>): Promise<void> {
  await openForm(app, 'Group');
  await tap(app.getByRole('tab', { name: 'Groups' }));
  await pick(app, 'The band');
  await repeatDaily(app);
  await setMore?.();
  await save(app, 'Rehearsal');
}

/** The alarm goes by the clocks of that place, wherever its creator is. Offered to whoever has asked for it. */
export async function pinTo(app: Frame, place: string): Promise<void> {
  await openRow(app, /^Time Zone/);
  for (const name of ['OK', 'Search']) await press(app, name);
  await app.getByPlaceholder('Search').fill(place);
  await tap(app.getByRole('radio', { name: place }));
}

/** From any tab. */
export async function openContacts(app: Frame): Promise<void> {
  await tap(app.getByRole('tab', { name: 'Contacts' }));
}

/** Opens an instant alarm from the page of a contact or a group. */
export async function openCall(app: Frame, name: string): Promise<void> {
  await press(app, 'New Alarm');
  await tap(app.getByText(`Alert ${name}`));
}

export async function openBand(app: Frame): Promise<void> {
  await openContacts(app);
  for (const row of [/^Your Groups/, /^The band/]) await openRow(app, row);
}

/** Calls the band together at once. */
export async function callBand(app: Frame, title: string): Promise<void> {
  await openBand(app);
  await openCall(app, 'The band');
  await app.getByLabel('Title').fill(title);
  for (const name of ['Send', 'Back', 'Back']) await press(app, name);
  await tap(app.getByRole('tab', { name: 'Alarms' }));
}

export async function edit(app: Frame, title: string, change: () => Promise<void>): Promise<void> {
  await choose(app, title, 'Edit Alarm');
  await change();
  await save(app, title);
}

/** On the wheels that are open. Of the same half of the day. */
export async function turnToHour(app: Frame, hour: number): Promise<void> {
  const hours = app.getByRole('radiogroup', { name: 'Choose hours' });
  await tap(hours.getByRole('radio', { name: String(hour), exact: true }));
  await press(app, 'OK');
}

export async function chooseHour(app: Frame, hour: number): Promise<void> {
  await openRow(app, /^Time( for Buddy)?\s*\d/);
  await turnToHour(app, hour);
}
