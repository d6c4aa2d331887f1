import { buildRouteUri } from '#/core/navigation/routeUri';
import type { SampleUser } from '../host/sampleUser';
import { samplePages } from '../samplePages';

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
              const kind = 'kind' in page ? page.kind : 'rn';
              onOpen(buildRouteUri(page.name, page.params ?? {}, kind), page.user ?? 'owner');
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
