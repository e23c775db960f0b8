type Listener = (event: {url: string}) => void;

let tell: Listener;

/** For tests: stands in for the phone's links, as `jest.mock('expo-linking', …)` wants it. */
export const addEventListener = (_name: string, listener: Listener) => {
  tell = listener;
};

/** Presses a link in another application that leads to this one. */
export const openLink = (path: string) => tell({url: `https://app.tovra.example${path}`});
