import { InteractionManager } from 'react-native';

// Lists make their next rows only when the browser is idle, which that of a busy phone hardly ever is. With a deadline,
// here in ms, they make them as soon as it's their turn.
InteractionManager.setDeadline(50);
