/*
 * Draws the root of the app: the device context outermost, then the safe area, the status bar and
 * the navigation container, whose stack is built from rootScreens. The start-up hooks run in this
 * component, above the container, so useSessionEvents is handed the container's ref. Once the
 * container is ready the session is taken up, and later changes of its state go to followRoute.
 */
import { NavigationContainer, useNavigationContainerRef } from '@react-navigation/native';
import { useMemo, useState } from 'react';
import { SafeAreaView, SafeAreaProvider, type Edge } from 'react-native-safe-area-context';
import { StyleSheet } from 'react-native';
import { crashReports } from '@/platform/crashReports';
import { tapGuard } from '@/platform/tapGuard';
import { DeviceContext } from '@/session';
import { useAppSelector, type RootState } from '@/store';
import { checkPermission } from '@/store/rights';
import { CustomStatusBar } from '@/ui/kit/header/CustomStatusBar';
import { takeUpSession } from '../startUp/takeUpSession';
import { useConnectivity } from '../startUp/useConnectivity';
import { useForegroundChecks } from '../startUp/useForegroundChecks';
import { useSessionEvents } from '../startUp/useSessionEvents';
import { useStartUp } from '../startUp/useStartUp';
import { followRoute } from './followRoute';
import { linking } from './linking';
import { createStackNavigator } from './navigators/stack';
import { rootScreens } from './rootScreens';

const Root = createStackNavigator();

/** The status bar's band takes care of the upper edge. */
const clearEdges: Edge[] = ['left', 'right', 'bottom'];

/** Marking others counts only when the organisation as a whole grants it. */
const selectMarksOthers = ({ user }: RootState) =>
  checkPermission({
    permissions: user.userData.permissions,
    orgId: user.userData.orgId,
    checkFor: ['MARK_ATTENDANCE:OTHER'],
  });

export function NavigationRoot() {
  const container = useNavigationContainerRef();
  const connection = useConnectivity();
  const marksOthers = useAppSelector(selectMarksOthers);
  // Stays undefined until something below calls onRoleChange through the device context.
  const [role, onRoleChange] = useState<boolean>();
  useStartUp();
  useForegroundChecks();
  useSessionEvents(container);

  // A chosen role wins over the right, even when it is false: with marksOthers true and role
  // false, `??` gives false, where `||` would give true.
  const isSupervisor = role ?? marksOthers;
  const { isConnected, changeIsConnected } = connection;
  // Keeps the same object between renders, so that readers of the context redraw when one of these
  // values changes and not whenever this component does. onRoleChange is a state setter, which
  // React keeps stable, so it isn't among the dependencies.
  const device = useMemo(
    () => ({ isConnected, changeIsConnected, isSupervisor, onRoleChange }),
    [isConnected, changeIsConnected, isSupervisor],
  );

  return (
    <DeviceContext.Provider value={device}>
      <SafeAreaProvider>
        <SafeAreaView {...tapGuard.holder} edges={clearEdges} style={styles.fill}>
          <CustomStatusBar />
          <NavigationContainer
            ref={container}
            linking={linking}
            documentTitle={{ enabled: false }}
            onReady={() => {
              // The ref can be used from here on, as the container calls onReady after its
              // navigators have mounted.
              crashReports.attachNavigation(container);
              void takeUpSession();
            }}
            onStateChange={followRoute}
          >
            <Root.Navigator screenOptions={{ headerShown: false }}>
              {Object.entries(rootScreens).map(([name, component]) => (
                <Root.Screen key={name} name={name} component={component} />
              ))}
            </Root.Navigator>
          </NavigationContainer>
        </SafeAreaView>
      </SafeAreaProvider>
    </DeviceContext.Provider>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
