import path from 'node:path';
import react from '@vitejs/plugin-react';
import { defineConfig } from 'vite';
import { pictures } from './preview/vite/pictures.ts';
import { platform } from './preview/vite/platform.ts';

const here = import.meta.dirname;

export default defineConfig({
  root: path.join(here, 'preview'),
  publicDir: false,
  // Servers that run side by side need caches of their own.
  cacheDir: path.join(here, `.cache/vite${process.env.VITE_CACHE ?? ''}`),
  plugins: [
    pictures(path.join(here, 'src')),
    // The bundled packages lie in the cache; compiled like our own code, their animations would stand still.
    react({ compiler: true, exclude: [/\/node_modules\//, /\/\.cache\//] }),
    platform(),
  ],
  resolve: {
    alias: [
      { find: /^react-native$/, replacement: path.join(here, 'preview/reactNative.ts') },
      { find: /^react-native-maps$/, replacement: path.join(here, 'preview/map/StreetMap.tsx') },
      { find: /^react-native-webview$/, replacement: path.join(here, 'preview/linked/WebView.tsx') },
      { find: /^react-native-video$/, replacement: path.join(here, 'preview/linked/Video.tsx') },
      { find: /^react-native-image-picker$/, replacement: path.join(here, 'preview/linked/picturePicker.ts') },
    ],
    tsconfigPaths: true,
  },
  define: { global: 'globalThis', __DEV__: 'true' },
  server: { fs: { allow: [here] } },
  build: {
    outDir: path.join(here, 'dist/preview'),
    emptyOutDir: true,
    // The walkthroughs tell of components by their names.
    minify: false,
    chunkSizeWarningLimit: 4096,
    rolldownOptions: { input: ['index', 'phone', 'kit'].map((page) => path.join(here, `preview/${page}.html`)) },
  },
});
