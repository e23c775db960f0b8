import {sizeOfFile} from './fileSize';

/** A document as the member chose it: a file in the browser, a picture on phones. */
export interface ChosenDocument {
  file?: File | null;
  /** To look at before it is sent. Its address leads to a file of the device, or holds the picture itself. */
  image: {uri: string} | null;
}

interface FileInfo {
  /** Tells nothing but the time: the member's own name for the file stays on the device. */
  fileName: string;
  fileSize: number;
  /** Media type, such as "image/png". */
  fileType: string;
}

export function getFileInfo({file, image}: ChosenDocument): FileInfo {
  if (file) return {fileName: nameEndingIn(file.name), fileSize: file.size, fileType: file.type};
  const address = image?.uri ?? '';
  const [, mediaType] = DATA_ADDRESS.exec(address) ?? [];
  if (mediaType) {
    // Four characters stand for three bytes.
    const fileSize = Math.round(address.length * 0.75);
    return {fileName: nameEndingIn(mediaType.replace('/', '.')), fileSize, fileType: mediaType};
  }
  const fileSize = sizeOfFile(address);
  if (fileSize === null) throw new Error('File not found in file system');
  return {fileName: nameEndingIn(address), fileSize, fileType: `image/${extensionOf(address)}`};
}

/** What a form takes as its file. Phones read it by its address. */
export const mapFileToUpload = ({file, image}: ChosenDocument, {fileName, fileType}: FileInfo) =>
  file ?? {name: fileName, type: fileType, uri: image?.uri ?? ''};

const DATA_ADDRESS = /^\s*data:([^;,]+)[;,]/i;

const extensionOf = (name: string) => name.slice(name.lastIndexOf('.') + 1);
const nameEndingIn = (name: string) => `${Date.now()}.${extensionOf(name)}`;
