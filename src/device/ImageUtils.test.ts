import { beforeEach, expect, test, vi } from 'vitest';
import type { PermissionStatus, Picture } from '../platform/services';
import type { MenuEntry } from '../ui/ContextMenu';
import { showImagePicker } from './ImageUtils';

const PICTURE: Picture = { size: 1000, path: 'file:///photo.jpg' };

type System = { version: number; known: PermissionStatus; answer: PermissionStatus; picked: Picture | null };
const usual: System = { version: 33, known: 'granted', answer: 'granted', picked: PICTURE };
const system = { ...usual };
/** Everything that happened, in order. */
let events: string[] = [];
let menu: readonly MenuEntry[] = [];

vi.mock('../platform/device', () => ({ device: { getSystemVersion: () => system.version } }));
vi.mock('../platform/permissions', () => ({
  permissions: {
    check: async () => system.known,
    request: async (permission: string) => {
      events.push(`ask for ${permission}`);
      return system.answer;
    },
  },
}));
vi.mock('../platform/media/pictures', () => {
  const open = (what: string) => async (quality: number) => {
    events.push(`${what} ${quality}`);
    return system.picked;
  };
  return { pictures: { takePhoto: open('camera'), choosePhoto: open('library') } };
});
vi.mock('../ui/ContextMenu', () => ({ ContextMenu: { show: (entries: readonly MenuEntry[]) => (menu = entries) } }));
vi.mock('../ui/dialogs/alerts', () => ({ showAlert: (title: string) => events.push(title) }));
vi.mock('../ui/phone/settings', () => ({ openAppSettings: () => {} }));

async function choose(label: string): Promise<string[]> {
  showImagePicker(
    ({ path }) => events.push(path),
    () => events.push('deleted'),
    true,
  );
  menu.find(({ text }) => text === label)?.onPress();
  await new Promise((resolve) => setTimeout(resolve));
  return events;
}

beforeEach(() => {
  events = [];
  Object.assign(system, usual);
});

test.each<[what: string, label: string, given: Partial<System>, expected: string[]]>([
  ['allowed', 'Take Photo', {}, ['camera 0.2', PICTURE.path]],
  ['asked first', 'Take Photo', { known: 'denied' }, ['ask for CAMERA', 'camera 0.2', PICTURE.path]],
  ['refused', 'Take Photo', { known: 'denied', answer: 'blocked' }, ['ask for CAMERA', "Can't Take Photo"]],
  ['refused for good before', 'Choose From Library', { known: 'blocked', version: 32 }, ["Can't Open Photo Library"]],
  [
    'Android asks for nothing since it lets people choose by itself',
    'Choose From Library',
    { known: 'blocked' },
    ['library 0.2', PICTURE.path],
  ],
  [
    'and asked before',
    'Choose From Library',
    { known: 'denied', version: 32 },
    ['ask for READ_EXTERNAL_STORAGE', 'library 0.2', PICTURE.path],
  ],
  ['backed out', 'Choose From Library', { picked: null }, ['library 0.2']],
  ['deleted', 'Delete', {}, ['deleted']],
])('%s', async (_what, label, given, expected) => {
  Object.assign(system, given);
  expect(await choose(label)).toEqual(expected);
});

test.each([
  [false, ['Take Photo', 'Choose From Library']],
  [true, ['Take Photo', 'Choose From Library', 'Delete']],
])('with a picture there: %s, the menu offers %j', (canDelete, expected) => {
  showImagePicker(vi.fn(), vi.fn(), canDelete);
  expect(menu.map(({ text }) => text)).toEqual(expected);
});
