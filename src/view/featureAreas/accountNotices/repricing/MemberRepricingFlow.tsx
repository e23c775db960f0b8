import {useEffect, useEffectEvent} from 'react';
import {Platform, View} from 'react-native';
import {setRoute} from '#/actions/creators';
import {createProductInteraction} from '#/actions/requests';
import {productInteractionNames, productInteractionTypes} from '#/constants/productInteractions';
import {routerPaths} from '#/constants/routerPaths';
import {copy} from '#/copy/copy';
import type {RootState} from '#/reducers/root/types';
import {shouldShowActivation} from '#/selectors/memberRepricingDecision';
import {isOperationFinishedSelector} from '#/selectors/operations';
import {locationModifierDataSelector} from '#/selectors/router';
import {userFullNameSelector} from '#/selectors/user';
import {browserTab} from '#/services/browserTab';
import {CenteredView} from '#/view/components/layout/CenteredView';
import {CreditCard} from '#/view/components/pictures/CreditCard';
import {Text} from '#/view/components/text/Text';
import {CardDetails} from '#/view/components/widgets/CardDetails';
import {useAppDispatch, useAppSelector} from '#/view/hooks/store';
import {AccountNoticeLayout} from '../AccountNoticeLayout';

const {accountNoticeCard: texts, memberRepricingScreen} = copy.memberRepricing;

/** Tells once that the member's card has been replaced by one of another programme. */
export function MemberRepricingFlow() {
  const dispatch = useAppDispatch();
  const isDue = useAppSelector(shouldShowActivation);
  const isDecided = useAppSelector(isNoticeDecidedSelector);
  const exitTo = useAppSelector(locationModifierDataSelector)?.exitTo ?? routerPaths.overview;
  const isPointless = isDecided && !isDue;
  const leave = useEffectEvent(() => dispatch(setRoute(exitTo)));
  useEffect(() => {
    // The browser's back key leads here again.
    if (isPointless) leave();
  }, [isPointless]);
  if (!isDue) return null;

  const dismiss = () => {
    dispatch(setRoute(exitTo));
    dispatch(
      createProductInteraction({
        lastInteractionType: productInteractionTypes.COMPLETED,
        name: productInteractionNames.VMQ_MEMBER_VIEWED_ACTIVATION,
      }),
    );
  };
  return (
    <AccountNoticeLayout
      buttons={[
        {
          color: 'black',
          onPress: dismiss,
          testID: 'onboarding-action',
          text: texts.dismiss,
          tracking: {location: 'ACCOUNT_NOTICE', trigger: 'VMQ_IS_IN_MEMBER_REPRICING'},
        },
      ]}
      header={memberRepricingScreen.title}
      title={texts.activationTitle}
    >
      <MemberRepricingAccountNotice />
    </AccountNoticeLayout>
  );
}

/** All that decides on the notice has been answered. */
const isNoticeDecidedSelector = (state: RootState) =>
  (['getCardProgram', 'getFeatureFlags', 'getProductInteractions'] as const).every(name =>
    isOperationFinishedSelector(state, name),
  );

function MemberRepricingAccountNotice() {
  const fullName = useAppSelector(userFullNameSelector);
  useEffect(() => browserTab.close, []);
  return (
    <>
      <View style={{gap: 16}}>
        <Text color="darkGray">{texts.activationDescription}</Text>
        <Text color="darkGray">{texts.activationDescription2}</Text>
      </View>
      <CenteredView>
        <CreditCard.Front fullName={fullName ?? ''} variant="fullSize" />
      </CenteredView>
      <CardDetails size={Platform.OS === 'web' ? 'medium' : 'medSmall'} />
    </>
  );
}
