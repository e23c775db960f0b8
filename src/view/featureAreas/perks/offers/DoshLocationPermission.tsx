import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import type {SheetData} from '#/actions/sheets';
import {copy} from '#/copy/copy';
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
import IMAGE_SOURCES from '#/view/styles/imageSources';

const {cta, subtitle, title} = copy.perks.cardLinkedOffers.localOffers.permissions;

/** Tells why the phone is going to ask for the member's location. */
export function DoshLocationPermission({closeModal, onSubmit}: SheetData['doshLocationPermission']) {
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
