import {activateModal} from '#/actions/creators';
import {ModalName} from '#/constants/modalNames';
import {copy} from '#/copy/copy';
import {creditScoreSelector} from '#/selectors/creditScore';
import {isOperationInFlightSelector} from '#/selectors/operations';
import {Spacing} from '#/view/components/layout/Spacing';
import {ModalBody, ModalHeader, ModalRow, ModalSheet} from '#/view/components/sheetParts/ModalLayout';
import {Text} from '#/view/components/text/Text';
import {useAppDispatch, useAppSelector} from '#/view/hooks/store';
import {CreditScoreFactors} from './CreditScoreFactors';
import {Disclaimers} from './Disclaimers';
import {Score} from './Score';
import {TRACKING_LOCATION} from './tracking';

/** What makes up the member's credit score, and who has worked it out. */
export function CreditScoreFactorsModalContainer({cancelAction}: {cancelAction: () => void}) {
  const dispatch = useAppDispatch();
  const {creditScoreFactors, delta, reportPullDate, vantageScore} = useAppSelector(creditScoreSelector);
  const isLoading = useAppSelector(state => isOperationInFlightSelector(state, 'getCreditScoreFactors'));
  if (!vantageScore) return null;
  return (
    <ModalSheet>
      <ModalHeader
        left={<Spacing left={2} />}
        right={
          <ModalHeader.Icon
            iconName="ic_x"
            onPress={cancelAction}
            tracking={{location: TRACKING_LOCATION, trigger: 'close'}}
          />
        }
        title={copy.creditScore.title}
      />
      <ModalBody>
        <ModalRow style={{justifyContent: 'center'}} thin>
          <Score reportPullDate={reportPullDate} vantageScore={vantageScore} vantageScoreDelta={delta} />
        </ModalRow>
        {creditScoreFactors?.length > 0 && (
          <ModalRow style={{alignItems: 'stretch'}} thin verticalizeContent>
            <Spacing bottom={2}>
              <Text accessibilityRole="header" weight="thick">
                {copy.creditScore.keyFactorsTitle}
              </Text>
            </Spacing>
            <CreditScoreFactors creditScoreFactors={creditScoreFactors} isLoading={isLoading} />
          </ModalRow>
        )}
        <ModalRow borderBottomWidth="0px" thin>
          <Disclaimers onPress={() => dispatch(activateModal({modalName: ModalName.vantageScore}))} />
        </ModalRow>
        <Spacing bottom={1.5} />
      </ModalBody>
    </ModalSheet>
  );
}
