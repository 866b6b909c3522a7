/** The sign-in routes that the official client asks for. */
import { TOKEN_LIFETIME, type Session, type Tokens } from './tokens.ts';

interface Answer {
  status: number;
  json: unknown;
}

const refuse = (message: string): Answer => ({
  status: 400,
  json: { error: { code: 400, message, errors: [{ message, domain: 'global', reason: 'invalid' }] } },
});

const routes: Record<string, (tokens: Tokens, body: Record<string, unknown>) => Answer> = {
  '/identitytoolkit.googleapis.com/v1/accounts:signInWithCustomToken': (tokens, { token }) => {
    const session = tokens.signIn(String(token));
    if (!session) return refuse('INVALID_CUSTOM_TOKEN');
    const { idToken, refreshToken } = session;
    return { status: 200, json: { idToken, refreshToken, expiresIn: String(TOKEN_LIFETIME), isNewUser: false } };
  },

  '/identitytoolkit.googleapis.com/v1/accounts:lookup': (tokens, { idToken }) => {
    const user = tokens.user(String(idToken));
    if (!user) return refuse('TOKEN_EXPIRED');
    const signedInAt = String(user.signedInAt * 1000);
    const account = { localId: user.uid, customAuth: true, lastLoginAt: signedInAt, createdAt: signedInAt };
    return { status: 200, json: { users: [account] } };
  },

  '/securetoken.googleapis.com/v1/token': (tokens, { grant_type: grant, refresh_token: token }) => {
    const session = grant === 'refresh_token' ? tokens.refresh(String(token)) : null;
    return session ? { status: 200, json: refreshed(session) } : refuse('TOKEN_EXPIRED');
  },
};

const refreshed = ({ uid, idToken, refreshToken }: Session & { uid: string }): unknown => ({
  id_token: idToken,
  access_token: idToken,
  refresh_token: refreshToken,
  expires_in: String(TOKEN_LIFETIME),
  token_type: 'Bearer',
  user_id: uid,
});

export function answerSignIn(tokens: Tokens, path: string, body: Record<string, unknown>): Answer {
  const route = Object.hasOwn(routes, path) ? routes[path] : undefined;
  return route ? route(tokens, body) : refuse('OPERATION_NOT_ALLOWED');
}
