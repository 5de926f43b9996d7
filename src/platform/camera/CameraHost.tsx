import { type ComponentType, useEffect, useState, useSyncExternalStore } from 'react';
import { ActivityIndicator } from 'react-native';
import { colours } from './colours';
import { FullScreen } from './FullScreen';
import { Notice } from './Notice';
import { currentVisit, subscribeHost, type Visit } from './visit';

let Screen: ComponentType<{ visit: Visit }> | undefined;

const loadScreen = async () => {
  Screen ??= (await import('./screen/CameraScreen')).default;
};

/** In ms after the start. The camera's code is loaded then, so that it's there if the network goes. */
const idleTime = 5000;

function LoadedScreen({ visit }: { visit: Visit }) {
  const { words, cancel } = visit;
  const [state, setState] = useState<'loading' | 'loaded' | 'failed'>(Screen ? 'loaded' : 'loading');

  useEffect(() => {
    if (state !== 'loading') return;
    loadScreen().then(
      () => setState('loaded'),
      () => setState('failed'),
    );
  }, [state]);

  if (state === 'failed') {
    const buttons = [
      { text: words.tryAgain, onPress: () => setState('loading') },
      { text: words.cancel, onPress: cancel },
    ];
    return <Notice title={words.notLoaded} text={words.notLoadedHelp} buttons={buttons} />;
  }
  return Screen ? <Screen visit={visit} /> : <ActivityIndicator color={colours.text} style={{ flex: 1 }} />;
}

/** Shows the camera over the whole app whenever a screen has opened it. The root renders it once. */
export function CameraHost() {
  const visit = useSyncExternalStore(subscribeHost, currentVisit);

  useEffect(() => {
    const timer = setTimeout(() => loadScreen().catch(() => undefined), idleTime); // the opening tries again
    return () => clearTimeout(timer);
  }, []);

  if (!visit) return null;
  return (
    <FullScreen label={visit.words.camera} onDismiss={visit.cancel}>
      <LoadedScreen visit={visit} />
    </FullScreen>
  );
}
