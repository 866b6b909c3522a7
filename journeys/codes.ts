/** How a phone number is proven. */
import { expect, type Frame } from '@playwright/test';
import { press, tap } from './house.ts';

export const numberField = (app: Frame) => app.getByPlaceholder('Enter your phone number');

/** Waits for the alert and closes it, as a screen reader does: quick taps on the buttons of two alerts count as one. */
export async function expectAlert(app: Frame, text: string, button = 'OK'): Promise<void> {
  await expect(app.getByText(text)).toBeVisible();
  await tap(app.getByRole('button', { name: button, exact: true }));
  await expect(app.getByText(text)).toBeHidden();
}

export async function sendCode(app: Frame): Promise<void> {
  await press(app, 'Continue');
  await press(app, 'OK');
}

/** The code in the latest message on the phone, once there are so many. */
export async function readCode(phone: Frame, messages = 1): Promise<string> {
  const read = () => phone.evaluate(() => window.phone.messages().map(({ text }) => /\d{4}/.exec(text)?.[0] ?? ''));
  await expect.poll(async () => (await read()).length).toBe(messages);
  return (await read()).at(-1) ?? '';
}

export async function enterCode(app: Frame, code: string): Promise<void> {
  await app.getByLabel('code below: 1').fill(code);
  await press(app, 'Continue');
}
