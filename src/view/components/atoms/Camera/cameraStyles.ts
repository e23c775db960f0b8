import styled from 'styled-components/native';
import theme from '#/view/styles/theme';

/** Fills the space of the sheet. */
export const Background = styled.View`
  background-color: ${theme.colors.absoluteBlack};
  flex: 1;
`;

/** The bar above or below the preview. */
export const ControlsContainer = styled.View<{height: number}>`
  align-items: center;
  flex-direction: row;
  height: ${({height}) => height}px;
`;

/** One control; all of a row are equally wide. */
export const IconWrapper = styled.View`
  align-items: center;
  flex: 1;
  justify-content: center;
`;

/** Takes the presses on the preview. */
export const CameraOverlay = styled.Pressable`
  background-color: transparent;
  flex: 1;
`;
