import type { ReactNode } from 'react';

export type AccordionProps = {
  testId?: string;
  header?: ReactNode;
  children?: ReactNode;
  openByDefault?: boolean;
  showDivider?: boolean;
  backgroundColour?: string;
};

export function Accordion({ children }: AccordionProps) {
  return <>{children}</>;
}
