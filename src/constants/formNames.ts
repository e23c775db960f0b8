/** Every form that submits through the store. The name chooses the background task that does the work. */
export const FormName = {
  address: 'address',
  bankAccountVerificationDocument: 'bankAccountVerificationDocument',
  cashbackRedemption: 'cashbackRedemption',
  changePassword: 'changePassword',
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

/** What a refused submission tells its form. */
export interface FormRejection {
  /** Shown above the whole form. */
  formError?: string;
  /** By the field's name. */
  fieldErrors?: Record<string, string>;
  /** For the form's own handler, such as the reason of a refused code. */
  data?: unknown;
}

/** One submission on its way through the store. The first call of `resolve` or `reject` settles it. */
export interface FormSubmission<Values = unknown, Data = unknown> {
  form?: FormName;
  values: Values;
  data?: Data;
  /** Whether the member is no longer there to see how it went. */
  hasLeft: () => boolean;
  resolve: (result?: unknown) => void;
  reject: (rejection: FormRejection) => void;
}
