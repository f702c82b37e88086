import { produce } from 'immer';

type Handlers<State, Payloads> = {
  [Type in keyof Payloads]: (draft: State, payload: Payloads[Type]) => void;
};

/** Handlers without a payload leave its type open; their actions carry none. */
type ActionOf<Payloads> = {
  [Type in keyof Payloads]: unknown extends Payloads[Type]
    ? { type: Type; payload?: undefined }
    : { type: Type; payload: Payloads[Type] };
}[keyof Payloads];

/** The reducer of a screen's own state, from a table of named actions that change a draft. */
export const createReducer =
  <State extends object, Payloads>(handlers: Handlers<State, Payloads>) =>
  (state: State, action: ActionOf<Payloads>): State =>
    produce<State, State>(state, (draft) => {
      const handle: (draft: State, payload: never) => void = handlers[action.type];
      handle(draft, action.payload as never);
    });
