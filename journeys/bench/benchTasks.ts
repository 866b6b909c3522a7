/** How soon a long list of tasks follows a tick. */
import type { Frame } from '@playwright/test';
import type { House } from '../house.ts';

const COUNT = 500;
const ROUNDS = 9;

/** Lists of today sort after this one, which therefore is the default list. */
function addTasks({ database }: Pick<House, 'database'>): void {
  const items = Array.from({ length: COUNT }, (_, order) => {
    const id = `-task-${order}`;
    return [id, { id, order, name: `Task ${order}`, checked: false }];
  });
  const list = { id: '-0', creator: 'user-anna', isDefault: true, items: Object.fromEntries(items) };
  database.write([], { 'checklists/-0': list, 'userInfos/user-anna/checklists/-0': true }, 'backend');
}

/** From the tap until its mark is painted. */
const measureTick = (app: Frame, place: number): Promise<number> =>
  app.evaluate(async (index) => {
    const box = document.querySelectorAll<HTMLElement>('[role=checkbox]')[index];
    const began = performance.now();
    box?.click();
    await new Promise((done) => requestAnimationFrame(() => setTimeout(done)));
    const time = performance.now() - began;
    if (box?.ariaChecked !== 'true') throw new Error('The task was not ticked.');
    return time;
  }, place);

/** Takes an app that shows its tabs. Gives the time of each tick. */
export async function benchTicks(app: Frame, house: Pick<House, 'database'>): Promise<number[]> {
  addTasks(house);
  await app.getByRole('tab', { name: 'Tasks' }).click();
  await app.getByRole('checkbox', { name: `Task ${COUNT - 1}` }).waitFor();
  await app.waitForTimeout(1000);
  const times: number[] = [];
  for (let round = 0; round < ROUNDS; round += 1) {
    times.push(await measureTick(app, round));
    await app.waitForTimeout(500); // the change is stored and sent
  }
  return times;
}
