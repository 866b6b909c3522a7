import { remote } from '../link';
import type { PhoneBookService } from '../services';

export const phoneBook: PhoneBookService = remote('phoneBook');
