/** States of the navigation in which nothing lies below the tabs or the start screen: `navigation.reset(tabsAlone)`. */
export const tabsAlone = { index: 0, routes: [{ name: 'AuthStack' as const }] };

export const startAlone = (params?: object) => ({ index: 0, routes: [{ name: 'Splash' as const, params }] });
