import { getReason } from '../../cloud/getReason';
import { logEvent } from '../../cloud/FirebaseProxy';
import { TICKET_TYPES } from '../../core/constants/account';
import { UserAnalyticsEvents } from '../../core/constants/analytics';
import { I18n } from '../../core/I18n';
import { logError } from '../../core/LogUtils';
import { isStringAnEmailId } from '../../core/texts/StringUtils';
import { updatePendingFeedback, updatePendingProblem } from '../../state/actions/conversations';
import type { AsyncAction } from '../../state/store';
import { createSupportTicket } from '../../sync/account/tickets';
import { getUserId } from '../../sync/line/currentUser';
import { saveUserEmail } from '../../sync/user/userRecord';
import { showNews } from '../../ui/dialogs/alerts';

/** What tells the two apart. Each has its draft under its name. */
export const ticketKinds = {
  feedback: {
    type: TICKET_TYPES.GENERAL_FEEDBACK,
    label: 'feedback',
    placeholder: 'enterFeedback',
    missing: 'specifyFeedback',
    failure: 'cantSendFeedback',
    event: UserAnalyticsEvents.SEND_FEEDBACK,
    keepDraft: updatePendingFeedback,
  },
  problem: {
    type: TICKET_TYPES.PROBLEM_REPORT,
    label: 'describeProblem',
    placeholder: undefined,
    missing: 'specifyProblem',
    failure: 'cantSubmitProblem',
    event: UserAnalyticsEvents.REPORT_PROBLEM,
    keepDraft: updatePendingProblem,
  },
} as const;

export type TicketKind = keyof typeof ticketKinds;

type Ticket = { kind: TicketKind; text: string; email: string; extras?: string | undefined };

/** What is missing before it can be sent. */
export function findProblems({ kind, text, email }: Ticket): string[] {
  return [
    ...(text === '' ? [I18n.t(ticketKinds[kind].missing)] : []),
    ...(email === '' ? [I18n.t('specifyEmailId')] : []),
    ...(email !== '' && !isStringAnEmailId(email) ? [I18n.t('specifyValidEmailId')] : []),
  ];
}

/** Whether the makers have it. Otherwise the user is told why it was not taken, and the draft comes back. */
export const sendTicket =
  ({ kind, text, email: typed, extras }: Ticket): AsyncAction<Promise<boolean>> =>
  async (dispatch, getState) => {
    const { type, failure, event, keepDraft } = ticketKinds[kind];
    const uid = getUserId();
    const email = typed.trim();
    dispatch(keepDraft('')); // whoever opens the form again would send the same twice
    try {
      const taken = dispatch(createSupportTicket(type, email, text, extras));
      void logEvent(event);
      await taken;
    } catch (error) {
      logError(error, 'Unable to send a ticket');
      const writtenSince = getState().pendingConversationMessages[kind];
      dispatch(keepDraft(writtenSince ? `${text}\n${writtenSince}` : text));
      showNews({ title: I18n.t(failure), message: getReason(error), buttons: [{ text: I18n.t('ok') }] });
      return false;
    }
    saveUserEmail(uid, email);
    return true;
  };
