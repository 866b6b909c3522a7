/** Background tasks that wait for the app to run them. */
export type Task = {
  name: string;
  data: unknown;
  begin(run: (data: unknown) => Promise<unknown>): void;
  fail(why: string): void;
};

const LIMIT = 30_000;

export function makeTask(name: string, data: unknown): { task: Task; result: Promise<unknown> } {
  const { promise, resolve, reject } = Promise.withResolvers<unknown>();
  let isBegun = false;
  const fail = (why: string): void => reject(new Error(why));
  const task: Task = {
    name,
    data,
    begin(run) {
      if (isBegun) return;
      isBegun = true;
      const limit = setTimeout(fail, LIMIT, `The task ${name} took more than ${LIMIT / 1000} s.`);
      run(data)
        .then(resolve, (error: unknown) =>
          fail(error instanceof Object && 'message' in error ? String(error.message) : String(error)),
        )
        .finally(() => clearTimeout(limit));
    },
    fail,
  };
  return { task, result: promise };
}
