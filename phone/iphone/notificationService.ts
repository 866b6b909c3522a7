/** The requests of an iPhone, as the app calls them. */
import type { RequestService } from '../../src/platform/services.ts';
import type { Iphone } from './iphone.ts';
import type { makePermissions } from '../services/permissions.ts';
import type { Shade } from '../screens/shade.ts';

/** Alerts are critical only where the app may notify at all. */
const CRITICAL = ['POST_NOTIFICATIONS', 'CRITICAL_ALERTS'];

export function makeRequestService(
  { requests, badge }: Iphone,
  permissions: ReturnType<typeof makePermissions>,
  shade: Shade,
): RequestService {
  return {
    setCategories: async (categories) => requests.setCategories(categories),
    getPending: async () => [...requests.all()],
    add: async (request) => requests.add(request),
    remove: async (ids) => requests.remove(ids),
    async getShown() {
      return shade.all().flatMap(({ id, target }) => {
        if (target.to === 'messages') return [];
        return { id, data: target.to === 'alarm' ? target.payload : target.data };
      });
    },
    removeShown: async (ids) => ids.forEach(shade.remove),
    getBadge: async () => badge.get(),
    setBadge: async (count) => badge.set(count),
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
