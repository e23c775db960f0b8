import type {uploadFileToPresignedS3Url} from '#/api/uploadFile';
import {BankAccountVerificationStatus as Status} from '#/constants/bankAccountVerification';
import {apiResources} from '#/services/apiResources';
import {outsideServices} from '#/services/outsideServices';
import {testBackEnd} from '#/testing/testBackEnd';
import {testMember, until} from '#/testing/testStore';

/** Bank accounts that members type in, and the documents for them, in the real store against a back-end over HTTP. */

/** Node has no `XMLHttpRequest`; with it, uploads have a test of their own. */
jest.mock('#/api/uploadFile', () => ({
  async uploadFileToPresignedS3Url({fields, file, url}: Parameters<typeof uploadFileToPresignedS3Url>[0]) {
    const body = new FormData();
    for (const [name, value] of Object.entries(fields)) body.append(name, value);
    body.append('file', file as File);
    const answer = await fetch(url, {body, method: 'POST'});
    if (!answer.ok) throw {body: await answer.text(), status: answer.status};
  },
}));

const server = testBackEnd();
const app = testMember();

beforeEach(async () => {
  await until(() => app.state().meta.boundaryOperations.paymentSources.status === 'SUCCESS');
});

const ACCOUNT = 'api/v2/bank-account';
const add = () =>
  app.submit('manuallyAddAccount', {
    accountNumber: '000123456789',
    bankAccountType: '',
    confirmAccountNumber: '000123456789',
    institutionName: '',
    nickname: 'Rent',
    ownerName: 'Jordan Sample',
    routingNumber: '540153776',
  });
const answerNext = (rule: object) =>
  server.control.addRule({method: 'POST', path: ACCOUNT, times: 1, ...rule});
const rentAccounts = () =>
  Object.values(app.state().paymentSources.paymentSources).filter(({nickname}) => nickname === 'Rent');

const GENERIC = "That didn't work. Please try again.";
const cannotBeUsed = {data: {errorCode: Status.GovFinancialInstitution}, formError: GENERIC};
const unclear = {data: {errorCode: Status.Undefined}, formError: GENERIC};
const findings: [keyof typeof Status, object][] = [
  ['Undefined', unclear],
  ['InvalidRoutingNumber', {fieldErrors: {routingNumber: 'Routing number is not valid.'}}],
  ['InvalidRoutingNumberFormat', {fieldErrors: {routingNumber: 'Routing number is not valid.'}}],
  [
    'InvalidAccountNumber',
    {
      fieldErrors: {
        accountNumber: 'Routing and/or account number is incorrect.',
        confirmAccountNumber: 'Routing and/or account number is incorrect.',
        routingNumber: 'Routing and/or account number is incorrect.',
      },
    },
  ],
  [
    'InvalidAccountNumberFormat',
    {
      fieldErrors: {
        accountNumber: 'Account number entered incorrectly.',
        confirmAccountNumber: 'Account number entered incorrectly.',
      },
    },
  ],
  ['AccountClosed', {formError: 'This account cannot be added because it is closed.'}],
  ['NonDepositoryAccount', cannotBeUsed],
  ['AmexCheck', cannotBeUsed],
  ['NegativeAccount', cannotBeUsed],
  ['BadAccountsList', cannotBeUsed],
  ['GovFinancialInstitution', cannotBeUsed],
  [
    'AccountRisky',
    {
      formError: 'Account cannot be added because it is frozen. Please unfreeze the account and try again.',
    },
  ],
  [
    'InsufficientFundsOrRisky',
    {formError: 'Account does not have enough money in it to be added right now.'},
  ],
  ['PrepaidDebit', {formError: 'Prepaid debit accounts cannot be used for payments.'}],
  ['AlreadyTried', {formError: "You've tried this account and it can't be added."}],
  ['NoData', unclear],
  [
    'MustUploadDocumentsToVerify',
    {
      data: {
        bankAccountId: 7,
        errorCode: Status.MustUploadDocumentsToVerify,
        institutionName: 'My Bank',
        lastFour: '6789',
      },
    },
  ],
];

test.each(findings)('the back-end finds %s', async (name, rejection) => {
  const body = {verificationStatus: Status[name], bankAccountId: 7, institutionName: 'My Bank'};
  answerNext({status: 422, body});
  await expect(add()).rejects.toEqual(rejection);
  expect(rentAccounts()).toEqual([]);
});

test.each([
  [{status: 429, body: {verificationStatus: Status.AccountClosed}}, /too many times/],
  [{status: 409}, /already added/],
  [{status: 500}, GENERIC],
  [{status: 0}, GENERIC],
  [{status: 200, body: '<html>Please wait</html>'}, GENERIC],
])('a call that ends in %j adds nothing', async (rule, formError) => {
  answerNext(rule);
  await expect(add()).rejects.toEqual({formError: expect.stringMatching(formError)});
  expect(rentAccounts()).toEqual([]);
});

test('a bank that the back-end does not know is asked for, whatever status the answer has', async () => {
  answerNext({status: 200, body: {verificationStatus: Status.NoData}});
  await expect(add()).rejects.toEqual({data: {errorCode: Status.NoData}});
  answerNext({status: 200, body: {verificationStatus: Status.AccountClosed}});
  await expect(add()).rejects.toEqual({formError: expect.stringContaining('closed')});
});

test('an account whose answer gets lost is there all the same, once', async () => {
  answerNext({isAnswerLost: true});
  await add();
  expect(rentAccounts()).toMatchObject([{lastFour: '6789'}]);
  expect(server.requestsOf(ACCOUNT)).toHaveLength(1);
});

test('one that nobody could find then is there once the next try is told so', async () => {
  await server.atRest();
  answerNext({isAnswerLost: true});
  server.control.addRule({method: 'GET', path: apiResources.paymentSources, status: 503, times: 1});
  await expect(add()).rejects.toEqual({formError: GENERIC});
  answerNext({status: 409});
  await expect(add()).rejects.toEqual({formError: expect.stringMatching(/already added/)});
  await until(() => rentAccounts().length === 1);
});

test('an account can be paid from at once, though its answer lacks what that takes', async () => {
  answerNext({changes: {paymentSource: {accountNumberToken: null}}});
  await add();
  expect(rentAccounts()).toMatchObject([{accountNumberToken: expect.any(String), lastFour: '6789'}]);
});

test('what leaves the device besides the request names no account', async () => {
  const captureException = jest.fn();
  outsideServices.sentryInterface = {...outsideServices.sentryInterface, captureException} as never;
  answerNext({status: 400, body: {accountNumber: '000123456789'}});
  await expect(add()).rejects.toEqual({formError: GENERIC});
  await add();
  expect(captureException).toHaveBeenCalled();
  const reported = [...captureException.mock.calls.flat().map(String), ...app.track.mock.calls.flat()];
  // Ports and identifiers may hold the last four digits by chance.
  expect(JSON.stringify(reported)).not.toMatch(/\b6789\b(?!-)|456789|540153776/);
});

const {generateDocUploadUrl: GRANT, reportDocUploadSuccess: REPORT} = apiResources;
const file = new File(['%PDF'], 'My statement.PDF', {type: 'application/pdf'});
const send = () => app.submit('bankAccountVerificationDocument', {bankAccountId: 7, file, image: null});

test('a document goes to the file store under a new name, and the back-end hears of it', async () => {
  await send();
  const fileName = expect.stringMatching(/^\d+\.PDF$/);
  const info = {bankAccountId: 7, fileName, fileSize: 4, fileType: 'application/pdf'};
  expect(server.requestsOf(GRANT)[0]?.body).toEqual(info);
  expect(server.requestsOf('uploads')[0]?.body).toContain('%PDF');
  expect(server.requestsOf(REPORT)[0]?.body).toEqual({bankAccountId: 7});
});

const TOO_LARGE = 'This file is too large. Please choose a smaller one.';
const WRONG_KIND = 'We can’t take this kind of file. Please choose a picture or a PDF.';

test.each([
  [GRANT, {status: 413}, TOO_LARGE],
  [GRANT, {status: 415}, WRONG_KIND],
  [GRANT, {status: 200, body: {}}, GENERIC],
  ['uploads', {status: 400, body: '<Error><Code>EntityTooLarge</Code></Error>'}, TOO_LARGE],
  ['uploads', {status: 403, body: 'Policy Condition failed: ["starts-with", "$Content-Type"]'}, WRONG_KIND],
  ['uploads', {status: 0}, GENERIC],
  [REPORT, {status: 500}, GENERIC],
])(
  'when %s answers %j the form says why, and the next attempt begins anew',
  async (path, rule, formError) => {
    server.control.addRule({path, times: 1, ...rule});
    await expect(send()).rejects.toEqual({formError});
    await send();
    expect(server.requestsOf(GRANT)).toHaveLength(2);
  },
);
