/** A record whose every value is its own name. */
export const namesAsValues = <const Name extends string>(...names: readonly Name[]) =>
  Object.fromEntries(names.map(name => [name, name])) as {readonly [Key in Name]: Key};

/** The values of a record of constants; a record and the type of its values share one name. */
export type ValueOf<Constants> = Constants[keyof Constants];
