import styled from 'styled-components/native';
import theme from '#/view/styles/theme';

/** A note that stands out a little. Its colour is a value, not a name; places of use may restyle it. */
export const SmallThickText = styled.Text<{color?: string}>`
  color: ${({color}) => color ?? theme.colors.darkGray};
  font-family: ${theme.fonts.thick};
  font-size: 13px;
  line-height: 20px;
`;
