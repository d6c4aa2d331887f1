import { useEffect, useRef, useState } from 'react';
import { createRoot } from 'react-dom/client';
import type { LogEntry } from '../host/createHost';
import type { SampleUser } from '../host/sampleUser';
import { StartLinks } from './StartLinks';
import './frame.css';

const platforms = { android: 'Android', ios: 'iOS' };

const LogLine = ({ entry: { id: _id, kind, ...values } }: { entry: LogEntry }) => (
  <details>
    <summary>
      <b>{kind}</b> {JSON.stringify(values)}
    </summary>
    <pre>{JSON.stringify(values, null, 2)}</pre>
  </details>
);

/** The phone in its frame, with all that crosses the host's boundary beside it. */
const Frame = () => {
  const phone = useRef<HTMLIFrameElement>(null);
  /** The page that was asked for while the phone was still loading. */
  const awaited = useRef<string>(undefined);
  const [platform, setPlatform] = useState('android');
  const [user, setUser] = useState<SampleUser>('owner');
  const [delay, setDelay] = useState(0);
  const [log, setLog] = useState<LogEntry[]>([]);
  const [userName, setUserName] = useState('');
  const preview = () => phone.current?.contentWindow?.preview;

  /** A page for another user is opened by that user's phone, as soon as it is there. */
  const open = (uri: string, by = user) => {
    const present = by === user ? preview() : undefined;
    awaited.current = present ? undefined : uri;
    present?.open(uri);
    setUser(by);
  };

  const follow = () => {
    const followed = preview();
    if (!followed) return;
    const read = () => {
      setLog([...followed.log].reverse());
      setUserName([followed.user.userName, followed.user.companyName].filter(Boolean).join(' · '));
    };
    followed.subscribe(read);
    read();
    if (awaited.current) open(awaited.current);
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
        <StartLinks onOpen={open} />
      </section>
      <div className="device">
        <iframe
          key={`${platform} ${user}`}
          ref={phone}
          title="手机"
          src={`/phone.html?platform=${platform}&user=${user}`}
          onLoad={follow}
        />
      </div>
      <section>
        <h2>{userName}</h2>
        <div className="log">
          {log.map((entry) => (
            <LogLine key={entry.id} entry={entry} />
          ))}
        </div>
      </section>
    </main>
  );
};

const container = document.getElementById('frame');
if (container) createRoot(container).render(<Frame />);
