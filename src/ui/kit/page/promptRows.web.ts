import { InteractionManager } from 'react-native';

// Lists draw their next rows only when the browser is idle, which it hardly ever is on a slow phone. With a deadline,
// here in ms, they draw them soon anyway.
InteractionManager.setDeadline(50);
