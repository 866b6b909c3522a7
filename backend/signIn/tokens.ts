/** Sign-in tokens of the local backend. They live in real time: a turned clock signs nobody out. */
import { createHmac, timingSafeEqual } from 'node:crypto';
import type { Auth } from '../rules/rules.ts';
import { isBranch } from '../database/tree.ts';

/** One kind never passes for another. */
type Kind = 'custom' | 'id' | 'refresh';
type Claims = Record<string, unknown>;

export interface Session {
  idToken: string;
  refreshToken: string;
}

export interface SignedIn extends Auth {
  /** In seconds. */
  signedInAt: number;
  expires: number;
}

/** In seconds. */
export const TOKEN_LIFETIME = 3600;

const encode = (value: unknown): string => Buffer.from(JSON.stringify(value)).toString('base64url');
const decode = (text: string): unknown => JSON.parse(Buffer.from(text, 'base64url').toString());

export class Tokens {
  readonly #project: string;
  readonly #key: string;
  readonly #validSince: (uid: string) => number;
  #latest = 0;

  /** `validSince`: sign-ins of a user before that time (in seconds) are void. */
  constructor(project: string, key: string, validSince: (uid: string) => number) {
    this.#project = project;
    this.#key = key;
    this.#validSince = validSince;
  }

  /**
   * In seconds, each later than the last: a sign-in and what ends it can fall into one millisecond. Later, too, than what
   * ended the user's sign-ins: the machine's clock may have been put back since.
   */
  now(uid: string): number {
    this.#latest = Math.max(Date.now() / 1000, Math.max(this.#latest, this.#validSince(uid)) + 0.000_001);
    return this.#latest;
  }

  /** The app exchanges it for a session at once. */
  custom(uid: string, claims: Claims = {}): string {
    return this.#sign('custom', { uid, claims, exp: this.now(uid) + TOKEN_LIFETIME });
  }

  signIn(customToken: string): (Session & { uid: string }) | null {
    const { uid, exp, claims } = this.#open('custom', customToken) ?? {};
    if (typeof uid !== 'string' || typeof exp !== 'number') return null;
    if (exp - TOKEN_LIFETIME < this.#validSince(uid)) return null;
    return { uid, ...this.#session(uid, this.now(uid), claims) };
  }

  refresh(refreshToken: string): (Session & { uid: string }) | null {
    const claims = this.#open('refresh', refreshToken);
    if (typeof claims?.uid !== 'string' || typeof claims.signedInAt !== 'number') return null;
    if (claims.signedInAt < this.#validSince(claims.uid)) return null;
    return { uid: claims.uid, ...this.#session(claims.uid, claims.signedInAt, claims.claims) };
  }

  user(idToken: string): SignedIn | null {
    const claims = this.#open('id', idToken);
    const { sub: uid, auth_time: signedInAt, exp: expires } = claims ?? {};
    if (typeof uid !== 'string' || typeof signedInAt !== 'number' || typeof expires !== 'number') return null;
    if (signedInAt < this.#validSince(uid)) return null;
    return { uid, token: claims ?? {}, signedInAt, expires };
  }

  #session(uid: string, signedInAt: number, claims: unknown): Session {
    const now = this.now(uid);
    const idToken = this.#sign('id', {
      ...(isBranch(claims) && claims),
      iss: `https://securetoken.google.com/${this.#project}`,
      aud: this.#project,
      auth_time: signedInAt,
      user_id: uid,
      sub: uid,
      iat: now,
      exp: now + TOKEN_LIFETIME,
      firebase: { identities: {}, sign_in_provider: 'custom' },
    });
    return { idToken, refreshToken: this.#sign('refresh', { uid, signedInAt, claims }) };
  }

  #signature(text: string): Buffer {
    return createHmac('sha256', this.#key).update(text).digest();
  }

  #sign(kind: Kind, claims: Claims): string {
    const text = `${encode({ alg: 'HS256', typ: 'JWT', kid: kind })}.${encode(claims)}`;
    return `${text}.${this.#signature(text).toString('base64url')}`;
  }

  #open(kind: Kind, token: string): Claims | null {
    const [head, body, signature, ...more] = token.split('.');
    if (!head || !body || !signature || more.length > 0) return null;
    const given = Buffer.from(signature, 'base64url');
    const right = this.#signature(`${head}.${body}`);
    if (given.length !== right.length || !timingSafeEqual(given, right)) return null;
    const header = decode(head);
    const claims = decode(body);
    if (!isBranch(header) || header.kid !== kind || !isBranch(claims)) return null;
    return typeof claims.exp === 'number' && claims.exp <= Date.now() / 1000 ? null : claims;
  }
}
