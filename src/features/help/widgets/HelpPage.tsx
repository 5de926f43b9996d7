import { useEffect, useRef, type ComponentProps, type ReactNode } from 'react';
import { ScrollView } from 'react-native';
import { HelpAndSupportHeader } from '@/ui/kit/header/HelpAndSupportHeader';
import { helpStyles } from './helpStyles';

interface HelpPageProps extends ComponentProps<typeof HelpAndSupportHeader> {
  /** The id of what stands at the top. When it changes, the page scrolls there. */
  newest?: number;
  children: ReactNode;
}

/** A help page whose header scrolls with it. */
export function HelpPage({ newest, children, ...header }: HelpPageProps) {
  const page = useRef<ScrollView>(null);
  useEffect(() => page.current?.scrollTo({ y: 0, animated: false }), [newest]);
  return (
    <ScrollView ref={page} style={helpStyles.page} contentContainerStyle={helpStyles.content}>
      <HelpAndSupportHeader {...header} />
      {children}
    </ScrollView>
  );
}
