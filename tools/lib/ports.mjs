import { createServer } from 'node:net';

/** Servers that listen on one kind of address alone still hold the port for the others' visitors. */
const hosts = ['127.0.0.1', '::1', '::'];

const isFreeOn = (port, host) =>
  new Promise((resolve) => {
    const server = createServer();
    server.once('error', ({ code }) => resolve(code !== 'EADDRINUSE' && code !== 'EACCES'));
    server.listen({ port, host }, () => server.close(() => resolve(true)));
  });

async function isFree(port) {
  for (const host of hosts) {
    if (!(await isFreeOn(port, host))) return false;
  }
  return true;
}

/** The wanted port, or the next one that nobody uses. */
export async function freePort(wanted) {
  for (let port = wanted; port < wanted + 100; port += 1) {
    if (await isFree(port)) return port;
  }
  throw new Error(`No free port between ${wanted} and ${wanted + 99}.`);
}
