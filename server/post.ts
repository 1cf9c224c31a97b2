import { Agent, request } from 'node:http';
import { text } from 'node:stream/consumers';

/** Few connections that stay open, as a proxy has them: a busy server takes in new ones slowly. */
const agent = new Agent({ keepAlive: true, maxSockets: 32 });

export function post(url: string, body: object, names: Record<string, string>) {
  return new Promise<string>((resolve, reject) => {
    const headers = { 'content-type': 'application/json', ...names };
    const asked = request(url, { method: 'POST', agent, headers }, (answer) => resolve(text(answer)));
    asked.on('error', reject);
    asked.end(JSON.stringify(body));
  });
}
