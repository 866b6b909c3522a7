/** What an iPhone keeps in place of an alarm clock. */
import type { NotificationRequest, RequestService } from '../src/platform/services.ts';
import type { Memory } from './memory.ts';

export function makeRequests(memory: Memory): RequestService {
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
    mayBeCritical: async () => true,
    askToBeCritical: async () => true,
  };
}
