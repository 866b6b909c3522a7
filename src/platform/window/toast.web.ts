import { remote } from '../link';
import type { ToastService } from '../services';

export const toast: ToastService = remote('toast');
