/** Screens open each other by route name; what a route takes is stated by its screen. */
declare namespace ReactNavigation {
  interface RootParamList {
    [route: string]: object | undefined;
  }
}
