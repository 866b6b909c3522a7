import AsyncStorage from '@react-native-async-storage/async-storage';
import { createTextStorage } from './textStorage';

/** Texts that the phone keeps for the app, outside the store. */
export const StorageManager = createTextStorage(AsyncStorage);
