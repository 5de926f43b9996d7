/*
 * Draws the tab bar for browsers as a row of real links, so that a tab has an address and can be
 * opened in another window. A plain click is kept from the browser and handed to onPress, which
 * leaves the switching to the caller.
 */
import type { BottomTabNavigationOptions } from '@react-navigation/bottom-tabs';
import { useLinkBuilder } from '@react-navigation/native';
import type { MouseEvent } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';

interface Tab {
  key: string;
  name: string;
  options: BottomTabNavigationOptions;
  isFocused: boolean;
}

/**
 * Generic, so that onPress gives back the caller's own tab object with whatever it holds beyond
 * Tab.
 */
interface TabBarProps<T> {
  tabs: readonly T[];
  onPress(tab: T): void;
}

/** The browser opens a link in a window of its own when a key is held. */
const isForBrowser = (event: MouseEvent) => event.metaKey || event.ctrlKey || event.shiftKey || event.altKey;

const Content = ({ isFocused, options: { title = '', tabBarIcon, tabBarLabel } }: Tab) => {
  const state = { focused: isFocused, color: '', size: 24 };
  return (
    <>
      {tabBarIcon?.(state)}
      {typeof tabBarLabel === 'function' && tabBarLabel({ ...state, position: 'below-icon', children: title })}
    </>
  );
};

export function TabBar<T extends Tab>({ tabs, onPress }: TabBarProps<T>) {
  const { buildHref } = useLinkBuilder();
  // The focused tab decides the look of the whole bar, and can hide it with display none.
  const ownStyle = tabs.find(({ isFocused }) => isFocused)?.options.tabBarStyle as ViewStyle;
  return (
    <View role="tablist" style={[styles.bar, ownStyle]}>
      {tabs.map((tab) => (
        <a
          key={tab.key}
          role="tab"
          href={buildHref(tab.name)}
          aria-selected={tab.isFocused}
          style={linkStyle}
          onClick={(event) => {
            // Returns before preventDefault, so the browser follows the href itself.
            if (isForBrowser(event)) return;
            // Without this, a plain click would load the page anew and lose the state of the app.
            event.preventDefault();
            onPress(tab);
          }}
        >
          <Content {...tab} />
        </a>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ bar: { flexDirection: 'row', borderTopWidth: StyleSheet.hairlineWidth } });

const linkStyle = {
  flex: '1 1 0',
  display: 'flex',
  flexDirection: 'column',
  alignItems: 'center',
  gap: 2,
  minWidth: 0,
  padding: '7px 0 5px',
  textDecoration: 'none',
  touchAction: 'manipulation',
  WebkitTapHighlightColor: 'transparent',
} as const;
