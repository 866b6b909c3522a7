import type { Reporter, TestModule } from 'vitest/node';

/** Vitest takes it for a success that no test has the title asked for. */
export default class implements Reporter {
  onTestRunEnd(files: readonly TestModule[]): void {
    if (files.some((file) => file.state() !== 'skipped')) return;
    console.error('No test has this name.');
    process.exitCode = 1;
  }
}
