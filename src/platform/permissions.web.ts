import { remote } from './link';
import type { PermissionService } from './services';

export const permissions: PermissionService = remote('permissions');
