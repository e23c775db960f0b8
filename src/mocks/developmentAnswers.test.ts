/*
 * Checks, through the api functions that the application itself calls, the sample answers that
 * depend on earlier calls, on the request or on the page address. The tests steer them by changing
 * the shared runtimeFlags and typedSearchParams in place.
 */
import {manuallyAddBankAccountv2, updateManualPaymentSource} from '#/api/bankAccounts';
import {getIncome} from '#/api/credit';
import {checkMFACode} from '#/api/verification';
import {BankAccountVerificationStatus} from '#/constants/bankAccountVerification';
import {runtimeFlags} from '#/services/runtimeFlags';
import {typedSearchParams} from './chosenPersona';

// Only the flags are set again before each test; typedSearchParams keeps what a test wrote into
// it.
beforeEach(() => {
  Object.assign(runtimeFlags, {PROD: false, PERSONA: '209'});
});

test('a list of answers starts over after its last, and with a new persona', async () => {
  const asksForUpdate = async () => (await getIncome()).shouldUpdate;
  expect([await asksForUpdate(), await asksForUpdate(), await asksForUpdate()]).toEqual([true, false, true]);
  // Three calls leave a list of two at its second answer, so persona 210 would begin with false if
  // the position were not reset.
  runtimeFlags.PERSONA = '210';
  expect([await asksForUpdate(), await asksForUpdate()]).toEqual([true, false]);
});

test('some codes are refused as the back-end would refuse them', async () => {
  await expect(checkMFACode({code: '410410', phone: '1'})).rejects.toEqual({status: 410});
  await expect(checkMFACode({code: '123456', phone: '1'})).resolves.toHaveProperty('token');
});

test('the page address chooses what the check of a typed bank account finds', async () => {
  const account = {
    accountNumber: '1234567',
    confirmAccountNumber: '1234567',
    nickname: 'Mine',
    ownerName: 'Ada',
    routingNumber: '540153776',
  };
  const {MustUploadDocumentsToVerify, NoData} = BankAccountVerificationStatus;

  // Has to come before the assignments below: without a giactErrorCode the account is simply
  // accepted.
  await expect(manuallyAddBankAccountv2(account)).resolves.toMatchObject({paymentSource: {lastFour: '4567'}});

  typedSearchParams.giactErrorCode = NoData;
  await expect(manuallyAddBankAccountv2(account)).resolves.toEqual({verificationStatus: NoData});
  // The same code now succeeds, because account type and bank name together make up for the data
  // that the check lacks.
  const bank = {bankAccountType: 'savings', institutionName: 'My Bank'} as const;
  await expect(manuallyAddBankAccountv2({...account, ...bank})).resolves.toMatchObject({
    paymentSource: {depositoryType: 'savings', institutionName: 'My Bank'},
  });

  typedSearchParams.giactErrorCode = MustUploadDocumentsToVerify;
  await expect(manuallyAddBankAccountv2(account)).rejects.toMatchObject({
    status: 422,
    body: {verificationStatus: MustUploadDocumentsToVerify, bankAccountId: 12354},
  });
});

// lastFour is not part of the request, so it can only come from the persona's record 998.
test('a renamed bank account keeps the rest of its record', async () => {
  await expect(updateManualPaymentSource({id: 998, nickname: 'Ours'})).resolves.toMatchObject({
    paymentSource: {id: 998, lastFour: '6748', nickname: 'Ours'},
  });
});
