import { useEffect, useRef, useState } from 'react';
import { createRoot } from 'react-dom/client';
import { ExtraRouteNames, RouteNames } from '#/core/navigation/routeNames';
import type { LogEntry } from '../host/createHost';
import { startUri } from './startLinks';
import './frame.css';

const routeNames = Object.keys({ ...RouteNames, ...ExtraRouteNames });
const platforms = { android: 'Android', ios: 'iOS' };

const LogLine = ({ entry: { id: _id, kind, ...values } }: { entry: LogEntry }) => (
  <li>
    <b>{kind}</b> {JSON.stringify(values)}
  </li>
);

/** The phone in its frame, with all that crosses the host's boundary beside it. */
const Frame = () => {
  const phone = useRef<HTMLIFrameElement>(null);
  const [platform, setPlatform] = useState('android');
  const [delay, setDelay] = useState(0);
  const [log, setLog] = useState<LogEntry[]>([]);
  const [userName, setUserName] = useState('');
  const preview = () => phone.current?.contentWindow?.preview;

  const follow = () => {
    const followed = preview();
    const read = () => {
      setLog([...(followed?.log ?? [])].reverse());
      setUserName([followed?.user.userName, followed?.user.companyName].filter(Boolean).join(' · '));
    };
    followed?.subscribe(read);
    read();
  };

  useEffect(() => {
    // biome-ignore lint/suspicious/noDocumentCookie: the platform's answers wait as long as this cookie says
    document.cookie = `delay=${delay}; path=/`;
  }, [delay]);

  return (
    <main className="frame">
      <section>
        <div className="switch">
          {Object.entries(platforms).map(([name, label]) => (
            <button key={name} type="button" aria-pressed={name === platform} onClick={() => setPlatform(name)}>
              {label}
            </button>
          ))}
          <button type="button" onClick={() => preview()?.back()}>
            返回键
          </button>
          <button type="button" aria-pressed={delay > 0} onClick={() => setDelay(delay ? 0 : 2000)}>
            慢网络
          </button>
        </div>
        <h2>页面</h2>
        <div className="links">
          {routeNames.map((name) => (
            <button key={name} type="button" onClick={() => preview()?.open(startUri(name))}>
              {name}
            </button>
          ))}
        </div>
      </section>
      <div className="device">
        <iframe key={platform} ref={phone} title="手机" src={`/phone.html?platform=${platform}`} onLoad={follow} />
      </div>
      <section>
        <h2>{userName}</h2>
        <ul className="log">
          {log.map((entry) => (
            <LogLine key={entry.id} entry={entry} />
          ))}
        </ul>
      </section>
    </main>
  );
};

const container = document.getElementById('frame');
if (container) createRoot(container).render(<Frame />);
