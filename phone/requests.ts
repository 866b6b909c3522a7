/** What an iPhone keeps in place of an alarm clock. */
import type { NotificationRequest, RequestService } from '../src/platform/services.ts';
import type { Memory } from './memory.ts';
import type { Shade } from './shade.ts';

export function makeRequests(memory: Memory, shade: Shade): RequestService {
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
    async getShown() {
      return shade.all().flatMap(({ id, target }) => {
        if (target.to === 'messages') return [];
        return { id, data: target.to === 'alarm' ? target.payload : target.data };
      });
    },
    async removeShown(ids) {
      ids.forEach(shade.remove);
    },
    getBadge: async () => memory.read('badge', 0),
    async setBadge(count) {
      memory.write('badge', count);
    },
    mayBeCritical: async () => true,
    askToBeCritical: async () => true,
    mayRefresh: async () => true,
  };
}
