import { useImperativeHandle, type Ref, type RefObject } from 'react';
import { EmptyList } from '@/components/EmptyList';
import { keyExtractor } from './keyExtractor';
import { List, type ListHandle, type ListProps } from './List';

export interface FlatListExHandle {
  scrollToIndex: (params: Parameters<ListHandle<unknown>['scrollToIndex']>[0]) => void;
}

export interface FlatListExProps<Item> extends Omit<ListProps<Item>, 'ref' | 'query'> {
  ref?: Ref<FlatListExHandle>;
  /** Takes the handle of the list inside. */
  refs?: RefObject<ListHandle<Item> | null>;
  /** The rows have been loaded: when there are none, the no-data picture shows. */
  isSuccess?: boolean;
}

/** A list for records without a key of their own: the place of a row makes its key unique. */
export function FlatListEx<Item>({
  ref,
  refs,
  isSuccess = false,
  keyExtractor: getKey,
  ListEmptyComponent = <EmptyList isSuccess={isSuccess} />,
  ...props
}: FlatListExProps<Item>) {
  useImperativeHandle(ref, () => ({
    scrollToIndex: (params) => void refs?.current?.scrollToIndex(params),
  }));
  return (
    <List
      ref={refs}
      keyExtractor={(item, index) =>
        getKey ? keyExtractor(index, getKey(item, index)) : keyExtractor(index)
      }
      ListEmptyComponent={ListEmptyComponent}
      {...props}
    />
  );
}
