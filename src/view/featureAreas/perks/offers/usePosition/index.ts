import {useEffect, useState} from 'react';
import {activateModal, deactivateModal} from '#/actions/creators';
import {ModalName} from '#/constants/modalNames';
import {deviceLocation, type Position} from '#/services/deviceLocation';
import {logError} from '#/services/logger';
import {whenNoSheetIsOpen} from '#/services/openSheets';
import {useAppDispatch} from '#/view/hooks/store';
import type {UsePosition} from './types';

const modalName = ModalName.doshLocationPermission;

/**
 * The system asks for the permission only once, so a sheet of ours explains it first. A member who closes that sheet
 * finds it again at the next visit.
 */
export const usePosition: UsePosition = () => {
  const dispatch = useAppDispatch();
  const [isWaiting, setWaiting] = useState(true);
  const [position, setPosition] = useState<Position>();

  useEffect(() => {
    let isGone = false;
    let stopWaiting = () => {};
    const closeModal = () => dispatch(deactivateModal(modalName));

    async function readPosition() {
      const {latitude, longitude} = await deviceLocation.getPosition();
      if (!isGone && latitude && longitude) setPosition({latitude, longitude});
    }
    async function ask() {
      closeModal();
      if ((await deviceLocation.requestPermission()) === 'granted') await readPosition();
    }
    async function start() {
      const permission = await deviceLocation.getPermission();
      if (isGone) return;
      setWaiting(false);
      if (permission === 'granted') await readPosition();
      if (permission !== 'undetermined') return;
      const data = {closeModal, onSubmit: () => ask().catch(logError)};
      stopWaiting = whenNoSheetIsOpen(() => dispatch(activateModal({data, modalName})));
    }
    start().catch(error => {
      logError(error);
      // Offers from anywhere are better than none.
      if (!isGone) setWaiting(false);
    });
    return () => {
      isGone = true;
      stopWaiting();
      closeModal();
    };
  }, [dispatch]);

  return {isWaiting, position};
};
