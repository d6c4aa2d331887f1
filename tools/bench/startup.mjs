// Which modules run while an app starts, before its first page is opened.
import { scriptOf } from '../bundle.mjs';
import { createPhone } from '../phone/createPhone.mjs';

/** Runs a bundle without a phone; gives the files whose modules ran, in order. */
export const modulesAtStart = async (entry) => {
  const { code, files } = await scriptOf('ios', entry);
  const { context, run } = createPhone();
  const ran = [];
  let define;
  Object.defineProperty(context, '__d', {
    configurable: true,
    get:
      () =>
      (factory, id, ...rest) =>
        define(
          (...args) => {
            ran.push(files[id]);
            return factory(...args);
          },
          id,
          ...rest,
        ),
    set: (real) => {
      define = real;
    },
  });
  run(code);
  return ran;
};
