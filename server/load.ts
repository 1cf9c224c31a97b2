/** Some clients that post one request after another for a while. Runs in a process beside the server that it measures. */
import { Agent, request } from 'node:http';

export interface Load {
  address: string;
  milliseconds: number;
  clients: { token: string; url: string; bodies: object[] }[];
}

const agent = new Agent({ keepAlive: true });

process.once('message', async ({ address, milliseconds, clients }: Load) => {
  const end = Date.now() + milliseconds;
  let answered = 0;
  const busy = clients.map(async ({ token, url, bodies }) => {
    let mark = '';
    for (let n = 0; Date.now() < end; n++) {
      const names = { token, mark, request: `${end}-${n}` };
      const answer = await post(address + url, bodies[n % bodies.length] ?? {}, names);
      mark = /"mark":"(\w+)"/.exec(answer)?.[1] ?? '';
      if (!answer.includes('"isSuccess":true')) throw new Error(answer);
      answered += 1;
    }
  });
  await Promise.all(busy);
  agent.destroy();
  process.send?.(answered);
  process.disconnect();
});

function post(url: string, body: object, names: Record<string, string>) {
  return new Promise<string>((resolve, reject) => {
    const headers = { 'content-type': 'application/json', ...names };
    const asked = request(url, { method: 'POST', agent, headers }, (answer) => {
      let text = '';
      answer.setEncoding('utf8');
      answer.on('data', (part: string) => {
        text += part;
      });
      answer.on('end', () => resolve(text));
    });
    asked.on('error', reject);
    asked.end(JSON.stringify(body));
  });
}
