import { remote } from '../link';
import type { BackgroundRunService } from '../services';

export const backgroundRun: BackgroundRunService = remote('backgroundRun');
