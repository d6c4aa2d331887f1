import '../host/engine';
import axios from 'axios';
import { NativeModules, Platform, UIManager, View } from 'react-native';
import { silence } from '#/app/silence';
import { Logger } from '#/core/host/Logger';
import { playPhoneForms } from '../host/phoneForms';
import { testHost, testPlatform, testStorage } from './seams';

// The only two things that tests replace: the host app and the platform's server.
Object.assign(NativeModules, testHost.modules);
Object.assign(UIManager, { hasViewManagerConfig: (name: string) => testHost.views.has(name) });
axios.defaults.adapter = testPlatform.adapter;
playPhoneForms(async (uri) => new Blob([uri]));

// An animation has ended as soon as it starts.
Object.assign(Platform.constants, { isDisableAnimations: true });

// Nothing is laid out here, but a view that is asked for its place answers, as on a phone.
Object.assign(View.prototype, { measureInWindow: (answer: (...place: number[]) => void) => answer(0, 0, 0, 0) });

// What a test or React writes to the console is seen. The app's own lines tell of each request, and React Native warns
// in every file that its safe area is deprecated.
silence(Logger);
silence(console, ['warn']);

beforeEach(() => {
  testPlatform.reset();
  testStorage.clear();
  testHost.log.length = 0;
});
