export const incomeTexts = {
  income: {incomeUpdatedNotification: 'Account information saved successfully'},
  incomeSettingsCard: {title: 'Annual Income'},
  incomeUpdateCard: {
    buttonCta: 'Review',
    description: 'Has your income changed? You may be eligible for a credit limit increase.',
  },
  incomeUpdateModal: {
    cancelButtonCta: 'Not right now',
    description:
      'Update or confirm your information to help us consider you for credit limit increases and other account benefits.',
    form: {
      annualIncome: 'Annual Income',
      annualIncomeIsRequired: 'Annual Income is required',
      employmentStatus: 'Select Employment Status',
      employmentStatusIsRequired: 'Employment Status is required',
      employmentStatusOptions: {
        employed: 'Employed',
        retired: 'Retired',
        selectAnOption: 'Select an option',
        selfEmployed: 'Self-employed',
        unemployed: 'Unemployed',
      },
      housingCost: 'Monthly Housing Costs',
      housingCostIsRequired: 'Housing Cost is required',
      submitting: 'Saving...',
    },
    /** The legal definition of income. */
    incomeDescription:
      'Income includes yearly salary/wages before taxes, investments, property or retirement. If you’re 21 or older, you may also include income from others if you regularly use that income to pay your expenses. You do not need to disclose alimony, child support or separate maintenance income if you do not want it considered as a basis for repaying this obligation.',
    submitButtonCta: 'Looks good',
  },
  incomeVerification: {
    linkBankAccountBtnText: 'Link your bank account',
    subtext: 'or',
    subtitle1: 'Act immediately to retain full access to the',
    subtitle2: 'benefits of your Tovra account.',
    title1: 'Action required:',
    title2: 'Verify your income',
    uploadDocBtnText: 'Upload a document',
  },
} as const;
