/*
 * Checks the steps through the logistics tabs: picking an option, reopening a chain, switching
 * tabs and disabling them. The options come from the preview table, so the codes in the cases must
 * exist there. Most cases compare the codes of the chain that results.
 */
import { commonCompanies, companyOf, otherCompanies } from '#preview/platform/order-services/settle/logisticsTable';
import { getTabsViewModel, type LogisticsOption } from './logisticsOptions';
import { isTabDisabled, type LogisticTabsState, pickOption, restoreTabs, switchTab, tabTitles } from './logisticTabs';

/**
 * One view serves all the tests. That works because the tab functions return new states and leave
 * the view unchanged.
 */
const view = getTabsViewModel({ commonlyUsedLogistics: commonCompanies, otherLogistics: otherCompanies });

/** Presses options by their codes; gives the way so far, and how many of them were needed. */
const walk = (codes: string[], from = restoreTabs(view)) => {
  let [state, isFinished, presses] = [from, false, 0];
  for (const code of codes) {
    // The first list of a state holds only the other companies, so the common ones are added on
    // the first tab, as they can be picked there too.
    const offered = [...(state.index === 0 ? view.common : []), ...(state.lists[state.index] ?? [])];
    const option = offered.find((one) => one.code === code);
    // Stops at once when a case names a code that the current tab doesn't offer, so that a wrong
    // step isn't skipped silently.
    if (!option) throw new Error(`${code} is not offered`);
    ({ state, isFinished } = pickOption(state, option));
    presses += 1;
  }
  return { state, isFinished, presses };
};
const codesOf = ({ chain }: LogisticTabsState) => chain.map(({ code }) => code);
/**
 * Bare options are enough here, because restoreTabs matches a chain by code alone.
 */
const chainOf = (...codes: string[]): LogisticsOption[] => codes.map((code) => ({ code, title: code }));

// A level with a single choice is taken without a press, so SF alone gives a chain of four. YD
// stops at YD-SITE, where more than one departure is left, and is not finished.
test.each([
  ['a company without transports', ['KY'], ['KY'], true],
  ['a company whose every level has one choice', ['SF'], ['SF', 'AIR', 'SF-HOME', '20:00 发车'], true],
  ['a company with a choice of departures', ['YD'], ['YD', 'ROAD', 'YD-SITE'], false],
  ['a place without departures', ['DB', 'AIR'], ['DB', 'AIR', 'DB-AIR-HOME'], true],
  ['every level', ['DB', 'ROAD', 'DB-HOME', '12:30 发车'], ['DB', 'ROAD', 'DB-HOME', '12:30 发车'], true],
])('%s is chosen with as few presses as there are choices', (_name, presses, chain, isFinished) => {
  const walked = walk(presses);
  expect([codesOf(walked.state), walked.isFinished]).toEqual([chain, isFinished]);
});

// The unknown company XX stays in the chain though nothing matched, but an unknown place is cut
// off. DB and ROAD match in the last case, so the places are open at index 2.
test.each([
  ['nothing', [], 0, []],
  ['a whole chain', chainOf('DB', 'ROAD', 'DB-HOME', '18:00 发车'), 3, ['DB', 'ROAD', 'DB-HOME', '18:00 发车']],
  ['half a way', chainOf('DB'), 1, ['DB']],
  ['a company that is no longer offered', chainOf('XX', 'ROAD'), 0, ['XX']],
  ['a place that is no longer offered', chainOf('DB', 'ROAD', 'XX'), 2, ['DB', 'ROAD']],
])('opened with %s, the sheet shows the deepest level that has choices', (_name, chain, index, restored) => {
  const state = restoreTabs(view, chain);
  expect([state.index, codesOf(state)]).toEqual([index, restored]);
});

// Picking YD on the first tab cuts the old chain there. Its single transport and place then follow
// by themselves, and the fourth tab reads its template title again.
test('another company forgets the way of the last one', () => {
  const { state } = walk(['DB', 'ROAD', 'DB-HOME']);
  const changed = walk(['YD'], switchTab(state, 0)).state;
  expect(tabTitles(changed)).toEqual([
    companyOf('YD')?.displayLogisticsCompaniesName,
    '汽运',
    '汽配城门口',
    '发车时间',
  ]);
  // A tab that the way has not reached can't be opened, so the index stays 0. Below, KY has no
  // transports and its next tab is disabled, while DB has some and its tabs are not.
  expect(switchTab(restoreTabs(view), 2).index).toBe(0);
  expect(isTabDisabled(restoreTabs(view, chainOf('KY')), view, 1)).toBe(true);
  expect(isTabDisabled(restoreTabs(view, chainOf('DB')), view, 2)).toBe(false);
});
