import axios from 'axios';
import { NativeModules } from 'react-native';
import { testHost, testPlatform } from './seams';

// The only two things that tests replace: the host app and the platform's server.
Object.assign(NativeModules, testHost.modules);
axios.defaults.adapter = testPlatform.adapter;

beforeEach(() => testPlatform.reset());
