import type { PayloadAction } from '@reduxjs/toolkit';
import type { RequestStatus } from '@/core/store/requestStatus';

type StatusField<State> = {
  [Field in keyof State]-?: RequestStatus extends State[Field] ? Field : never;
}[keyof State];

/** Reducers for how a request begins and fails. What it brings is each success's own. */
export function requestMarks<State extends object>() {
  const mark = (state: State, field: StatusField<State>, status: RequestStatus) => {
    (state as Record<StatusField<State>, RequestStatus>)[field] = status;
  };
  return {
    begins:
      <Request = void>(field: StatusField<State>) =>
      (state: State, _action: PayloadAction<Request>) =>
        mark(state, field, 'inProgress'),
    fails: (field: StatusField<State>) => (state: State) => mark(state, field, 'error'),
  };
}
