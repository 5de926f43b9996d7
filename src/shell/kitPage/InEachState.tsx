/*
 * Shows one sample at a time, with a dropdown that picks the state to draw. The keys of the states
 * serve as the dropdown's labels and lead back to the state that is handed to draw.
 */
import { useState, type ReactNode } from 'react';
import { View } from 'react-native';
import { Dropdown } from '@/ui/kit';
import { Sample } from './Sample';

interface InEachStateProps<State> {
  name: string;
  /** By what they are called. */
  states: Readonly<Record<string, State>>;
  draw: (state: State) => ReactNode;
}

/** A sample too large to stand there once for every state. */
export function InEachState<State>({ name, states, draw }: InEachStateProps<State>) {
  const choices = Object.keys(states).map((label) => ({ label }));
  // The first state is shown at the start, so an empty record would throw here.
  const [chosen, setChosen] = useState(choices[0]!.label);
  return (
    <Sample name={`${name} in each state`}>
      <View style={{ gap: 8 }}>
        <Dropdown accessibilityLabel={`State of ${name}`} data={choices} defaultValue={choices[0]} onSelect={({ label }) => setChosen(label)} />
        {draw(states[chosen]!)}
      </View>
    </Sample>
  );
}
