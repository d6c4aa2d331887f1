import axios from 'axios';
import { NativeModules } from 'react-native';
import { silenceConsole } from '#/app/silenceConsole';
import { playPhoneForms } from '../host/phoneForms';
import { testHost, testPlatform } from './seams';

// The only two things that tests replace: the host app and the platform's server.
Object.assign(NativeModules, testHost.modules);
axios.defaults.adapter = testPlatform.adapter;
playPhoneForms(async (uri) => new Blob([uri]));

// As in a running app; what React itself complains about stays visible.
silenceConsole(console, ['debug', 'log', 'info', 'warn', 'group', 'groupEnd']);

beforeEach(() => testPlatform.reset());
