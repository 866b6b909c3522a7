import { remote } from '../link';
import type { CalendarService } from '../services';

export const calendar: CalendarService = remote('calendar');
