/** What the stand-in for the phone asks and shows. */
export interface HostDialogs {
  /** Plays a clip in place of an advertisement. True when it was watched to its end. */
  playClip(seconds: number): Promise<boolean>;
  /** The test store's question. */
  buy(productId: string, price: string): Promise<'buy' | 'cancel' | 'fail'>;
}

/** Plain boxes above the whole page. */
export const plainDialogs: HostDialogs = {
  async playClip(seconds) {
    const end = AbortSignal.timeout(seconds * 1000);
    return (await choose(`Test video, ${seconds} s`, { close: 'Close' }, 'close', end)) === undefined;
  },
  async buy(productId, price) {
    const answers = { buy: 'Buy', cancel: 'Cancel', fail: 'Let it fail' } as const;
    return (await choose(`Test store: ${productId} for ${price}`, answers, 'cancel')) ?? 'cancel';
  },
};

/** The answer of the button that was pressed, `onEscape` for the escape key, nothing when the box ended by itself. */
function choose<Answer extends string>(
  words: string,
  answers: Readonly<Record<Answer, string>>,
  onEscape: Answer,
  end?: AbortSignal,
): Promise<Answer | undefined> {
  const box = document.createElement('dialog');
  return new Promise((resolve) => {
    const finish = (answer?: Answer) => {
      box.remove();
      resolve(answer);
    };
    const buttons = (Object.keys(answers) as Answer[]).map((answer) =>
      Object.assign(document.createElement('button'), { textContent: answers[answer], onclick: () => finish(answer) }),
    );
    box.append(Object.assign(document.createElement('p'), { textContent: words }), ...buttons);
    box.oncancel = () => finish(onEscape);
    end?.addEventListener('abort', () => finish());
    document.body.append(box);
    box.showModal();
  });
}
