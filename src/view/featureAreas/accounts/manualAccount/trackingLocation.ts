/** The sheet for typing in a bank account, in the reports. */
export const TRACKING_LOCATION = 'manually_add_bank_account_modal';
