import { produce } from 'immer';

/** What follows the draft among the parameters of each handler is the payload of its action. */
type ActionOf<Handlers> = {
  [Type in keyof Handlers]: Handlers[Type] extends (draft: never, ...payload: infer Payload) => void
    ? Payload extends [unknown]
      ? { type: Type; payload: Payload[0] }
      : { type: Type; payload?: Payload[0] }
    : never;
}[keyof Handlers];

type Handler<State> = (draft: State, payload: never) => void;

/** The reducer of a screen's own state, from a table of named actions that change a draft. */
export const createReducer =
  <State extends object, Handlers extends Record<string, Handler<State>>>(
    handlers: Handlers & Record<string, Handler<State>>,
  ) =>
  (state: State, action: ActionOf<Handlers>): State =>
    produce<State, State>(state, (draft) => {
      handlers[action.type]?.(draft, action.payload as never);
    });
