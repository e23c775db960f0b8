import type {ReactNode} from 'react';
import type {ChosenDocument} from '#/services/chosenDocument';

/** The ways to a document, as the reports call them. */
export type DocumentFeature =
  'allow-image-picker' | 'document-picker' | 'file-drop' | 'image-picker' | 'take-picture';

export interface UploadBoxProps {
  children: ReactNode;
  disabled: boolean;
  onChoose: (feature: DocumentFeature, document: ChosenDocument) => void;
  onFail: (feature: DocumentFeature, error: unknown) => void;
}
