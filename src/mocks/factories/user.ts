import {CreditLineUpgradeStatus} from '#/constants/card';
import {relativeStartOfToday as today} from '#/constants/dates';
import type {CreditLineUpgrade, UserState} from '#/reducers/root/user';
import {RecordFactory} from '../recordFactory';

/** The member whom all personas show. */
export const sampleMember = {
  address1: '1200 Example Avenue',
  address2: '',
  city: 'San Diego',
  email: 'jordan.sample@tovra.example',
  firstName: 'Jordan',
  lastName: 'Sample',
  middleInitial: 'T',
  phone: '6195550123',
  stateCode: 'CA',
  suffix: 'Jr',
  zipCode: '92101',
};

export const CreditLineUpgradeFactory = new RecordFactory<CreditLineUpgrade>(() => ({
  expirationDate: today.add.days(17),
  offeredLimitMax: 1500,
  offeredLimitMin: 1000,
  originalLimit: 700,
  status: CreditLineUpgradeStatus.NOT_STARTED,
  upgradedLimit: null,
}));

/** The member as the store keeps them, with the stages of a new account as traits. */
export class UserStateFactory extends RecordFactory<UserState> {
  static defineWithDefaultParams() {
    return new UserStateFactory(() => ({
      ...sampleMember,
      authToken: null,
      canChangeAddress: true,
      confirmToken: null,
      creditLineUpgrade: CreditLineUpgradeFactory.build(),
      dateCreated: today.sub.months(5),
      hasDeclaredBankruptcy: false,
      i2cCustomerId: '1000200030004000',
      isAuthTokenValid: true,
      isOnboarded: true,
      onboardingProgress: null,
      onboardingStep: null,
      referralLink: null,
      requiresIdentityCheck: false,
    }));
  }

  firstMonth() {
    return this.params({canChangeAddress: false, dateCreated: today.sub.weeks(2)});
  }

  requiresIdentityCheck() {
    return this.params({requiresIdentityCheck: true});
  }

  notOnboarded() {
    return this.firstMonth().params({isOnboarded: false});
  }
}

export const userStateFactory = UserStateFactory.defineWithDefaultParams();
