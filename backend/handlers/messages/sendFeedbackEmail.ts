import { TICKET_TYPES } from '../../../src/core/constants/account.ts';
import { isText } from '../../../src/core/guards.ts';
import { phone } from '../../../src/core/phone.ts';
import { cut } from '../../../src/core/texts/StringUtils.ts';
import { waitForTime } from '../../../src/core/Utils.ts';
import { userAlertPath } from '../../../src/model/paths.ts';
import type { ServerAlert } from '../../../src/model/records/systemAlert.ts';
import { clock } from '../../clock.ts';
import type { Services } from '../../services.ts';
import { countForDay } from '../dailyLimit.ts';
import { readAddress } from './mailAddress.ts';
import { failure, malformed, success, type Operation, type Parameters } from '../operation.ts';

const TICKETS_OF_A_SENDER_A_DAY = 20;
/** Far more than anybody types, and room for all that a report tells of an alarm. */
const LONGEST_TEXT = 100_000;
/** Whoever has written has done so, however long the provider takes. */
const PATIENCE = 3000;

/** What the makers are told beside the text. The device's id is not among it: it signs in an account without a number. */
const FIELDS = ['username', 'os', 'osVersion', 'locale', 'device', 'release', 'appState', 'extras'] as const;

const types: unknown[] = Object.values(TICKET_TYPES);

const textsOf = (data: Parameters): Record<string, string> =>
  Object.fromEntries(FIELDS.map((name) => [name, isText(data[name]) ? cut(data[name], LONGEST_TEXT) : '']));

async function nextNumber({ db }: Services): Promise<string> {
  const { snapshot } = await db.ref('ticketCount').transaction((count: number | null) => (count ?? 0) + 1);
  return String(snapshot.val());
}

/** Takes a ticket: what the makers are told is stored before it is mailed, so that no provider can lose it. */
export const sendFeedbackEmail: Operation = {
  async run(data, { uid }, services) {
    const { db, mail } = services;
    const { type, feedback } = data;
    if (!types.includes(type) || !isText(feedback)) return malformed();
    if (!(await countForDay(db, `ticketsOf/${uid}`, TICKETS_OF_A_SENDER_A_DAY))) {
      // Nobody is kept from leaving.
      if (type === TICKET_TYPES.ACCOUNT_DELETION) return success();
      return failure('TOO_MANY_MAILS', 'enoughForToday');
    }

    const ticketId = await nextNumber(services);
    const email = readAddress(data.emailId);
    const told = { uid, type, ...textsOf(data) };
    const text = cut(feedback, LONGEST_TEXT);
    const notice: ServerAlert | null = email ? { type: 'newTicketReceived', data: { ticketId, email } } : null;
    await db.ref().update({
      [`tickets/${ticketId}`]: { ...told, feedback: text, email, createdAt: clock.now() },
      ...(notice && { [userAlertPath(uid, `ticket${ticketId}`)]: JSON.stringify(notice) }),
    });

    const details = Object.entries(told).map(([name, value]) => `${name}: ${value}`);
    const mailed = mail({
      to: phone.build.helpDeskEmail,
      ...(email && { replyTo: email }),
      subject: `Ticket #${ticketId}: ${type}`,
      text: [text, ...details].join('\n\n'),
    }).catch((error: unknown) => console.error(`Ticket #${ticketId} is stored, but was not mailed.`, error));
    await Promise.race([mailed, waitForTime(PATIENCE)]);
    return success();
  },
};
