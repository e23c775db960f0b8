import {StyleSheet, View} from 'react-native';
import {AmountType} from '#/constants/payments';
import {copy} from '#/copy/copy';
import {useFormContext} from '#/view/components/fields/Form/FormContext';
import {CustomImage} from '#/view/components/pictures/CustomImage';
import {ModalBodyText} from '#/view/components/sheetParts/ModalBodyText';
import {ModalBody, ModalButtonSection, ModalHeader} from '#/view/components/sheetParts/ModalLayout';
import {Headline} from '#/view/components/text/Headline';
import {useBackButton} from '#/view/hooks/useBackButton';
import IMAGE_SOURCES from '#/view/styles/imageSources';
import {FormFields} from '../formRules';

const texts = copy.autopay.customAmount.confirmPayAtLeastMinimum;
const NAME = 'ConfirmPayAtLeastMinimum';

interface ConfirmPayAtLeastMinimumProps {
  turnOff: () => void;
  turnOn: () => void;
}

export function ConfirmPayAtLeastMinimumContainer({hideModal}: {hideModal: () => void}) {
  const {setFieldValue} = useFormContext();
  const choose = (amountType: AmountType) => () => {
    setFieldValue(FormFields.amountType, amountType);
    hideModal();
  };
  const turnOn = choose(AmountType.CUSTOM_AMOUNT_WITH_PAY_AT_LEAST_MINIMUM);
  useBackButton(() => {
    turnOn();
    return true;
  });
  return <ConfirmPayAtLeastMinimum turnOff={choose(AmountType.OTHER)} turnOn={turnOn} />;
}

/** Warns before AutoPay may pay less than the minimum. */
export const ConfirmPayAtLeastMinimum = ({turnOff, turnOn}: ConfirmPayAtLeastMinimumProps) => (
  <>
    <ModalHeader
      right={
        <ModalHeader.Icon iconName="ic_x" onPress={turnOn} tracking={{location: NAME, trigger: 'close'}} />
      }
    />
    <ModalBody>
      <View style={styles.content}>
        <CustomImage alt="" height={143} source={IMAGE_SOURCES.headsUp} width={143} />
        <Headline>{texts.heading}</Headline>
        <ModalBodyText style={styles.words}>{texts.description}</ModalBodyText>
      </View>
    </ModalBody>
    <ModalButtonSection
      cancelProps={{
        label: texts.turnOff,
        onPress: turnOff,
        testID: `${NAME}CancelButton`,
        tracking: {location: NAME, trigger: `${NAME}CancelButton`},
      }}
      submitProps={{
        label: texts.keepOn,
        onPress: turnOn,
        sends: false,
        testID: `${NAME}SubmitButton`,
        tracking: {location: NAME, trigger: `${NAME}SubmitButton`},
      }}
    />
  </>
);

const styles = StyleSheet.create({
  content: {alignItems: 'center', gap: 8, paddingBottom: 16, paddingHorizontal: 8},
  words: {textAlign: 'center'},
});
