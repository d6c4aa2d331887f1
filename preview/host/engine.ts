// Phones run the app in an engine of their own. Whatever imports this file first goes without what that engine lacks,
// though types, Node and browsers know it. To be looked at again with each new version of React Native.
const lacking: [owner: object, ...names: string[]][] = [
  [globalThis, 'structuredClone', 'Atomics', 'SharedArrayBuffer'],
  [Array.prototype, 'toSorted'],
  [Object.getPrototypeOf(Uint8Array.prototype), 'toSorted'],
  [Array, 'fromAsync'],
  [RegExp, 'escape'],
];
for (const [owner, ...names] of lacking) for (const name of names) Reflect.deleteProperty(owner, name);

globalThis.RegExp = new Proxy(RegExp, {
  construct: (Expression, values, newTarget) => {
    if (String(values[1]).includes('v')) throw new SyntaxError(`Invalid flags: ${values[1]}`);
    return Reflect.construct(Expression, values, newTarget);
  },
});
