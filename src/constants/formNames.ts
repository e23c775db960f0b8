/** Every form that submits through the store. The name chooses the background task that does the work. */
export const FormName = {
  address: 'address',
  bankAccountVerificationDocument: 'bankAccountVerificationDocument',
  cashbackRedemption: 'cashbackRedemption',
  changePassword: 'changePassword',
  editAutopay: 'editAutopay',
  editAutopayWithCustomAmount: 'editAutopayWithCustomAmount',
  editEmailAddress: 'editEmailAddress',
  email: 'email',
  incomeUpdate: 'incomeUpdate',
  login: 'login',
  loginWithMfaForm: 'loginWithMfaForm',
  manuallyAddAccount: 'manuallyAddAccount',
  newPassword: 'newPassword',
  paymentSources: 'paymentSources',
  projectedPaymentSourcePicker: 'projectedPaymentSourcePicker',
  schedulePayment: 'schedulePayment',
  submitAppFeedback: 'submitAppFeedback',
  verifyContactInfo: 'verifyContactInfo',
} as const;

export type FormName = (typeof FormName)[keyof typeof FormName];
