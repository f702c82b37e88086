import { Component } from 'react';
import { View, type ViewProps } from 'react-native';

/** Stands in for the system's pager below the tabs, which cannot turn its pages here. */
export default class PagerView extends Component<ViewProps> {
  setPage() {}

  setPageWithoutAnimation() {}

  override render() {
    return <View>{this.props.children}</View>;
  }
}
