/**
 * Verification codes that the development back-end and the test server refuse, with the status they answer:
 * a wrong code, an expired one and a breakdown. Every other code is accepted.
 */
export const failingCodes: Readonly<Record<string, number | undefined>> = {
  '400400': 400,
  '410410': 410,
  '500500': 500,
};
