type Routes = ReactNavigation.RootParamList;

/** A route's name and, where it takes some, its parameters. */
export type RouteArguments = {
  [Name in keyof Routes]: undefined extends Routes[Name]
    ? [route: Name, params?: Routes[Name]]
    : [route: Name, params: Routes[Name]];
}[keyof Routes];

/** The same as a value, such as an entry of a menu. `useOpenDestination()` opens it. */
export type Destination = {
  [Name in keyof Routes]: undefined extends Routes[Name]
    ? { route: Name; params?: Routes[Name] }
    : { route: Name; params: Routes[Name] };
}[keyof Routes];
