import { Platform } from 'react-native';

// Imported before the app: some of it asks only once which phone it is on.
Object.assign(Platform, { OS: 'android' });
