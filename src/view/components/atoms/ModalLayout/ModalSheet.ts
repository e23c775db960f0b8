import {Platform} from 'react-native';
import styled from 'styled-components/native';
import breakpoints from '#/view/styles/breakpoints';
import theme, {type ColorName, mainContentMaxWidth} from '#/view/styles/theme';

/** The card that holds a sheet's content, at the lower edge of the window. */
export const ModalSheet = styled.View<{backgroundColor?: ColorName}>`
  background-color: ${({backgroundColor = 'white'}) => theme.colors[backgroundColor]};
  border-top-left-radius: 16px;
  border-top-right-radius: 16px;
  margin-top: 32px;
  overflow: hidden;
  padding-bottom: ${Platform.OS === 'ios' ? '16px' : '0px'};
  ${
    Platform.OS === 'web'
      ? `align-self: center;
         border-bottom-left-radius: 16px;
         border-bottom-right-radius: 16px;
         max-width: ${mainContentMaxWidth};
         width: 100%;
         ${breakpoints.min('desktop', 'margin-bottom: 24px;')}`
      : ''
  }
`;
