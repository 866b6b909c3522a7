/** Starts the app's script afresh. What the phone stores stays. */
export const restart = async (): Promise<void> => {
  const { reloadAppAsync } = await import('expo');
  await reloadAppAsync();
};
