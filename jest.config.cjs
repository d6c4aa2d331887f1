module.exports = {
  preset: '@react-native/jest-preset',
  roots: ['<rootDir>/src', '<rootDir>/preview'],
  moduleNameMapper: { '^#/(.*)$': '<rootDir>/src/$1', '^#preview/(.*)$': '<rootDir>/preview/$1' },
  transformIgnorePatterns: [
    'node_modules/(?!((jest-)?react-native|@react-native|react-redux|@reduxjs|immer|es-toolkit|axios)/)',
  ],
  setupFilesAfterEnv: ['<rootDir>/preview/testing/setup.ts'],
  clearMocks: true,
};
