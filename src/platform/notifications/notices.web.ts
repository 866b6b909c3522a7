import { remote } from '../link';
import type { NoticeService } from '../services';

export const notices: NoticeService = remote('notices');
