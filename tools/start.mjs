// Serves the preview: the app in a browser, with the host and the platform played.
import { ensureModules } from './machine.mjs';

ensureModules();
const { createServer } = await import('vite');
const port = Number(process.env.PORT || 8080);

try {
  const server = await createServer({ server: { port, strictPort: true, host: process.env.HOST || 'localhost' } });
  await server.listen();
  console.log(`The app is at http://localhost:${port}/ – stop it with Ctrl+C.`);
} catch (error) {
  if (!String(error.message).includes('in use')) throw error;
  console.error(`Port ${port} is taken. Stop what uses it, or choose another: PORT=8081 npm start`);
  process.exit(1);
}
