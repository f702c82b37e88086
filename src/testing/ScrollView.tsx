import type { ComponentClass } from 'react';
import type { ScrollViewProps } from 'react-native';

const { default: StandIn } = jest.requireActual<{ default: ComponentClass<ScrollViewProps> }>(
  '@react-native/jest-preset/jest/mocks/ScrollView',
);

/** Pages side by side learn their height from the list; here they hear of one as soon as they show. */
export default class ScrollView extends StandIn {
  override componentDidMount() {
    const { horizontal, onLayout } = this.props;
    const layout = { x: 0, y: 0, width: 390, height: 240 };
    if (horizontal) onLayout?.({ nativeEvent: { layout } } as Parameters<typeof onLayout>[0]);
  }
}
