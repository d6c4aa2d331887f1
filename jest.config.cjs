// The clock of the garages: a day begins there while it is still yesterday in UTC.
process.env.TZ = 'Asia/Shanghai';

module.exports = {
  preset: '@react-native/jest-preset',
  roots: ['<rootDir>/src', '<rootDir>/preview'],
  moduleNameMapper: {
    // The phone's bundler finds a picture by its scale.
    '^#/assets/(.+)\\.(webp|png|gif)$': '<rootDir>/src/assets/$1@2x.$2',
    // What hosts link: the preview's own do without a phone.
    '^react-native-maps$': '<rootDir>/preview/map/StreetMap.tsx',
    '^react-native-webview$': '<rootDir>/preview/linked/WebView.tsx',
    '^react-native-video$': '<rootDir>/preview/linked/Video.tsx',
    '^react-native-image-picker$': '<rootDir>/preview/linked/picturePicker.ts',
    '^#/(.*)$': '<rootDir>/src/$1',
    '^#preview/(.*)$': '<rootDir>/preview/$1',
  },
  transformIgnorePatterns: [
    'node_modules/(?!((jest-)?react-native|@react-native|react-redux|@reduxjs|immer|es-toolkit|axios)/)',
  ],
  setupFilesAfterEnv: ['<rootDir>/preview/testing/setup.ts'],
  clearMocks: true,
  // On a fresh clone the first test of a file waits for its modules to be compiled.
  testTimeout: 60_000,
};
