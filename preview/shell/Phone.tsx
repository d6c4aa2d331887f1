/*
 * Draws the whole phone from the shared host state: the tabs at the bottom, the opened pages
 * stacked over them, then keyboard, questions, loading overlay and toast. Phone and Tabs each
 * subscribe to that state, so opening a page or selecting a tab in the host redraws them. Covered
 * pages stay mounted but inert, which keeps their React state while input goes to the front.
 */
import { useState, useSyncExternalStore } from 'react';
import type { HostPage } from '../host/createHost';
import { phone } from '../host/phone';
import { AppRoot } from './AppRoot';
import { hostPages } from './hostPages';
import { KeyboardArea } from './KeyboardArea';
import { PlainPage } from './PlainPage';
import { Questions } from './questions/Questions';
import { TabBar } from './TabBar';

const isIOS = phone.platform === 'ios';

const NavigationBar = ({ title }: { title: string }) => (
  <div className="navigation-bar" style={{ paddingTop: phone.statusBarHeight }}>
    <button
      type="button"
      aria-label="返回"
      style={{ top: phone.statusBarHeight }}
      onClick={() => phone.modules.ECAction?.pop(1, true)}
    >
      ‹
    </button>
    {title}
  </div>
);

const OpenPage = ({ page, isCovered }: { page: HostPage; isCovered: boolean }) => {
  // A name without an entry in hostPages falls back to PlainPage, with the page's name as its
  // title.
  const { Page: HostsOwn = PlainPage, title = page.name } = hostPages[page.name] ?? {};
  // A host page always gets the navigation bar, while an app page can hide it through its options.
  // A title set on the page wins; without one, an app page shows an empty title, not its route
  // name.
  const isOwn = page.kind === 'rn';
  return (
    <div className="page" data-page={page.name} data-covered={isCovered} inert={isCovered}>
      {(!isOwn || !phone.optionsOf(page.name).hidden) && <NavigationBar title={page.title ?? (isOwn ? '' : title)} />}
      {isOwn ? <AppRoot routeName={page.name} uri={page.uri} params={page.params} /> : <HostsOwn page={page} />}
    </div>
  );
};

/** Other pages tell it which of its lists to show before they open the tabs. */
const madeAtOnce = ['PurchaseTab'];

/** They show the user as they find them: whoever has joined another garage gets them anew. */
const aboutUser = ['PersonalCenterTab', 'MineTab'];

/**
 * The tab pages. The others are made when they are first shown: hidden, they would ask for the phone's position, and speak
 * over the page in front.
 */
const Tabs = ({ isCovered }: { isCovered: boolean }) => {
  const { group, tab, user } = useSyncExternalStore(phone.subscribe, phone.getState);
  // This list only grows, so a tab once shown stays mounted and keeps its state when another is
  // selected.
  const [made, setMade] = useState<string[]>(madeAtOnce);
  const current = group.tabs[tab]?.routeName ?? '';
  // A tab selected while a page covers the tabs is not made yet; that waits until the covering
  // pages have closed.
  const isNew = !isCovered && !made.includes(current);
  // Setting state during render makes React render again at once, and the check above ends the
  // loop. With made at ['PurchaseTab'] and current 'MineTab', the next pass finds both names and
  // isNew is false.
  if (isNew) setMade([...made, current]);
  return (
    <div className="page" data-page={group.page} data-covered={isCovered} inert={isCovered}>
      <div className="pages">
        {made.map((routeName) => (
          <div
            className="page"
            key={aboutUser.includes(routeName) ? `${routeName} ${user.companyId}` : routeName}
            data-page={routeName}
            data-covered={isCovered || routeName !== current}
            inert={routeName !== current}
          >
            <AppRoot routeName={routeName} uri={`zededezo://route/rn/${routeName}`} params={{}} />
          </div>
        ))}
      </div>
      <TabBar group={group} tab={tab} onSelect={phone.selectTab} />
      {isIOS && <div className="home-bar" />}
    </div>
  );
};

const clock = () => new Date().toLocaleTimeString('zh-CN', { hour: '2-digit', minute: '2-digit' });

/** The phone as its user sees it. */
export const Phone = () => {
  // The last page is the front one: of three, indexes 0 and 1 are covered and 2 is live. A single
  // open page already covers the tabs.
  const { pages, toast, isLoading } = useSyncExternalStore(phone.subscribe, phone.getState);
  return (
    <div className="phone">
      <div className="status-bar" style={{ height: phone.statusBarHeight }}>
        <span>{clock()}</span>
        <span>5G ▮</span>
      </div>
      <div className="pages">
        <Tabs isCovered={pages.length > 0} />
        {pages.map((page, index) => (
          <OpenPage key={page.id} page={page} isCovered={index < pages.length - 1} />
        ))}
      </div>
      <KeyboardArea />
      <Questions />
      {isLoading && <div className="overlay" role="progressbar" aria-label="加载中" />}
      {toast && (
        <div className="toast" role="status">
          {toast.text}
        </div>
      )}
    </div>
  );
};
