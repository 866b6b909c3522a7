import type { Auth } from 'firebase/auth';
import type { Functions } from 'firebase/functions';
import {
  uploadBytes,
  type FirebaseStorage,
  type StorageReference,
  type UploadMetadata,
  type UploadResult,
} from 'firebase/storage';
import type { AnalyticsEvent, AnalyticsParameters } from '../core/constants/analytics';
import { logError, logMessage } from '../core/LogUtils';
import { phone } from '../core/phone';
import { session } from '../model/session';
import { cloudFunctions, fileStorage, firebaseApp, firebaseAuth } from './firebase';

/** The official module loads a script from the internet, so only a project that asks for it gets it. */
async function sendEvent(name: AnalyticsEvent, parameters: AnalyticsParameters): Promise<boolean> {
  if (phone.countEvent) {
    phone.countEvent(name, parameters);
    return true;
  }
  if (!phone.build.firebase?.measurementId) {
    return false;
  }
  const analytics = await import('firebase/analytics');
  if (!(await analytics.isSupported())) {
    return false;
  }
  analytics.logEvent<string>(analytics.getAnalytics(firebaseApp), name, parameters);
  return true;
}

/** Nobody waits for it or handles its failure, so it never fails. */
export async function logEvent(name: AnalyticsEvent, parameters: AnalyticsParameters = {}): Promise<void> {
  try {
    if (!(await sendEvent(name, parameters))) {
      logMessage(`${name} ${JSON.stringify(parameters)}`);
    }
  } catch (error) {
    logError(error, 'Unable to log an event', name);
  }
}
session.logEvent = (name) => void logEvent(name);

export function storage(): FirebaseStorage {
  return fileStorage;
}

export function auth(): Auth {
  return firebaseAuth;
}

export function functions(): Functions {
  return cloudFunctions;
}

/** `filePath` is the address of a file on the phone, or of one that the page holds. */
export async function putFile(
  reference: StorageReference,
  filePath: string,
  metadata?: UploadMetadata,
): Promise<UploadResult> {
  const file = await fetch(filePath);
  return uploadBytes(reference, await file.blob(), metadata);
}
