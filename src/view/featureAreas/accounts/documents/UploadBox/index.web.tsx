import {useEffect, useEffectEvent, useState} from 'react';
import {Touchable} from '#/view/components/buttons/Touchable';
import {trackedPress} from '#/view/components/press/trackedPress';
import {TRACKING_LOCATION} from '../trackingLocation';
import {boxStyles as styles} from './boxStyles';
import type {DocumentFeature, UploadBoxProps} from './types';

/** Where the member chooses a file, or drops one. */
export function UploadBox({children, disabled, onChoose, onFail}: UploadBoxProps) {
  const take = async (feature: DocumentFeature, file: File | null | undefined) => {
    if (!file || disabled) return;
    try {
      onChoose(feature, {file, image: await pictureOf(file)});
    } catch (error) {
      onFail(feature, error);
    }
  };
  const isOver = useFileDrop(file => take('file-drop', file));
  const chooseFile = async () => take('document-picker', await pickFile());
  return (
    <Touchable
      accessibilityRole="button"
      disabled={disabled}
      onPress={trackedPress({location: TRACKING_LOCATION, trigger: 'upload-file'}, chooseFile)}
      style={[styles.box, isOver && styles.open]}
    >
      {children}
    </Touchable>
  );
}

/** Takes a file dropped anywhere: beside the box the browser would open it in the place of the application. */
function useFileDrop(onDrop: (file: File | undefined) => void): boolean {
  const [isOver, setOver] = useState(false);
  const handle = useEffectEvent((event: DragEvent) => {
    event.preventDefault();
    setOver(event.type === 'dragover');
    if (event.type === 'drop') onDrop(event.dataTransfer?.files[0]);
  });
  useEffect(() => {
    const types = ['dragover', 'dragleave', 'drop'] as const;
    const listener = (event: DragEvent) => handle(event);
    for (const type of types) window.addEventListener(type, listener);
    return () => {
      for (const type of types) window.removeEventListener(type, listener);
    };
  }, []);
  return isOver;
}

const pickFile = () =>
  new Promise<File | null>(resolve => {
    const input = document.createElement('input');
    input.type = 'file';
    input.onchange = () => resolve(input.files?.[0] ?? null);
    input.oncancel = () => resolve(null);
    input.click();
  });

/** The file to look at, if it is a picture. Some kinds, such as the HEIC of phones, can be sent but not shown. */
async function pictureOf(file: File): Promise<{uri: string} | null> {
  if (!file.type.startsWith('image/')) return null;
  const uri = await toBase64(file);
  const picture = new Image();
  picture.src = uri;
  return picture.decode().then(
    () => ({uri}),
    () => null,
  );
}

const toBase64 = (file: File) =>
  new Promise<string>((resolve, reject) => {
    const reader = new FileReader();
    reader.onload = () => resolve(String(reader.result));
    reader.onerror = () => reject(reader.error);
    reader.readAsDataURL(file);
  });
