import styled from 'styled-components/native';
import theme from '#/view/styles/theme';

/** Body text of sheets. Colours and sizes are style values here, not names. */
export const ModalBodyText = styled.Text<{fontSize?: string; color?: string}>`
  color: ${({color}) => color ?? theme.colors.darkGray};
  font-family: inherit;
  font-size: ${({fontSize}) => fontSize ?? '16px'};
  line-height: 24px;
`;
