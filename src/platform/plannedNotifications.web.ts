import { remote } from './link';
import type { RequestService } from './services';

export const requests: RequestService = remote('requests');
