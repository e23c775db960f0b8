/** Fits a path or route in which ":name" stands for any one part, which the match gives by that name. */
export const patternOf = (route: string) => new RegExp(`^${route.replace(/:(\w+)/g, '(?<$1>[^/]+)')}$`);
