import {Alert} from 'react-native';
import type {LinkPackage, LinkScript} from '#/services/linkWidget/types';
import {getPersonaKey} from './chosenPersona';
import {createLinkScript} from './createLinkScript';

/** Stands in for the bank-linking service's package on phones: the developer chooses how it ends. */
export const linkPackage: LinkPackage = {
  create: () => {},
  dismissLink: () => {},
  open: ({onExit, onSuccess}) =>
    Alert.alert('Linking a bank', 'How shall it end?', [
      {text: 'Link the bank', onPress: () => onSuccess({publicToken: 'development'})},
      {text: 'Fail', onPress: () => onExit({error: {errorCode: 'INSTITUTION_DOWN'}})},
      {text: 'Leave', style: 'cancel', onPress: () => onExit(undefined)},
    ]),
};

/** The same for browsers. The page that the bank sends back to shows the same sample member. */
export const getLinkScript = (): LinkScript => createLinkScript(`persona=${getPersonaKey()}`);
