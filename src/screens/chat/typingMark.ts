import { limits } from '../../core/limits';

/** Takes the mark of somebody who types off again: a while after the last letter, and now and then in between. */
export function createTypingMark(takeOff: () => void) {
  let quiet: ReturnType<typeof setTimeout> | undefined;
  let longest: ReturnType<typeof setTimeout> | undefined;

  /** At once, if there is one. */
  function flush(): void {
    if (longest === undefined) {
      return;
    }
    clearTimeout(quiet);
    clearTimeout(longest);
    longest = undefined;
    takeOff();
  }

  function prolong(): void {
    clearTimeout(quiet);
    quiet = setTimeout(flush, limits.resetUserIsTypingInterval);
    longest ??= setTimeout(flush, limits.maxResetUserIsTypingInterval);
  }

  return { prolong, flush };
}
