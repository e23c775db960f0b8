import type {MFAChannel} from '#/constants/signIn';
import {loadDevelopmentAnswers} from '#/mocks/loadDevelopmentAnswers';
import {mockRequest} from '#/mocks/mockSwitch';
import {apiResources} from '#/services/apiResources';
import {HttpMethod} from '#/services/http';
import type {SuccessAnswer, TokenAnswer} from './authentication';
import {callBackEnd, noAnswer} from './callBackEnd';

/** Sends a code: to the member `uuid` at sign-in, to `phone` when a phone number is verified. */
export const sendMFACode = (values: {channel: MFAChannel; uuid?: string; phone?: string | null}) =>
  callBackEnd<void>({apiResource: apiResources.mfa, method: HttpMethod.Post, payload: values}, noAnswer);

interface SignInCode {
  channel: MFAChannel;
  code: string;
  uuid: string;
  deviceUuid?: string | null;
}

/** Checks the code of a sign-in. */
export const checkMFACodeUUID = ({channel, code, uuid, deviceUuid}: SignInCode) =>
  checkCode({channel, code, uuid, device_uuid: deviceUuid ?? ''});

/** Checks the code sent to the member's phone number. */
export const checkMFACode = ({code, phone}: {code: string; phone: string}) => checkCode({code, phone});

const checkCode = (paramsObject: {code: string; [name: string]: string}) =>
  callBackEnd<TokenAnswer>(
    // A code counts once.
    {apiResource: apiResources.mfa, isChange: true, method: HttpMethod.Get, paramsObject},
    async () => (await loadDevelopmentAnswers()).mockMFACode(paramsObject.code),
  );

/** `success` is true when the member has to verify their identity. */
export const memberRequiresIdentityCheck = () =>
  callBackEnd<SuccessAnswer>({apiResource: 'api/verify-member-requires-idv/v2', method: HttpMethod.Get}, () =>
    mockRequest('memberRequiresIdentityCheck'),
  );

export const saveMemberIdentityCheck = (payload: object) =>
  callBackEnd<SuccessAnswer>(
    {apiResource: apiResources.saveMemberIdentityCheck, method: HttpMethod.Post, payload},
    () => mockRequest('saveMemberIdentityCheck'),
  );
