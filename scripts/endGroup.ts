import { spawnSync, type ChildProcess } from 'node:child_process';

export const isWindows = process.platform === 'win32';

/** Ends a process and all that it has started. It must be `detached`, but for Windows: then it has a group of its own. */
export function endGroup({ pid }: ChildProcess): void {
  if (!pid) return;
  if (isWindows) spawnSync('taskkill', ['/pid', String(pid), '/t', '/f']);
  else {
    try {
      process.kill(-pid, 'SIGTERM');
    } catch {
      // It has ended already.
    }
  }
}
