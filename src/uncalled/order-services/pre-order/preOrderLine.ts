import { lineOfEach } from '#/core/async/lineOfEach';
import { updatePreOrder as sendUpdate } from '#/services/orderService';
import type { PreOrderCart, PreOrderUpdate } from '#/services/preOrderRecords';
import { updatePreOrder } from '#/store/actions';
import { mergePreOrder } from './mergePreOrder';
import type { HeldCart, HeldPreOrder, PreOrderThunk } from './preOrderStore';

const enter = lineOfEach<string>();

type Step<Result> = (held: HeldPreOrder, ...store: Parameters<PreOrderThunk<unknown>>) => Promise<Result>;

/**
 * Changes the pre-order in its line: a step gets what those before it have left, and is dropped when another pre-order was
 * opened by its turn. A step must not wait for another one: what it needs it does itself, by `change` and `layOver`.
 */
export const inLine =
  <Result>(step: Step<Result>): PreOrderThunk<Promise<Result | undefined>> =>
  async (dispatch, getState, extra) => {
    const { option } = getState().preOrder;
    return enter(option, async () => {
      const held = getState().preOrder;
      return held?.option === option ? step(held, dispatch, getState, extra) : undefined;
    });
  };

/**
 * Lays a change over the pre-order as it is by now: the buyer goes on while the platform is asked. Gives what is held
 * then. What comes for one that has been left is dropped.
 */
export const layOver =
  (option: string, changed: (held: HeldPreOrder) => Partial<HeldPreOrder>): PreOrderThunk<HeldPreOrder | undefined> =>
  (dispatch, getState) => {
    const held = getState().preOrder;
    if (held?.option !== option) return undefined;
    dispatch(updatePreOrder(changed(held)));
    return getState().preOrder;
  };

/** Has the platform change the pre-order, and takes over its answer with what only this side knows. */
export const change =
  (
    { option }: HeldPreOrder,
    update: PreOrderUpdate,
    merge: (sent: PreOrderCart[], held: HeldCart[]) => HeldCart[] = mergePreOrder,
    more: Partial<HeldPreOrder> = {},
  ): PreOrderThunk<Promise<HeldPreOrder | undefined>> =>
  async (dispatch) => {
    const answer = await sendUpdate(option, update);
    return dispatch(
      layOver(option, ({ carts, messageList }) => ({
        ...answer,
        ...more,
        carts: merge(answer.carts, carts),
        option,
        messageList,
      })),
    );
  };
