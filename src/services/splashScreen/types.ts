/** The picture that phones show until the application has something to show. */
export interface SplashScreen {
  keep: () => void;
  hide: () => void;
}
