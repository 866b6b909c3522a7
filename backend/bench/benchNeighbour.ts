/** Asks the backend for something small again and again, in a thread of its own, where no attacker's work delays it. */
import { parentPort, workerData } from 'node:worker_threads';
import { call } from './benchHouse.ts';

const { port, folder, idToken } = workerData;
let longest = 0;

parentPort?.on('message', () => {
  parentPort?.postMessage(longest);
  longest = 0;
});

while (true) {
  const asked = performance.now();
  await call(port, folder, 'anna', 'findDeletedAlarms', { alarmIds: '["a"]' }, idToken);
  longest = Math.max(longest, performance.now() - asked);
}
