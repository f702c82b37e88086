import type { ReactNode } from 'react';
import { Text, type TextProps } from '@/components/Text';

/** A view stands as it is; 0 and false are values like any other, and what is missing shows nothing. */
export function CellText({ children, ...props }: TextProps & { children: ReactNode }) {
  if (typeof children === 'object' && children !== null) return children;
  return <Text {...props}>{String(children ?? '')}</Text>;
}
