import { useEffect, useImperativeHandle, useRef, type Ref } from 'react';
import { View, type ViewInstance, type ViewProps } from 'react-native';

/** What the list asks a row for. */
type Size = Pick<HTMLElement, 'clientWidth' | 'clientHeight'>;

interface CellProps extends ViewProps {
  index: number;
  ref: Ref<Size>;
}

/** Of a row that has never been seen. */
const UNSEEN: Size = { clientWidth: 0, clientHeight: 60 };

/**
 * Under another screen a row has no size, and the list would fill the place with all the rows it has:
 * thousands, before the other screen shows. So a row keeps the size that it was last seen with.
 */
function keepSize(row: unknown): Size {
  let seen = UNSEEN;
  function measure() {
    if (row instanceof HTMLElement && row.clientWidth > 0) {
      seen = { clientWidth: row.clientWidth, clientHeight: row.clientHeight };
    }
    return seen;
  }
  return {
    get clientWidth() {
      return measure().clientWidth;
    },
    get clientHeight() {
      return measure().clientHeight;
    },
  };
}

/** A list whose rows have kept their places for so long is at rest. */
const REST = 200;

/** The newer way keeps what a row shows: how far it is scrolled, its pages and its films. */
const move = 'moveBefore' in Element.prototype ? 'moveBefore' : 'insertBefore';

const places = new WeakMap<Element, number>();
const timers = new WeakMap<Element, ReturnType<typeof setTimeout>>();

/**
 * Recycled rows stand in the page in any order, and the tab key and screen readers follow it: once
 * the list rests, each row goes to its place.
 */
export function Cell({ index, ref, onLayout, ...props }: CellProps) {
  const view = useRef<ViewInstance>(null);
  useImperativeHandle(ref, () => keepSize(view.current), []);
  useEffect(() => {
    const row: unknown = view.current;
    if (!(row instanceof HTMLElement && row.parentElement)) return;
    places.set(row, index);
    sortLater(row.parentElement);
  }, [index]);
  return (
    <View
      {...props}
      ref={view}
      onLayout={(event) => event.nativeEvent.layout.width > 0 && onLayout?.(event)}
    />
  );
}

function sortLater(list: Element) {
  clearTimeout(timers.get(list));
  timers.set(
    list,
    // A row that moves under a finger would lose the press.
    setTimeout(() => (list.matches(':active') ? sortLater(list) : sort(list)), REST),
  );
}

function sort(list: Element) {
  const place = (row: Element) => places.get(row) ?? 0;
  const rows = [...list.children].sort((one, other) => place(one) - place(other));
  // The row with the focus would lose it: the others move round it.
  const fixed = Math.max(
    0,
    rows.findIndex((row) => row.contains(document.activeElement)),
  );
  rows.slice(fixed + 1).forEach((row, index) => {
    const before = rows[fixed + index];
    if (before && before.nextElementSibling !== row) list[move](row, before.nextElementSibling);
  });
  for (let index = fixed - 1; index >= 0; index -= 1) {
    const [row, after] = rows.slice(index);
    if (row && after && row.nextElementSibling !== after) list[move](row, after);
  }
}
