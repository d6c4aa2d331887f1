import { buildRouteUri, type RouteKind, type RouteParams } from '#/core/navigation/routeUri';
import { tabGroups } from '../host/routes';
import type { SampleUser } from '../host/sampleUser';
import { samplePages } from '../samplePages';

/** Where a link leads: a tab is shown among its tabs, any other page above them. */
const uriOf = ({ name, params = {}, kind }: { name: string; params?: RouteParams; kind?: RouteKind }) => {
  for (const { page, tabs } of tabGroups) {
    const tabIndex = tabs.findIndex((tab) => tab.routeName === name);
    if (tabIndex >= 0) return buildRouteUri(page, { tabIndex }, 'native');
  }
  return buildRouteUri(name, params, kind);
};

type Props = { onOpen: (uri: string, user?: SampleUser) => void };

/** What there is to try on the phone. */
export const StartLinks = ({ onOpen }: Props) => (
  <nav className="links">
    {Object.entries(samplePages).map(([area, pages]) => (
      <section key={area}>
        <h2>{area}</h2>
        {pages.map((page) => (
          <button
            key={page.title}
            type="button"
            title={page.name}
            onClick={() => {
              // The phone has the same storage.
              for (const [key, value] of Object.entries(page.stored ?? {}))
                localStorage.setItem(key, JSON.stringify(value));
              onOpen(uriOf(page), page.user ?? 'owner');
            }}
          >
            {page.title}
            <small>{page.hint}</small>
          </button>
        ))}
      </section>
    ))}
  </nav>
);
