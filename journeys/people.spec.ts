import { expect, type Frame } from '@playwright/test';
import { makeMedicine, openContacts, openRow } from './forms.ts';
import { openFriends } from './friends.ts';
import { alarmIn, openApp, openPhones, press, tap, test } from './house.ts';

const rename = (app: Frame, name: string): Promise<void> => app.getByRole('textbox', { name: 'Name' }).fill(name);

test('a friend from the phone book is blocked and unblocked, one added by hand gets another name and goes', async ({
  page,
  newHouse,
}) => {
  const { ben, app, turnToNext, expectHeld } = await openFriends(page, newHouse);
  await turnToNext('07:15');
  const bens = await openApp(ben);
  for (const name of ['More', 'Switch to List View']) await press(bens, name);
  await makeMedicine(bens, ['Anna Berg']);
  await expectHeld({ anna: ['08:15 Medicine'] });

  await openContacts(app);
  await openRow(app, /^Ben Okoro/);
  await openRow(app, /^Alarms in Common\s*1/);
  await expect(alarmIn(app, 'Medicine')).toBeVisible();
  await press(app, 'Back');
  for (const name of ['Block Contact', 'Yes']) await press(app, name);
  await expectHeld({ anna: [] });
  for (const name of ['Unblock Contact', 'Yes']) await press(app, name);
  await expectHeld({ anna: ['08:15 Medicine'] });
  await press(app, 'Back');

  await openRow(app, /^Cleo Martin/);
  await openRow(app, /^Cleo Martin\s*Added manually/);
  await rename(app, ' ');
  for (const name of ['Save', 'OK']) await press(app, name);
  await rename(app, 'Sis');
  await press(app, 'Save');
  await openRow(app, /^Sis\s*Added manually/);
  await press(app, 'Back');
  for (const name of ['Remove Contact', 'Yes']) await press(app, name);
  await expect(app.getByText('1 Quorel contact')).toBeVisible();
  await expect(app.getByText('Sis')).toBeHidden();
});

test('who is in the phone book is invited by a message that the user sends, and who was invited gets a name and goes', async ({
  page,
  newHouse,
}) => {
  const [anna, dora] = await openPhones(page, newHouse, 'anna', 'dora');
  const number = await dora.evaluate(() => window.phone.number);
  await anna.evaluate((text) => {
    const { phoneBook } = window.phone.modules;
    const [name, none] = [{ familyName: '', middleName: '' }, { hasBirthday: false }];
    phoneBook.set([{ ...name, ...none, givenName: 'Dora', phoneNumbers: [{ label: 'home', number: text }] }]);
    window.phone.set({ permissions: { READ_CONTACTS: 'granted' } });
  }, number);
  const app = await openApp(anna);
  await openContacts(app);
  await press(app, '1 other contact');
  await expect(app.getByText(`${number} (home)`)).toBeVisible();
  await press(app, 'Invite');
  const message = anna.getByRole('textbox', { name: 'Message' });
  await expect(message).toHaveValue(/^Hello Dora, /);
  expect(await dora.evaluate(() => window.phone.messages())).toEqual([]);
  await press(anna, 'Send');
  await expect.poll(() => dora.evaluate(() => window.phone.messages().length)).toBe(1);
  for (const name of ['Close', 'Back']) await press(name === 'Close' ? anna : app, name);

  for (const name of ['Add Contact', 'New Contact']) await press(app, name);
  await app.getByLabel('Contact Name').fill('Dora');
  await app.getByPlaceholder('Enter phone number of the contact').fill(number.slice(2));
  await press(app, 'Save');
  const invited = (name: string) => app.getByRole('link', { name: new RegExp(`^${name}`) });
  await tap(invited('Dora'));
  await rename(app, 'Dora B.');
  await press(app, 'Save');
  await tap(invited('Dora B.'));
  await press(app, 'Remove Contact');
  await expect(invited('Dora')).toBeHidden();
  await expect(app.getByText('1 Quorel contact')).toBeVisible(); // Ben was in the phone book before
});
