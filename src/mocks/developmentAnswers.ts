/*
 * Builds the sample answers that need more than a fixed record: lists that advance with each call,
 * linked banks that last while the persona stays, refused codes and typed bank accounts. Two
 * pieces of module state, the list positions and the linked banks, belong to one persona at a
 * time; each is renewed when its function is next called under another persona.
 */
import {delay} from 'es-toolkit/promise';
import type {TokenAnswer} from '#/api/authentication';
import type {AddedBankAccountAnswer, DocUploadUrlAnswer, TypedBankAccount} from '#/api/bankAccounts';
import type {PaymentSourcesAnswer} from '#/api/payments';
import {BankAccountVerificationStatus} from '#/constants/bankAccountVerification';
import {HTTPStatusCode, type HttpFailure} from '#/services/http';
import {getPersonaKey, typedSearchParams} from './chosenPersona';
import {failingCodes} from './failingCodes';
import {createLinkedBanks, type LinkedBanks} from './linkedBanks';
import {getIsMockLatency, getPersonaData, mockRequest, randomLatencyInMs} from './mockSwitch';
import {randomId} from './sampleAnswers';

export {getLinkScript, linkPackage} from './linkWindow';
export {payment, saveAutopaySettingsMockResponse, scheduledPayment} from './sampleAnswers';

/**
 * Rejects with the plain failure object, so callers find status and body directly on it.
 */
const refuse = (failure: HttpFailure) => Promise.reject(failure);

const positions = new Map<string, number>();
let personaOfPositions: string | undefined;

/**
 * Some answers of a persona are lists: each call gets the next one, and the first comes after the last. A new
 * persona starts at the first.
 */
export async function nextOfList<Answer>(resource: string): Promise<Answer> {
  await delay(getIsMockLatency() ? randomLatencyInMs() : 0);
  const answers = await getPersonaData<Answer[]>(resource, []);
  // No await stands between here and the storing of the next position, so overlapping calls still
  // take successive answers.
  const persona = String(getPersonaKey());
  if (persona !== personaOfPositions) positions.clear();
  personaOfPositions = persona;
  const position = positions.get(resource) ?? 0;
  // With two answers the position runs 0, 1, 0. An empty list makes it NaN, which finds no answer
  // either, so the call below rejects without a reason.
  positions.set(resource, (position + 1) % answers.length);
  return answers[position] ?? Promise.reject();
}

/**
 * Holds the banks of one persona only: going from 201 to 202 and back to 201 builds them anew.
 */
let linkedBanks: {persona: string; banks: LinkedBanks} | undefined;

/** The linked banks of the persona. Another persona's start anew, as all sample records do. */
export async function getLinkedBanks(): Promise<LinkedBanks> {
  await delay(getIsMockLatency() ? randomLatencyInMs() : 0);
  const persona = String(getPersonaKey());
  if (linkedBanks?.persona !== persona) {
    const banks = createLinkedBanks(await getPersonaData('paymentSources.paymentSources', []));
    linkedBanks = {persona, banks};
  }
  return linkedBanks.banks;
}

export const mockMFACode = (code: string): Promise<TokenAnswer> => {
  // A listed code is refused with its status, as 410410 is with 410; other codes get the sample
  // answer.
  const status = failingCodes[code];
  return status ? refuse({status}) : mockRequest('checkMFACode');
};

/** The page address's `giactErrorCode` chooses what the check of the account finds. */
export async function mockedManuallyAddBankAccountResponse(
  account: TypedBankAccount & {lastFour: string},
): Promise<AddedBankAccountAnswer> {
  const {bankAccountType, institutionName, lastFour, nickname, routingNumber} = account;
  const {NoData, MustUploadDocumentsToVerify} = BankAccountVerificationStatus;
  const verificationStatus = typedSearchParams.giactErrorCode;
  const paymentSource = {
    accountNumberToken: `typed-${lastFour}`,
    depositoryType: 'checking',
    id: randomId(),
    institutionName: 'GIACT Provided Institution Name',
    lastFour,
    nickname,
    routingNumber,
  } as const;

  // Only whole numbers in the address arrive as numbers, so a missing, empty or worded code ends
  // here and the account is accepted.
  if (typeof verificationStatus !== 'number') return {paymentSource};
  if (verificationStatus === NoData) {
    // Both the account type and the bank's name are needed; with just one of them the answer is
    // still NoData.
    return bankAccountType && institutionName
      ? {paymentSource: {...paymentSource, depositoryType: bankAccountType, institutionName}}
      : {verificationStatus: NoData};
  }
  const pendingAccount = {bankAccountId: 12354, institutionName: 'Bank of Tovra'};
  // Any other number is refused with 422. Spreading false adds nothing, so only
  // MustUploadDocumentsToVerify brings the pending account along.
  return refuse({
    status: HTTPStatusCode.UNPROCESSABLE_ENTITY,
    body: {
      verificationStatus,
      ...(verificationStatus === MustUploadDocumentsToVerify && pendingAccount),
    },
  });
}

/** The persona's bank account with its new name. */
export async function mockPaymentSource(change: {
  id?: number;
  nickname: string;
}): Promise<AddedBankAccountAnswer> {
  const {paymentSources} = await mockRequest<PaymentSourcesAnswer>('paymentSources');
  const newSource = {accountId: null, id: randomId(), institutionName: 'Institution Name', lastFour: '1235'};
  // An id that the persona lacks finds nothing, and the answer then holds just the change.
  const known = change.id ? paymentSources.find(({id}) => id === change.id) : newSource;
  return {paymentSource: {...known, ...change} as AddedBankAccountAnswer['paymentSource']};
}

/**
 * Only the type and the name at the end of `key` follow the request. The result is a plain value,
 * not a promise.
 */
export const documentUploadUrl = ({
  fileName,
  fileType,
}: {
  fileName: string;
  fileType: string;
}): DocUploadUrlAnswer => ({
  doc_upload_response: {
    data: {
      fields: {
        AWSAccessKeyId: 'AWSAccessKeyId',
        'Content-Type': fileType,
        acl: 'private',
        key: `00000000-0000-0000-0000-000000000000/test_uploads/123456789/1587056056_${fileName}`,
        policy: 'policy',
        signature: 'signature',
      },
      url: 'https://uploads.tovra.example/',
    },
  },
});
