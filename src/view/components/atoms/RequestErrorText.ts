import styled from 'styled-components/native';
import theme from '#/view/styles/theme';

/** Says inside a sheet that its request failed. Screen readers speak it as it appears. */
export const RequestErrorText = styled.Text.attrs({
  accessibilityRole: 'alert',
  accessibilityLiveRegion: 'polite',
})`
  background-color: rgba(255, 255, 255, 0.6);
  border-radius: 10px;
  color: ${theme.colors.firePink};
  font-family: ${theme.fonts.thick};
  padding: 10px;
  text-align: center;
`;
