import {apiResources as api} from '#/services/apiResources';
import type {Members} from '../members';
import type {Sessions} from '../sessions';

interface OpenCall {
  authorization: string | undefined;
  host: string;
  query: Record<string, string>;
  // biome-ignore lint/suspicious/noExplicitAny: each call has a body of its own
  body: any;
}

const passed = {feedback: null, passed: true};

/**
 * What is answered without a session. The token of an e-mailed link is the member's address here, and any link
 * whose token begins with "expired" is.
 */
export function openRoutes(
  members: Members,
  sessions: Sessions,
): Record<string, (call: OpenCall) => unknown> {
  const signIn = ({authorization}: OpenCall) => sessions.signIn(authorization);
  const checkCode = ({authorization, query}: OpenCall) =>
    sessions.checkCode(sessions.sessionOf(authorization), query.code ?? '');

  return {
    [`GET ${api.login}`]: signIn,
    [`POST ${api.login}`]: signIn,
    // The one call that a session without its second factor may make.
    [`GET ${api.mfa}`]: checkCode,
    [`POST ${api.mfa}`]: ({authorization}) => void sessions.sessionOf(authorization),
    [`POST ${api.impersonateToken}`]: ({body}) => sessions.impersonate(body.token),

    [`POST ${api.accountSetup}`]: () => ({success: true}),
    [`POST ${api.forgotPassword}`]: () => ({success: true}),
    [`GET ${api.resetToken}`]: ({query}) => ({factorTokenVerified: !query.token?.startsWith('expired')}),
    [`POST ${api.setPassword}`]: ({body}) => {
      const member = body.token && members.find(body.token);
      if (member) member.password = body.newPassword;
      return {passwordUpdateSuccess: Boolean(member), isNewUser: false};
    },
    [`GET ${api.passwordPolicy}`]: () => ({policies: {length: '', regex: ''}}),
    [`POST ${api.passwordPolicy}`]: () => ({
      checks: {length: passed, regex: passed},
      passed: true,
      tier: 'very_strong',
    }),

    [`GET ${api.getServiceStatus}`]: () => ({values: [['INACTIVE', '', '', '']]}),
    [`GET ${api.getMinSupportedVersion}`]: () => ({
      packageJsonVersion: '1.0.0',
      minSupportedRuntimeVersion: '1.0.0',
    }),

    [`POST ${api.generateDocUploadUrl}`]: ({authorization, host, body}) => {
      sessions.sessionOf(authorization);
      return {
        docUploadResponse: {
          data: {fields: {key: body.fileName, 'Content-Type': body.fileType}, url: `http://${host}/uploads`},
        },
      };
    },
    'POST uploads': () => undefined,
  };
}
