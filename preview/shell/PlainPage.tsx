import type { HostPage } from '../host/createHost';

/** A page of the host that the preview only names. */
export const PlainPage = ({ page }: { page: HostPage }) => (
  <div className="host-page">
    <p>宿主页面</p>
    <pre>{JSON.stringify(page.params, null, 2)}</pre>
  </div>
);
