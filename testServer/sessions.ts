import {randomUUID} from 'node:crypto';
import {failingCodes} from '#/mocks/failingCodes';
import {unsignedToken} from '#/mocks/fixtures/tokens';
import type {Member, Members} from './members';
import {Refusal} from './refusal';

/** Words after a "+" in the e-mail address that change how its member signs in. */
type SignInTag = 'blocked' | 'last-attempt' | 'mfa' | 'must-reset';

interface Session {
  member: Member;
  /** A verification code is still missing; until then every other call is refused. */
  needsCode: boolean;
}

/**
 * Sign-ins and their tokens. An address such as "persona-201+mfa@ex.test" asks for a code after the password,
 * "+blocked" and "+must-reset" refuse, and "+last-attempt" leaves no attempt after a wrong password.
 */
export function createSessions(members: Members) {
  const sessions = new Map<string, Session>();

  function open(member: Member, needsCode: boolean, claims: object = {}) {
    const phone = (member.records.user as {phone?: string}).phone;
    const token = unsignedToken({
      uuid: member.uuid,
      jti: randomUUID(),
      ...(!needsCode && {vem: [member.email], vph: [phone]}),
      ...claims,
    });
    sessions.set(token, {member, needsCode});
    return {token};
  }

  return {
    /** Whose request it is, by the token or by the credentials of a sign-in. */
    emailOf: (authorization = '') =>
      sessions.get(authorization.replace('Bearer ', ''))?.member.email ??
      readCredentials(authorization).email,

    signIn(authorization = '') {
      const {email, password} = readCredentials(authorization);
      const has = (tag: SignInTag) => email.includes(`+${tag}`);
      if (has('blocked')) throw new Refusal(403, {error: 'Access forbidden'});
      if (has('must-reset')) throw new Refusal(401, {hasMoreAttempts: false, mustResetPassword: true});
      const member = members.find(email);
      if (member?.password !== password) {
        throw new Refusal(401, {hasMoreAttempts: !has('last-attempt'), mustResetPassword: false});
      }
      return open(member, has('mfa'));
    },

    /** A staff member's session in the name of the member whose address the link's token is. */
    impersonate(linkToken: string) {
      const member = members.find(linkToken);
      if (!member) throw new Refusal(401);
      return open(member, false, {impersonator: 'Sam Staff'});
    },

    checkCode(session: Session, code: string) {
      const status = failingCodes[code];
      if (status) throw new Refusal(status);
      return open(session.member, false);
    },

    sessionOf(authorization = ''): Session {
      const session = sessions.get(authorization.replace('Bearer ', ''));
      if (!session) throw new Refusal(401, {error: 'Sign in first'});
      return session;
    },

    /** Every token is refused from now on. */
    endAll: () => sessions.clear(),
  };
}

function readCredentials(authorization: string) {
  const [, credentials = ''] = authorization.split('Basic ');
  const [email = '', ...password] = Buffer.from(credentials, 'base64').toString('utf8').split(':');
  return {email, password: password.join(':')};
}

export type Sessions = ReturnType<typeof createSessions>;
