/** Some clients that post one request after another for a while. Runs in a process beside the server that it measures. */
import { post } from '../post';

export interface Load {
  address: string;
  milliseconds: number;
  clients: { token: string; url: string; bodies: object[] }[];
}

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
  process.send?.(answered);
  process.disconnect();
});
