import type { Checklist, ChecklistBefore, ChecklistItem } from '../records/checklist.ts';
import { pickChanges } from '../records/compare.ts';

const mapTasks = ({ items }: Checklist) => new Map(items.map((task) => [task.id, task]));

/** What a change of a list leaves behind. */
export function lookBack(before: Checklist, now: Checklist): ChecklistBefore {
  const [earlier, later] = [mapTasks(before), mapTasks(now)];
  const tasks: ChecklistBefore['tasks'] = {};
  for (const id of new Set([...earlier.keys(), ...later.keys()])) {
    const [was, is] = [earlier.get(id), later.get(id)];
    if (was !== is) {
      tasks[id] = was ? pickChanges(is ?? was, was) : null;
    }
  }
  const { items: _all, ...list } = before;
  return { ...list, tasks };
}

/** Of two changes in a row: the list before the first. */
export function joinBefore(first: ChecklistBefore, second: ChecklistBefore): ChecklistBefore {
  const tasks = { ...second.tasks };
  for (const [id, task] of Object.entries(first.tasks)) {
    tasks[id] = task && { ...tasks[id], ...task };
  }
  return { ...first, tasks };
}

/** The list as it was. Of tasks that were removed since only the ids are known. */
export function goBack(now: Checklist, { tasks, ...list }: ChecklistBefore): Checklist {
  const present = mapTasks(now);
  const removed = Object.keys(tasks).filter((id) => tasks[id] && !present.has(id));
  return {
    ...list,
    items: [
      ...now.items.filter(({ id }) => tasks[id] !== null).map((task) => ({ ...task, ...tasks[task.id] })),
      ...removed.map((id): ChecklistItem => ({ id, order: 0, name: '', checked: false })),
    ],
  };
}
