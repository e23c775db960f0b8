import styled from 'styled-components/native';
import theme from '#/view/styles/theme';

interface ModalRowProps {
  thin?: boolean;
  /** A length text; "0px" for the last row. */
  borderBottomWidth?: string;
  /** Stacks the content in place of spreading it from edge to edge. */
  verticalizeContent?: boolean;
}

/** One line of a sheet's content. */
export const ModalRow = styled.View<ModalRowProps>`
  border-bottom-color: ${theme.colors.lightestGray};
  border-bottom-width: ${({borderBottomWidth = '2px'}) => borderBottomWidth};
  padding: ${({thin}) => (thin ? '16px 8px' : '26px 12px')};
  ${({verticalizeContent}) =>
    verticalizeContent
      ? 'align-items: flex-start; flex-direction: column; justify-content: center;'
      : 'align-items: center; flex-direction: row; justify-content: space-between;'}
`;
