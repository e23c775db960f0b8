import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {copy} from '#/copy/copy';
import {modalDataSelector} from '#/selectors/modals';
import {CustomImage} from '#/view/components/pictures/CustomImage';
import {
  ModalBody,
  ModalButtonSection,
  ModalHeaderWithClose,
  ModalRow,
  ModalSheet,
} from '#/view/components/sheetParts/ModalLayout';
import {Headline} from '#/view/components/text/Headline';
import {Text} from '#/view/components/text/Text';
import {useAppSelector} from '#/view/hooks/store';
import IMAGE_SOURCES from '#/view/styles/imageSources';

const {cta, subtitle, title} = copy.perks.cardLinkedOffers.localOffers.permissions;

/** What the opener of the modal hands to it. */
interface DoshLocationPermissionData {
  closeModal: () => void;
  /** Closes the modal and has the phone ask for the permission. */
  onSubmit: () => void;
}

/** Tells why the phone is going to ask for the member's location. */
export function DoshLocationPermission() {
  const {closeModal, onSubmit} = useAppSelector(modalDataSelector) as DoshLocationPermissionData;
  const [room, setRoom] = useState(0);
  const width = Math.min(PICTURE.width, room);
  return (
    <ModalSheet>
      <ModalHeaderWithClose cancelAction={closeModal} trackingLocation="location-permission" />
      <ModalBody>
        <ModalRow borderBottomWidth="0px" thin verticalizeContent>
          <View onLayout={({nativeEvent}) => setRoom(nativeEvent.layout.width)} style={styles.picture}>
            <CustomImage
              alt=""
              height={(width * PICTURE.height) / PICTURE.width}
              resizeMode="contain"
              source={IMAGE_SOURCES.locationPermission}
              width={width}
            />
          </View>
          <Headline style={styles.title}>{title}</Headline>
          <Text color="gray">{subtitle}</Text>
        </ModalRow>
      </ModalBody>
      <ModalButtonSection
        submitProps={{
          label: cta,
          onPress: onSubmit,
          sends: false,
          tracking: {location: 'locationPermission', trigger: 'submit'},
        }}
      />
    </ModalSheet>
  );
}

const PICTURE = {height: 233, width: 343};

const styles = StyleSheet.create({
  picture: {alignItems: 'center', width: '100%'},
  title: {marginVertical: 24},
});
