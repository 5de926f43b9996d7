/*
 * Keeps the open item's title in a context, from which each item works out whether it is open. An
 * empty title stands for none, so the titles must be unique and not empty: two equal ones would
 * open together.
 */
import { createContext, useContext, useMemo, useState, type ReactNode } from 'react';
import { View } from 'react-native';
import { AccordionListItem, type AccordionListItemProps } from './AccordionListItem';

/**
 * With this default an item outside an `Accordion` ignores presses.
 */
const Open = createContext({ title: '', setTitle: (_title: string) => {} });

/** At most one item is open; at first none is. */
function Container({ children }: { children?: ReactNode }) {
  const [title, setTitle] = useState('');
  // Keeps the same object until the title changes, so other renders of the container don't redraw
  // the items through the context.
  const open = useMemo(() => ({ title, setTitle }), [title]);
  return (
    <Open.Provider value={open}>
      <View>{children}</View>
    </Open.Provider>
  );
}

function Item(props: Omit<AccordionListItemProps, 'isOpen' | 'onPress'>) {
  const { title, setTitle } = useContext(Open);
  return <AccordionListItem {...props} isOpen={props.title === title} onPress={setTitle} />;
}

export const Accordion = Object.assign(Container, { Item });
