import { createPlayedStorage } from './playedStorage';
import { createTextStorage } from './textStorage';

export const StorageManager = createTextStorage(createPlayedStorage(localStorage));
