/** The alarms that ring, one after the other, from their first sound to the answer. */
import type { RingRequest } from '../../src/platform/modules.ts';
import { actionOf, snoozeLengthOf, type Answer } from './answers.ts';
import type { Memory } from '../memory.ts';
import { LATEST_RING, type HeldRing, type Rings } from './rings.ts';

export type RingingAlarm = {
  ring: RingRequest;
  since: number;
  /** How often it has snoozed by itself for this occurrence since somebody was there. */
  snoozes?: number | undefined;
};

export type Ringing = ReturnType<typeof openRinging>;

const DEFAULT_DURATION = 60_000;

type Surroundings = {
  memory: Memory;
  now(): number;
  rings: Rings;
  /** Fills what a ring request leaves open. */
  complete(ring: RingRequest): RingRequest;
  /** Has the first alarm of the queue shown and sounded; nothing when there is none. */
  show(alarm: RingingAlarm | undefined, snoozes: number): void;
  /** Runs the app's background task for an answer. */
  tellApp(action: ReturnType<typeof actionOf>): Promise<unknown>;
  /** Nobody answered, and it will not ring again by itself. */
  miss(ring: RingRequest): void;
};

export function openRinging({ memory, now, rings, complete, show, tellApp, miss }: Surroundings) {
  /** Kept, so that an alarm goes on ringing after a reload. */
  let queue = memory.read<RingingAlarm[]>('ringing', []);
  /** "alarm id:occurrence" to the time of the answer, until the app knows of it. */
  const answers = new Map(Object.entries(memory.read<Record<string, number>>('answers', {})));

  const keepAnswers = (): void => memory.write('answers', Object.fromEntries(answers));
  const change = (alarms: RingingAlarm[]): void => {
    const [first, ...rest] = alarms;
    const isNewFirst = first?.ring !== queue[0]?.ring;
    // The others wait for their turn: each rings its full time.
    queue = first && isNewFirst ? [{ ...first, since: now() }, ...rest] : alarms;
    memory.write('ringing', queue);
    if (isNewFirst) showFirst();
  };
  const showFirst = (): void => show(queue[0], queue[0]?.snoozes ?? 0);
  const endOf = ({ ring, since }: RingingAlarm): number => since + (ring.ringtoneDuration || DEFAULT_DURATION);

  const snooze = async (ring: RingRequest, snoozes?: number): Promise<void> => {
    const start = now();
    const fireDate = start + snoozeLengthOf(ring);
    rings.put({ ...ring, fireDate, repeat: '', repeatType: '' }, 'snooze', { snoozedAt: start, snoozes });
    await tellApp(actionOf(ring, 'snooze', start, snoozes !== undefined));
  };

  const settle = async (ring: RingRequest): Promise<void> => {
    const key = `${ring.alarmId}:${ring.occurrenceDate ?? ring.alarmDate}`;
    answers.set(key, now());
    keepAnswers();
    const isSnoozed = (held: HeldRing): boolean =>
      held.slot === 'snooze' && held.ring.alarmId === ring.alarmId && held.ring.occurrenceDate === ring.occurrenceDate;
    if (rings.all().some(isSnoozed)) rings.drop(ring.alarmId, 'snooze');
    await tellApp(actionOf(ring, 'done', now()));
    answers.delete(key); // the app has it now
    keepAnswers();
  };

  const end = (alarm: RingingAlarm): void => {
    const { ring, snoozes = 0 } = alarm;
    change(queue.filter((other) => other !== alarm));
    const isLate = now() - endOf(alarm) > LATEST_RING; // the phone was switched off meanwhile
    const isSnoozed =
      ring.autoSnooze === 'true' && !isLate && (ring.autoSnoozeCount < 0 || snoozes < ring.autoSnoozeCount);
    if (!isSnoozed) return miss(ring);
    void snooze(ring, snoozes + 1).catch(() => {}); // a snooze the app has not heard of still rings
  };

  return {
    start(request: RingRequest, snoozes?: number): void {
      const others = queue.filter(({ ring }) => ring.alarmId !== request.alarmId);
      change([...others, { ring: complete(request), since: now(), snoozes }]);
    },
    /** Answers the alarm on the phone's own screen. Settles once the app has dealt with the answer. */
    async answer(answer: Answer): Promise<void> {
      const [alarm, ...rest] = queue;
      if (!alarm) return;
      change(rest);
      if (answer === 'snooze') await snooze(alarm.ring);
      else if (answer === 'done') await settle(alarm.ring);
    },
    /** Somebody has dealt with the alarm in the app or elsewhere. */
    stop(alarmId: string): void {
      const others = queue.filter(({ ring }) => ring.alarmId !== alarmId);
      if (others.length < queue.length) change(others);
    },
    showFirst,
    all: (): readonly RingingAlarm[] => queue,
    /** When the alarm that sounds falls silent. */
    next: (): number => (queue[0] ? endOf(queue[0]) : Infinity),
    endOverdue(): void {
      while (queue[0] && endOf(queue[0]) <= now()) end(queue[0]);
    },
    /** The answers that the app has not heard of. Whoever asks takes them over. */
    takeAnswers(): Record<string, number> {
      const taken = Object.fromEntries(answers);
      answers.clear();
      keepAnswers();
      return taken;
    },
  };
}
