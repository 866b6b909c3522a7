import { incidentAnswerPath, userFieldPath } from '../../../src/model/paths.ts';
import { clock } from '../../clock.ts';
import { readAlarmsWith } from './alarms.ts';
import { failure, idOf, malformed, success, type Operation } from '../operation.ts';
import { read } from '../read.ts';

/**
 * Somebody has answered the alarm that an organisation's own system raised for an incident. Kept for that system: who,
 * and when first.
 */
export const handleAlertIncidentAcknowledged: Operation = {
  async run({ enterpriseAccountId, alertId, incidentId, acknowledgedAt }, { uid }, { db }) {
    const [account, alert, incident] = [idOf(enterpriseAccountId), idOf(alertId), idOf(incidentId)];
    if (!account || !alert || !incident) return malformed();
    const isAsked = (await readAlarmsWith(db, uid)).some(
      ({ enterpriseAlertIncident: raised }) =>
        raised?.enterpriseAccountId === account && raised.alertId === alert && raised.incidentId === incident,
    );
    if (!isAsked) return failure('NOT_ALLOWED', 'You take no part in this incident.');

    const name = String((await read(db, userFieldPath(uid, 'name'))) ?? '');
    const time = typeof acknowledgedAt === 'number' ? Math.min(acknowledgedAt, clock.now()) : clock.now();
    await db
      .ref(incidentAnswerPath(account, alert, incident, uid))
      .transaction((known: unknown) => known ?? { name, acknowledgedAt: time });
    return success();
  },
};
