import { phone } from '../../core/phone';

export const fontFamily = phone.os === 'android' ? 'Roboto, "Liberation Sans", Arial, sans-serif' : undefined;
