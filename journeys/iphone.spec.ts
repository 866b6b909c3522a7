import { expect, type Frame } from '@playwright/test';
import type { NotificationRequest } from '../src/platform/services.ts';
import { openPhones, test } from './house.ts';

const MINUTE = 60_000;

async function openIphone(phone: Frame): Promise<void> {
  await phone.evaluate(() =>
    window.phone.set({ os: 'ios', permissions: { POST_NOTIFICATIONS: 'granted', CRITICAL_ALERTS: 'granted' } }),
  );
}

/** Leaves a request with the phone in so many minutes. */
const request = (phone: Frame, id: string, minutes: number, change: Partial<NotificationRequest> = {}) =>
  phone.evaluate(
    ([name, ahead, more]) => {
      const { clock, modules } = window.phone;
      const fireDate = clock.now() + ahead;
      const data = { alarmId: name, type: 'alarm', alarmType: 'Personal', isForPreReminder: false };
      const texts = { title: name, subtitle: 'Rings', body: '', sound: 'melody.caf', category: 'i_am_up' };
      return modules.requests.add({ id: name, fireDate, ...texts, data, ...more } as NotificationRequest);
    },
    [id, minutes * MINUTE, change] as const,
  );

test('a closed iPhone shows each request at its minute', async ({ page, house }) => {
  const [phone] = await openPhones(page, house, 'ivy');
  await openIphone(phone);
  await phone.evaluate(() =>
    window.phone.modules.requests.setCategories({ i_am_up: [{ identifier: 'i_am_up_action', title: 'Done' }] }),
  );
  await request(phone, 'Tea', 10);
  await request(phone, 'Walk', 25);
  await phone.evaluate(() => window.phone.modules.requests.setBadge(3));
  const start = await phone.evaluate(() => window.phone.clock.now());
  await phone.evaluate(() => window.phone.clock.turnTo(window.phone.clock.now() + 3600_000));
  const rung = await phone.evaluate(() => window.phone.iphone.rung);
  expect(rung.map(({ id, at }) => [id, Math.round((at - start) / 60_000)])).toEqual([
    ['Tea', 10],
    ['Walk', 25],
  ]);
  await page.screenshot({ path: '/tmp/iphone-seam.png' });
  await expect(phone.getByText('Walk')).toBeVisible();
});
