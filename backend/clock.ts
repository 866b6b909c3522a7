/** The one time for the backend and all the phones it plays; tests and the settings drawer turn it forward. */
export const clock = {
  turned: 0,
  now: (): number => Date.now() + clock.turned,
};
