type Creator<Type extends string, Args extends unknown[], Fields> = {
  (...args: Args): { type: Type } & Fields;
  type: Type;
  match(action: unknown): action is { type: Type } & Fields;
};

/**
 * An action that no slice makes. `fields` turns the creator's arguments into what the action carries beside its type.
 *
 *     const getOrder = defineAction('ORDERS/GET_ORDER_REQUEST', (orderUUID: string) => ({ orderUUID }));
 *     const getOrderSuccess = defineAction('ORDERS/GET_ORDER_SUCCESS', withPayload<Order>());
 *     const getOrderFailure = defineAction('ORDERS/GET_ORDER_FAILURE');
 */
export function defineAction<
  Type extends string,
  Args extends unknown[] = [],
  Fields extends object = object,
>(type: Type, fields?: (...args: Args) => Fields): Creator<Type, Args, Fields> {
  const match = (action: unknown): action is { type: Type } & Fields =>
    (action as { type?: unknown } | undefined)?.type === type;
  const create = (...args: Args) => ({ ...(fields?.(...args) as Fields), type });
  // By `toString` a saga's `take` knows it from a predicate, which would hold for every action.
  return Object.assign(create, { type, match, toString: () => type });
}

/** The creator's one argument is the action's `payload`. */
export const withPayload =
  <Payload>() =>
  (...[payload]: undefined extends Payload ? [payload?: Payload] : [payload: Payload]) => ({
    payload: payload as Payload,
  });
