import { remote } from './link';
import type { ShareService } from './services';

export const share: ShareService = remote('share');
