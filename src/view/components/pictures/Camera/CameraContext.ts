import {createContext, useContext} from 'react';

export interface CameraOptions {
  /** The back camera by default. */
  type?: 'back' | 'front';
  /** Where the camera was asked for, in the reports; without it nothing is reported. */
  trackingLocation?: string;
}

export interface Photo {
  /** Address of the file on the device. */
  uri: string;
  width: number;
  height: number;
  format?: 'jpg' | 'png';
}

export interface CameraContextValue {
  /** Asks for the permission, opens the camera over the sheet and hands over the photo that the member chose. */
  showCameraWithOptions: (options: CameraOptions, callback: (photo: Photo) => void) => void;
}

/** Outside a sheet, and in the browser, there is no camera to open. */
const CameraContext = createContext<CameraContextValue>({showCameraWithOptions: () => {}});

export const {Consumer, Provider} = CameraContext;

export const useCamera = () => useContext(CameraContext);
