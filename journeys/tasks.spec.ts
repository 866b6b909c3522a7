import { expect, type Frame, type Locator } from '@playwright/test';
import { openAnnas } from './friends.ts';
import { openApp, openPhones, press, slide, test } from './house.ts';

const openTasks = (app: Frame) => app.getByRole('tab', { name: 'Tasks' }).click();
const fieldIn = (app: Frame): Locator => app.getByRole('textbox', { name: 'Type to add task' });
const readTasks = (app: Frame) =>
  app
    .getByRole('checkbox')
    .evaluateAll((boxes) => boxes.map((box) => `${box.ariaChecked === 'true' ? '✓' : ''}${box.ariaLabel}`));
const expectTasks = (app: Frame, ...tasks: string[]) => expect.poll(() => readTasks(app)).toEqual(tasks);

/** Enter at the end of the text adds the task, and the field waits for the next one. */
async function add(app: Frame, ...names: string[]): Promise<void> {
  for (const name of names) {
    await fieldIn(app).fill(name);
    await fieldIn(app).press('Enter');
    await expect(fieldIn(app)).toHaveValue('');
  }
}

test('tasks are kept on the tab and on pages of their own', async ({ page, newHouse }) => {
  const [phone] = await openPhones(page, newHouse, 'anna');
  const app = await openAnnas(phone, newHouse);
  await openTasks(app);
  await expect(app.getByText('Tasks and Task Lists')).toBeVisible();
  await press(app, 'OK');
  await expect(app.getByText(/^Add tasks using the input box/)).toBeVisible();
  await add(app, 'Milk', 'Bread', 'Stamps');
  await app.getByRole('checkbox', { name: 'Bread' }).click();
  await expectTasks(app, 'Stamps', '✓Bread', 'Milk');

  await app.getByRole('button', { name: 'Milk' }).click();
  const dialog = app.getByRole('dialog', { name: 'Edit task' });
  await expect(dialog.getByRole('button', { name: 'Save' })).toBeDisabled();
  await dialog.getByRole('textbox').fill('Oat milk');
  await press(app, 'Save');
  await expectTasks(app, 'Stamps', '✓Bread', 'Oat milk');

  // A short slide is none, and does not press what stands in the row.
  await slide(app.getByRole('button', { name: 'Stamps' }), 60);
  await slide(app.getByRole('button', { name: 'Stamps' }), 150);
  await expect(app.getByText('Delete Stamps?')).toBeVisible();
  await press(app, 'Yes');
  await app.getByRole('checkbox', { name: 'Bread' }).press('Delete');
  await expect(app.getByText('Delete Bread?')).toBeVisible();
  await press(app, 'No');
  await expectTasks(app, '✓Bread', 'Oat milk');
  await press(app, 'More');
  await press(app, 'Hide Completed Tasks');
  await expectTasks(app, 'Oat milk');

  await press(app, 'New Task List');
  await expect(app.getByRole('textbox', { name: 'Title' })).toBeFocused();
  await page.keyboard.type('Holiday'); // in place of "untitled"
  await add(app, 'Passport', 'Sun hat');
  await app.getByRole('checkbox', { name: 'Passport' }).click();
  await phone.evaluate(() => window.phone.app.close());

  const again = await openApp(phone);
  await openTasks(again);
  await expectTasks(again, 'Oat milk');
  const holiday = again.getByRole('button', { name: 'Holiday' });
  await expect(holiday).toContainText('2 tasks, 1 completed');
  await holiday.click();
  await press(again, 'More');
  await press(again, 'Reset Completed Tasks');
  await press(again, 'Yes');
  await expectTasks(again, 'Sun hat', 'Passport');
  await add(again, ...'12345678');
  await page.setViewportSize({ width: 400, height: 480 });
  await expect(async () => {
    await again.getByRole('checkbox', { name: 'Passport' }).scrollIntoViewIfNeeded(); // the list may still be on its way to 8
    await expect(again.getByRole('checkbox', { name: '8' })).not.toBeInViewport({ timeout: 500 });
  }).toPass();
  await add(again, 'Book');
  await expect(again.getByRole('checkbox', { name: 'Book' })).toBeInViewport({ ratio: 1 });
  const stored = () => JSON.stringify(newHouse.database.read(['checklists'], 'backend'));
  await expect.poll(stored).toContain('Book');

  // Another phone of hers deletes the list while its page is open.
  const lists = newHouse.database.read(['userInfos', 'user-anna', 'checklists'], 'backend');
  const names = Object.keys(lists as object).map((id) => [
    id,
    newHouse.database.read(['checklists', id, 'name'], 'backend'),
  ]);
  const [id] = names.find(([, name]) => name === 'Holiday') ?? [];
  newHouse.database.write([], { [`checklists/${id}`]: null }, 'backend');
  await expect(again.getByRole('heading', { name: 'Task List' })).toBeHidden();
  await expect(holiday).toBeHidden();
});
