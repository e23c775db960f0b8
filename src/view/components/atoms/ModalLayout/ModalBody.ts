import styled from 'styled-components/native';

/** The rows of a sheet, above its buttons. */
export const ModalBody = styled.View`
  padding: 4px 16px 0;
`;
