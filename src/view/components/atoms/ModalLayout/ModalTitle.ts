import styled from 'styled-components/native';
import theme from '#/view/styles/theme';

interface ModalTitleProps {
  /** A colour value. */
  color?: string;
  /** A length text; "12px" beside an icon. */
  paddingLeft?: string;
}

/** The heading of a sheet, from which screen readers also take the sheet's name. */
export const ModalTitle = styled.Text.attrs({accessibilityRole: 'header'})<ModalTitleProps>`
  color: ${({color = theme.colors.darkGray}) => color};
  flex-shrink: 1;
  font-family: ${theme.fonts.thick};
  font-size: 20px;
  line-height: 24px;
  padding-left: ${({paddingLeft = '0px'}) => paddingLeft};
`;
