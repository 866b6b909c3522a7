/** An iPhone's notifications, as the app calls for them. */
import type { PlannedNotificationService } from '../../src/platform/services.ts';
import type { Iphone } from './iphone.ts';
import type { makePermissions } from '../services/permissions.ts';
import type { Shade } from '../screens/shade.ts';

/** Alerts are critical only where the app may notify at all. */
const CRITICAL = ['POST_NOTIFICATIONS', 'CRITICAL_ALERTS'];

export function makeNotificationService(
  { planned, badge }: Iphone,
  permissions: ReturnType<typeof makePermissions>,
  shade: Shade,
): PlannedNotificationService {
  return {
    setCategories: async (categories) => planned.setCategories(categories),
    getPending: async () => [...planned.all()],
    add: async (notification) => planned.add(notification),
    remove: async (ids) => planned.remove(ids),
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
