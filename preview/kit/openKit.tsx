import { useEffect } from 'react';
import { createRoot } from 'react-dom/client';
import { AppRegistry } from 'react-native-web';
import { followBackKey } from '#/core/host/BackPressManager';
import { enterPage } from '#/core/page/openPages';
import { PageContext } from '#/core/page/PageContext';
import { CustomKeyboard } from '#/ui/keyboards/CustomKeyboard';
import { phone } from '../host/phone';
import { KeyboardArea } from '../shell/KeyboardArea';
import { Questions } from '../shell/questions/Questions';
import type { Section } from './Section';
import './kit.css';

const files = import.meta.glob<Record<string, Section>>('./sections/*.tsx', { eager: true });
const sections = Object.values(files).flatMap((file) => Object.values(file));

const WIDEST_PHONE = 480;

const Names = ({ target }: { target?: string }) => (
  <nav>
    {sections.map(({ title }) => (
      <a key={title} href={`#${title}`} target={target}>
        {title}
      </a>
    ))}
  </nav>
);

/** Every component of the kit in all its states, at phone width. */
const Kit = () => {
  // The browser looked for the named section before there was any.
  useEffect(() => {
    document.getElementById(decodeURIComponent(location.hash.slice(1)))?.scrollIntoView();
  }, []);

  return (
    <main>
      {window === window.top && <Names />}
      {sections.map(({ title, states }) => (
        <section key={title} id={title}>
          <h2>{title}</h2>
          {Object.entries(states).map(([name, state]) => (
            <figure key={name}>
              <figcaption>{name}</figcaption>
              <div className="state">{state}</div>
            </figure>
          ))}
        </section>
      ))}
      <KeyboardArea />
      <Questions />
    </main>
  );
};

/** Sizes follow the window. In one that is wider than a phone, the catalogue lies in a frame that is not. */
const WideKit = () => (
  <div className="wide">
    <Names target="kit" />
    <iframe name="kit" title="组件目录" src={location.href} />
  </div>
);

// To its dialogs the catalogue is a page: they hear the Android back key as they do on the phone.
const page = { routeName: 'kit', isOpen: true };
enterPage(page);
followBackKey();
Object.assign(window, { preview: { back: () => phone.emit('velkHardwareBackPress', { moduleName: page.routeName }) } });

AppRegistry.registerComponent('CustomKeyboard', () => CustomKeyboard);
const container = document.getElementById('kit');
if (container)
  createRoot(container).render(
    <PageContext value={page}>{window.innerWidth > WIDEST_PHONE ? <WideKit /> : <Kit />}</PageContext>,
  );
