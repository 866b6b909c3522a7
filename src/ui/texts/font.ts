import { phone } from '../../core/phone';

/** iPhones use their own font. */
export const fontFamily = phone.os === 'android' ? 'Roboto' : undefined;
