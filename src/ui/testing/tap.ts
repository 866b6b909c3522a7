import { fireEvent, screen, waitFor } from '@testing-library/react-native';

/** Taps on one after the other as soon as it is there, by its words or its name. Of several: the last, which lies on top. */
export async function tap(...labels: string[]): Promise<void> {
  for (const label of labels) {
    const found = await waitFor(() => screen.queryAllByText(label).at(-1) ?? screen.getAllByLabelText(label).at(-1));
    if (found) {
      await fireEvent.press(found);
    }
  }
}
