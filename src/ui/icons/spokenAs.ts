import { phone } from '../../core/phone';

/** For a drawing that says something: the words in its place. iPhones leave out whatever is not marked. */
export const spokenAs = (label: string) =>
  ({ role: 'img', 'aria-label': label, accessible: phone.os === 'ios' }) as const;
