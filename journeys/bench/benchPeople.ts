/** The pages of people, with as many contacts as anybody has. */
import type { Frame, Page } from '@playwright/test';
import { measureLetter } from './benchPicker.ts';
import { press } from '../house.ts';

const NUMBERS = 5000;

export type Times = { opening: number; letters: number[] };

/** From a tap on what holds the one text until the other has been painted. */
const measureOpening = (app: Frame, tapped: string, shown: string): Promise<number> =>
  app.evaluate(
    async ([link, text]) => {
      const nextFrame = () => new Promise((done) => requestAnimationFrame(() => setTimeout(done)));
      const holds = (element: Element, part = '') => element.textContent?.includes(part);
      const began = performance.now();
      [...document.querySelectorAll<HTMLElement>('[role=tab], [role=button]')]
        .find((element) => holds(element, link))
        ?.click();
      while (!holds(document.body, text)) await nextFrame();
      await nextFrame();
      return performance.now() - began;
    },
    [tapped, shown],
  );

async function measureSearch(app: Frame, texts: string[]): Promise<number[]> {
  await press(app, 'Search');
  const search = app.getByRole('textbox', { name: 'Search' });
  const times: number[] = [];
  for (const text of texts) times.push(await measureLetter(search, text));
  return times;
}

/** Takes an app whose contacts were not open yet. */
export async function benchContacts(app: Frame): Promise<Times> {
  const opening = await measureOpening(app, 'Contacts', 'Contact 0');
  const letters = await measureSearch(app, ['1', '19', '199', '1999']);
  await app.getByText('Contact 1999').waitFor();
  await press(app, 'Cancel');
  return { opening, letters };
}

/** Everybody in the phone book can be invited. */
export function fillPhoneBook(page: Page): Promise<void> {
  return page.evaluate((count) => {
    window.phone.set({ permissions: { READ_CONTACTS: 'granted' } });
    window.phone.modules.phoneBook.set(
      Array.from({ length: count }, (_, place) => ({
        givenName: 'Entry',
        middleName: '',
        familyName: String(place),
        phoneNumbers: [{ label: 'mobile', number: `+1202${5_550_000 + place}` }],
        hasBirthday: false,
      })),
    );
  }, NUMBERS);
}

/** Takes an app that shows the contacts. */
export async function benchInvitations(app: Frame): Promise<Times> {
  const link = 'Over 100 other contacts';
  await app.getByText(link).waitFor(); // the phone book is read a little after the start
  const opening = await measureOpening(app, link, `${NUMBERS} other contacts`);
  const letters = await measureSearch(app, ['4', '49', '499', '4999']);
  await app.getByText('Entry 4999').waitFor();
  await press(app, 'Back');
  return { opening, letters };
}
