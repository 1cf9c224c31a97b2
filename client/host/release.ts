/** The release that the server gives out now, beside the one that runs. */

/** Each build names its scripts anew. The largest is the one that the page names itself. */
export async function findNewFiles(): Promise<readonly string[]> {
  const page = await fetch(location.pathname, { cache: 'reload' }); // also past caches on the way
  if (!page.ok) throw new Error(`the page: ${page.status}`);
  const newest = scriptsOf(new DOMParser().parseFromString(await page.text(), 'text/html'));
  const running = scriptsOf(document);
  return newest.every((one) => running.includes(one)) ? [] : newest;
}

const scriptsOf = (page: Document) =>
  Array.from(page.querySelectorAll('script[src]'), (one) => one.getAttribute('src') ?? '');

/** The browser keeps them: their names tell it that they never change. */
export async function fetchFiles(files: readonly string[], onProgress: (done: number) => void) {
  const answers = await Promise.all(files.map((file) => fetch(file)));
  const missing = answers.find(({ ok }) => !ok);
  if (missing) throw new Error(`${missing.url}: ${missing.status}`);
  const packed = answers.reduce((sum, { headers }) => sum + Number(headers.get('Content-Length')), 0);
  const total = packed * getPacking();
  let done = 0;
  const read = async ({ body }: Response) => {
    const reader = body?.getReader();
    for (let part = await reader?.read(); part?.value; part = await reader?.read()) {
      done += part.value.length;
      onProgress(Math.min(1, done / (total || Number.POSITIVE_INFINITY)));
    }
  };
  await Promise.all(answers.map(read));
}

/** Answers tell how long they are packed, but are read unpacked. The script that runs has shown how much that differs. */
function getPacking(): number {
  const [running = ''] = scriptsOf(document);
  const [seen] = performance.getEntriesByName(new URL(running, location.href).href);
  const isKnown = seen instanceof PerformanceResourceTiming && seen.encodedBodySize > 0;
  return isKnown ? seen.decodedBodySize / seen.encodedBodySize : 1;
}
