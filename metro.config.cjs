const path = require('node:path');
const { getDefaultConfig, mergeConfig } = require('@react-native/metro-config');

const source = path.join(__dirname, 'src');

module.exports = mergeConfig(getDefaultConfig(__dirname), {
  watchFolders: [source],
  resolver: {
    resolveRequest: (context, name, platform) =>
      context.resolveRequest(context, name.startsWith('#/') ? path.join(source, name.slice(2)) : name, platform),
  },
  transformer: {
    // A screen's module runs when it is first opened, not at start-up.
    getTransformOptions: async () => ({ transform: { experimentalImportSupport: false, inlineRequires: true } }),
  },
});
