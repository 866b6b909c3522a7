/** What an iPhone keeps in place of an alarm clock. */
import type { NotificationRequest, RequestService } from '../src/platform/services.ts';
import type { Memory } from './memory.ts';
import type { makePermissions } from './permissions.ts';

/** Alerts are critical only where the app may notify at all. */
const CRITICAL = ['POST_NOTIFICATIONS', 'CRITICAL_ALERTS'];

export function makeRequests(memory: Memory, permissions: ReturnType<typeof makePermissions>): RequestService {
  const read = (): NotificationRequest[] => memory.read<NotificationRequest[]>('requests', []);
  return {
    async setCategories(categories) {
      memory.write('categories', categories);
    },
    getPending: async () => read(),
    async add(request) {
      memory.write('requests', [...read().filter(({ id }) => id !== request.id), request]);
    },
    async remove(ids) {
      memory.write(
        'requests',
        read().filter(({ id }) => !ids.includes(id)),
      );
    },
    getBadge: async () => memory.read('badge', 0),
    async setBadge(count) {
      memory.write('badge', count);
    },
    async mayBeCritical() {
      const needed = await Promise.all(CRITICAL.map(permissions.check));
      return needed.every((status) => status === 'granted');
    },
    async askToBeCritical() {
      for (const name of CRITICAL) if ((await permissions.request(name)) !== 'granted') return false;
      return true;
    },
  };
}
