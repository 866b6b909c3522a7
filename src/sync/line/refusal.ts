import { auth } from '../../cloud/FirebaseProxy';
import { isUnanswered } from '../../cloud/unanswered';

/** One question for all that failed together. */
let check: Promise<boolean> | undefined;

async function checkSignIn(): Promise<boolean> {
  try {
    return Boolean(await auth().currentUser?.getIdToken(true));
  } catch {
    return false;
  } finally {
    check = undefined;
  }
}

/** The backend has said no, which counts only if it was reached and knows who asks. */
export async function isRefusal(failure: unknown): Promise<boolean> {
  if (isUnanswered(failure)) {
    return false;
  }
  check ??= checkSignIn();
  return check;
}
