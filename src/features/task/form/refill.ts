interface Form {
  selected: object;
  toType?: unknown;
  /** Whether somebody has typed or chosen something. */
  isChanged: boolean;
}

/**
 * Lets the actions that fill a form from its record, "init…", pass only while nothing has been changed:
 * a late answer must not take away what somebody is typing.
 */
export const keepChanges =
  <State extends Form, Action extends { type: string }>(
    reduce: (state: State, action: Action) => State,
  ) =>
  (state: State, action: Action): State => {
    const isFilling = action.type.startsWith('init');
    if (isFilling && state.isChanged) return state;
    const next = reduce(state, action);
    const isSame = next.selected === state.selected && next.toType === state.toType;
    return isFilling || isSame ? next : { ...next, isChanged: true };
  };
