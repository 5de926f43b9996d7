import { useIsFocused } from '@react-navigation/native';
import { createContext, useContext, useState, type ComponentProps, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { TabRow, type Tab } from './TabRow';
import { useSwipe } from './useSwipe';

interface TabWithContent extends Tab {
  content: ReactNode;
}

interface TabsProps extends Pick<ComponentProps<typeof TabRow>, 'look'> {
  /** The first is open at the start. */
  tabs: readonly TabWithContent[];
  /** Told of each press, also on the open tab. */
  onPress?: (key: string) => void;
}

const OpenTab = createContext(true);

/** Whether the tab around this component is open, and the screen in view. */
export function useIsTabShown(): boolean {
  const isOpen = useContext(OpenTab);
  const isFocused = useIsFocused();
  return isOpen && isFocused;
}

/** Tabs with what lies below them. Each is drawn when it is first opened, and stays as it was left. */
export function Tabs({ tabs, onPress, look }: TabsProps) {
  const [open, setOpen] = useState(tabs[0]?.key ?? '');
  const [drawn, setDrawn] = useState([open]);
  if (!drawn.includes(open)) setDrawn([...drawn, open]);

  const swipe = useSwipe((step) => {
    const next = tabs[tabs.findIndex(({ key }) => key === open) + step];
    if (next) setOpen(next.key);
  });

  return (
    <View style={styles.fill}>
      <TabRow
        tabs={tabs}
        open={open}
        look={look}
        onPress={(key) => {
          onPress?.(key);
          setOpen(key);
        }}
      />
      <View style={styles.fill} {...swipe}>
        {tabs.map(
          ({ key, content }) =>
            drawn.includes(key) && (
              <View key={key} style={key === open ? styles.fill : styles.hidden}>
                <OpenTab.Provider value={key === open}>{content}</OpenTab.Provider>
              </View>
            ),
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 }, hidden: { display: 'none' } });
