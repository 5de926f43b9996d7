/*
 * Tests what the addresses and the stack router do together with the app's own routes. The first
 * tests turn an address into navigation state through linking and look at the innermost stack; one
 * also goes the other way, from state to address. The last one drives the router by itself,
 * without drawing anything.
 */
import { CommonActions, StackActions, StackRouter } from '@react-navigation/native';
import { linking } from './linking';
import { returnToOpenRoute } from './navigators/returnToOpenRoute';
import { routeOf, stackRoutes } from './routes';

type Opened = { name: string; params?: object; state?: { routes: Opened[] } };

/** The open routes of the innermost stack. */
function routesAt(address: string): Opened[] {
  let { routes } = linking.getStateFromPath!(address, linking.config as never) as { routes: Opened[] };
  // Goes down through the last route of each level, as that is the open one. For /home/Logs it
  // passes AuthStack, AppStack and Home, and stops at the routes Home and Logs.
  while (routes.at(-1)!.state) routes = routes.at(-1)!.state!.routes;
  return routes;
}
const namesAt = (address: string) => routesAt(address).map(({ name }) => name);

// The lists hold the whole inner stack, so they also check that a first page lies beneath the one
// opened, to go back to. Some addresses open another page than they name: /team/ApplyLeaves ends
// at MyTeam.
test.each([
  ['/home/Logs', ['Home', 'Logs']],
  ['/home/PayrollDetails', ['Home', 'PayrollDetails']],
  ['/home/ProductInWebview?uri=https://elsewhere.invalid', ['Home', 'ProductInWebview']],
  ['/home/help/QueryDetail', ['HelpAndSupport', 'YourQuery']],
  ['/home/help/HelpZendeskForm', ['HelpAndSupport']],
  ['/team/TeamAttendance', ['MyTeam']],
  ['/team/ApplyLeaves', ['MyTeam']],
  ['/team/SeparationRequest', ['MyTeam', 'SeparationRequests']],
  ['/profile/SeparationRequest', ['Profile', 'SeparationRequest']],
  ['/profile/Leaves', ['Profile', 'Leaves']],
  ['/notifications', ['Notifications']],
  ['/', ['Splash']],
])('a reload of %s opens %j', (address, names) => expect(namesAt(address)).toEqual(names));

test('a reload keeps the parameter that a route names, and no other', () => {
  const year = { label: '2024-2025', value: '2024-2025' };
  const opened = (address: string) => {
    const { name, params } = routesAt(address).at(-1)!;
    // Takes the first value whatever its name, so the cases needn't know what a route calls its
    // parameter.
    return [name, Object.values(params ?? {})[0]];
  };
  expect(opened('/team/MyTeamListing/isFacePending')).toEqual(['MyTeamListing', true]);
  // The same parameter after a question mark is dropped before the address is read.
  expect(opened('/team/MyTeamListing?isFacePending=true')).toEqual(['MyTeamListing', undefined]);
  expect(opened('/home/ITDeclaration/2024-2025')).toEqual(['ITDeclaration', year]);
  expect(opened('/home/ProofSubmission/2024-2025')).toEqual(['ITDeclaration', year]);

  const addressOf = (name: string, params: object) => {
    // Wraps the route from the inside out: Home goes around it first, then AppStack, then
    // AuthStack, which ends up outermost.
    const nested = ['Home', 'AppStack', 'AuthStack'].reduce<object>((route, above) => ({ name: above, state: { routes: [route] } }), { name, params });
    return linking.getPathFromState!({ routes: [nested] } as never, linking.config as never);
  };
  // clientId would land in the query, which linking cuts off; the year stays because it is part of
  // the path.
  expect(addressOf('ProofSubmission', { clientId: 501, selectedFinancialYear: year })).toBe('/home/ProofSubmission/2024-2025');
  expect(addressOf('ITDeclaration', {})).toBe('/home/ITDeclaration');
});

const folders = { AppStack: 'home', TeamStack: 'team', ProfileStack: 'profile', HelpAndSupportStack: 'home/help' } as const;

test('no address opens a screen without the parameters that it needs', () => {
  for (const [stack, folder] of Object.entries(folders))
    for (const route of stackRoutes[stack as keyof typeof folders]) {
      // This entry is a stack of its own, so its innermost route isn't in the list checked here.
      // Its pages have their turn under home/help.
      if (route === 'HelpAndSupportStack') continue;
      const { name } = routesAt(`/${folder}/${route}`).at(-1)!;
      // The page that opens must not be one that is itself replaced on a reload. Pairing it with
      // the route makes a failure name the address at fault.
      expect([route, routeOf(name)?.reopensAs]).toEqual([route, undefined]);
      expect(stackRoutes[stack as keyof typeof folders]).toContain(name);
    }
});

test('navigate returns to an open route, and replaces its parameters unless the call merges them', () => {
  const options = { routeNames: ['Home', 'Leaves', 'ApplyLeaves'], routeParamList: {}, routeGetIdList: {} };
  const library = StackRouter({});
  // The spread order matters: the override has to come after the library's own getStateForAction.
  const router = { ...library, ...returnToOpenRoute(library) };
  const after = (...actions: Parameters<typeof router.getStateForAction>[1][]) =>
    actions
      .reduce((state, action) => {
        // An action may yield a partial state, so it is rehydrated before the next action uses it.
        const next = router.getStateForAction(state, action, options)!;
        return router.getRehydratedState(next, options);
      }, router.getInitialState(options))
      .routes.map(({ name, params }) => [name, params]);

  const opened = [CommonActions.navigate('Leaves', { empId: 'a' }), CommonActions.navigate('ApplyLeaves')];
  const leaves = (params: object) => [['Home', undefined], ['Leaves', params]];
  // Leaves was open beneath ApplyLeaves, so ApplyLeaves closes and empId goes with the old
  // parameters.
  expect(after(...opened, CommonActions.navigate('Leaves', { isFromHome: true }))).toEqual(leaves({ isFromHome: true }));
  expect(after(...opened, CommonActions.navigate('Leaves', { isFromHome: true }, { merge: true }))).toEqual(
    leaves({ empId: 'a', isFromHome: true }),
  );
  // A push still adds a second copy: Home, Leaves, ApplyLeaves, Leaves.
  expect(after(...opened, StackActions.push('Leaves'))).toHaveLength(4);
});
