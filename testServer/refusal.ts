/** An answer other than success. Status 0 cuts the connection, as a lost network does. */
export class Refusal extends Error {
  constructor(
    readonly status: number,
    readonly body: unknown = {},
  ) {
    super(`Refused with ${status}`);
  }
}
