import type { ReactNode } from 'react';
import { View, type StyleProp, type TextStyle } from 'react-native';
import { Text, type TextProps } from '@/components/Text';

/** A text or text key, a view, or a function that makes either from the item. */
export type Slot<Param> = ReactNode | ((param: Param) => ReactNode);

interface SlotLook {
  style?: StyleProp<TextStyle>;
  /** Draws the content as a text, whatever it is. */
  textProps?: Omit<TextProps, 'children' | 'style'>;
}

interface SlotRequest<Param> extends SlotLook {
  ele: Slot<Param>;
  eleFuncParam: Param;
}

export function createElement<Param>({ ele, eleFuncParam, ...look }: SlotRequest<Param>) {
  return createElementFromNode({
    ele: typeof ele === 'function' ? ele(eleFuncParam) : ele,
    ...look,
  });
}

/** An empty slot gives nothing, so that it leaves no space behind. */
export function createElementFromNode({
  ele,
  style,
  textProps,
}: SlotLook & { ele: ReactNode }): ReactNode {
  if (!ele) return null;
  if (textProps || typeof ele === 'string' || typeof ele === 'number') {
    return (
      <Text style={style} {...textProps}>
        {ele}
      </Text>
    );
  }
  return style ? <View style={style}>{ele}</View> : ele;
}
